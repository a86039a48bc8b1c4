/*
 * Loads a category tree and lets the user choose from it, as the shared body of the course and
 * article category screens. They differ only in the title and the loader they pass in.
 */
import { CategoryColumns } from '@/components/categories/CategoryColumns';
import { Screen } from '@/components/Screen';
import type { Category } from '@/services/homePage';
import type { Answer } from '@/services/request';
import { Answered } from '@/shell/Answered';
import { useClose, useParams } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';

interface Props {
  title: string;
  load: () => Promise<Answer<Category[]>>;
}

/** Hands the chosen category to the route's `callBack` and closes. */
export function CategoryColumnsPicker({ title, load }: Props) {
  // Typed by the course route even when the article screen renders this.
  const { callBack } = useParams<'CourseCategary'>();
  const close = useClose();
  const tree = useAnswer(load);
  return (
    <Screen title={title}>
      <Answered answer={tree}>
        {(categories) => (
          <CategoryColumns
            tree={categories}
            onChoose={(category) => {
              // The callback is optional, and the screen closes after a choice either way.
              callBack?.(category);
              close();
            }}
          />
        )}
      </Answered>
    </Screen>
  );
}
