import type { ComponentProps } from 'react';
import { Screen } from '@/components/Screen';
import { getApiThreeSubsetList } from '@/services/homePage';
import { Answered } from '@/shell/Answered';
import { useAnswer } from '@/shell/useAnswer';
import { CategoryColumns } from './CategoryColumns';

/** A whole page of course categories, in which a parent can be chosen too. */
export function CategoryBrowser({ onChoose }: Pick<ComponentProps<typeof CategoryColumns>, 'onChoose'>) {
  const tree = useAnswer(() => getApiThreeSubsetList(''));
  return (
    <Screen title="课程类目">
      <Answered answer={tree}>
        {(categories) => <CategoryColumns withAll tree={categories} onChoose={onChoose} />}
      </Answered>
    </Screen>
  );
}
