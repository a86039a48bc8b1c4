import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { EmptyList } from '@/components/lists/EmptyList';
import { NavBar } from '@/components/NavBar';
import { getApiThreeSubsetList } from '@/services/homePage';
import { Answered } from '@/shell/Answered';
import { useAnswer } from '@/shell/useAnswer';
import { CategoryColumns } from './CategoryColumns';

/** A whole page of course categories, in which a parent can be chosen too. */
export function CategoryBrowser({ onChoose }: Pick<ComponentProps<typeof CategoryColumns>, 'onChoose'>) {
  const tree = useAnswer(() => getApiThreeSubsetList(''), { fallback: [] });
  return (
    <View style={styles.page}>
      <NavBar title="课程类目" />
      <Answered answer={tree}>
        {(categories) =>
          categories.length === 0 ? (
            <EmptyList />
          ) : (
            <CategoryColumns withAll tree={categories} onChoose={onChoose} />
          )
        }
      </Answered>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
