import { getRecommendPublishDetail } from '@/services/information';
import { Answered } from '@/shell/Answered';
import { useParams } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { ArticleView } from '../parts/ArticleView';
import { Page } from '../parts/Page';

/** A recommended article. */
export default function OrdinaryDetail() {
  const { id } = useParams<'OrdinaryDetail'>();
  const article = useAnswer(() => getRecommendPublishDetail(id), {
    key: id,
    requires: ({ content }) => content,
  });
  return (
    <Page>
      <Answered answer={article}>
        {({ title, content }) => <ArticleView title={title} content={content} />}
      </Answered>
    </Page>
  );
}
