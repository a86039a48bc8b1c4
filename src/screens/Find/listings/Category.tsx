import { StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { CategoryColumns } from '@/components/categories/CategoryColumns';
import { EmptyList } from '@/components/lists/EmptyList';
import { NavBar } from '@/components/NavBar';
import { getApiThreeSubsetList } from '@/services/homePage';
import { Answered } from '@/shell/Answered';
import { go } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';

export default function Category() {
  const tree = useAnswer(() => getApiThreeSubsetList(''), { fallback: [] });
  return (
    <View style={styles.page}>
      <NavBar title="课程类目" />
      <Answered answer={tree}>
        {(categories) =>
          categories.length === 0 ? (
            <EmptyList />
          ) : (
            <CategoryColumns
              withAll
              tree={categories}
              onChoose={(category) => go.open('CourseListView', category)}
            />
          )
        }
      </Answered>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
