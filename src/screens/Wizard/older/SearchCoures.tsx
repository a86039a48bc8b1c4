/*
 * Searches for courses by keyword and hands the picked ones back through the callBack in its
 * params. The picks live in this screen, so they stay when a new keyword changes the rows, and the
 * opener learns of them only when the bottom button is pressed.
 */
import { useState } from 'react';
import { Check } from '@/components/forms/Check';
import { Screen } from '@/components/Screen';
import { SearchBar } from '@/components/search/SearchBar';
import { type Course, getCourseChargePage } from '@/services/course';
import { useClose, useParams } from '@/shell/go';
import { TITLE } from '../title';
import { useKeyword } from '../useKeyword';
import { ListHead, NextBar, PickCount } from './parts';
import { usePickList } from './usePickList';

export default function SearchCoures() {
  const { keyword: initial = '', callBack } = useParams<'SearchCoures'>();
  const close = useClose();
  const keyword = useKeyword(initial);
  const [picks, setPicks] = useState<Course[]>([]);
  const { list, rows, isPicked } = usePickList({
    fetch: (page) => getCourseChargePage(10, page, keyword.forPage(page), false),
    picks,
    onChange: setPicks,
  });
  // `every` is true for an empty list, so the length check keeps the mark off until rows arrive.
  const isAllPicked = rows.length > 0 && rows.every(isPicked);

  return (
    <Screen title={TITLE}>
      <SearchBar belowTitle text={keyword.text} onChange={keyword.setText}>
        <PickCount count={picks.length} />
      </SearchBar>
      <ListHead>
        <Check label="全选" checked={isAllPicked} onPress={() => setPicks(isAllPicked ? [] : rows)} />
      </ListHead>
      {list}
      <NextBar
        onPress={() => {
          // Skipped when the params carry no callBack; the screen closes either way.
          callBack?.({ ids: picks.map(({ courseId }) => courseId), items: picks });
          close();
        }}
      />
    </Screen>
  );
}
