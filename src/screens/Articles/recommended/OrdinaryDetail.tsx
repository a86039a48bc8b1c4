/*
 * Fetches one recommended article by the id in the route and shows it for reading.
 */
import { Screen } from '@/components/Screen';
import { getRecommendPublishDetail } from '@/services/information';
import { Answered } from '@/shell/Answered';
import { useParams } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { ArticleView } from '../ArticleView';

/** A recommended article. */
export default function OrdinaryDetail() {
  const { id } = useParams<'OrdinaryDetail'>();
  // The id is the key of the answer as well as the argument of the request, so the two must stay
  // the same.
  const article = useAnswer(() => getRecommendPublishDetail(id), {
    key: id,
    // Names the content as what the answer must have, since a page without it would have nothing
    // to read.
    requires: ({ content }) => content,
  });
  return (
    <Screen>
      <Answered answer={article}>
        {({ title, content }) => <ArticleView title={title} content={content} />}
      </Answered>
    </Screen>
  );
}
