/*
 * Lists the courses that match a keyword or a category for one package and one kind of course. The
 * params set the kind, the starting count and the limit, and each search raises a counter that
 * makes the list reload. Changes to the selection are announced by an event, which the course step
 * listens for to reload its own list.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { emit } from '@/base/events';
import { Screen } from '@/components/Screen';
import { BarAction, SearchBar } from '@/components/search/SearchBar';
import { getAddComboCourseListPage } from '@/services/course';
import { useParams } from '@/shell/go';
import { pageOf } from '@/shell/pageOf';
import { CourseList } from '../CourseList';
import { COURSE_TYPES } from '../courseRules';
import { NothingChosen } from '../NothingChosen';
import { TITLE } from '../title';
import { useKeyword } from '../useKeyword';

export default function CombinedSearchResult() {
  const {
    comboId,
    pageName,
    type,
    name = '',
    categoryId = '',
    ...counts
  } = useParams<'CombinedSearchResult'>();
  const keyword = useKeyword(name);
  // A counter and not the keyword, so searching again for the same text still changes reloadKey.
  const [searches, setSearches] = useState(0);
  // Comes after the hooks, which must run on every render.
  if (!comboId) return <NothingChosen />;

  const isRequired = pageName === '必修';
  // Any pageName other than "必修" counts as elective.
  const kind = isRequired ? '必修' : '选修';
  const courseType = String(COURSE_TYPES[kind]);
  const initialCount = isRequired ? counts.selectedRequiredCount : counts.selectedElectiveCount;
  // For electives, CourseSelectionStep fills electiveCount with the upper end of the range.
  const limit = isRequired ? counts.requiredCount : counts.electiveCount;
  const search = () => setSearches(searches + 1);
  const fetchPage = (page: number) =>
    pageOf(
      getAddComboCourseListPage(10, page, categoryId, comboId, courseType, keyword.forPage(page), type),
    ).finally(Keyboard.dismiss);

  return (
    <Screen title={TITLE}>
      <SearchBar
        belowTitle
        text={keyword.text}
        returnKeyType="search"
        onChange={keyword.setText}
        onSubmitEditing={search}
      >
        <BarAction title="搜索" onPress={search} />
      </SearchBar>
      <CourseList
        courses={{ comboId, kind, courseType, initialCount, limit }}
        reloadKey={searches}
        fetchData={fetchPage}
        onChanged={(count) => emit('searchReload', { count })}
      />
    </Screen>
  );
}
