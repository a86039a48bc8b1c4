/*
 * Gathers courses for a package from the tabs and from a keyword search, then passes them on with
 * the template. Until there is a template with a comboTemplateId, a template list is shown, and
 * choosing there swaps in the sources. Sources owns the picks, one list for each tab and one for
 * the search, and joins them for the count and the next screen. Each SourceList reports its
 * changed picks upward.
 */
import { useState } from 'react';
import { Check } from '@/components/forms/Check';
import { CreatorsOnly } from '@/components/publishing/CreatorsOnly';
import { Screen } from '@/components/Screen';
import { BarAction, SearchBar } from '@/components/search/SearchBar';
import { PlainTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import { track } from '@/platform/analytics';
import { getComboMyCourseListPage } from '@/services/collect';
import type { ComboTemplate } from '@/services/comboDraft';
import { type Course, getComboMyListPage, getComboRecommendList } from '@/services/course';
import { getBuyCourseListPage } from '@/services/goodsOrder';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import { useOnMount } from '@/shell/useOnMount';
import { SOURCES } from '../courseRules';
import { TemplateList } from '../TemplateList';
import { TITLE } from '../title';
import { NextBar, PickCount } from './parts';
import { distinct, type PickListProps, usePickList } from './usePickList';

/** In the order of `SOURCES`. */
const SERVICES = [getComboRecommendList, getBuyCourseListPage, getComboMyCourseListPage, getComboMyListPage];

function SourceList({ onNext, ...props }: PickListProps & { onNext: () => void }) {
  const { list, rows } = usePickList(props);
  // How many rows "全选" last marked; taps on single rows don't change its mark.
  const [marked, setMarked] = useState(0);
  // With 10 rows marked the check is on. When another page brings the rows to 20, 10 no longer
  // equals 20, so the check goes off and the next tap picks all 20.
  const isAllMarked = marked > 0 && marked === rows.length;
  useOnMount(() => track('CurriculumListView'));

  const toggleAll = () => {
    // This replaces the whole list of picks of this source, including picks whose rows are no
    // longer loaded.
    const picks = isAllMarked ? [] : rows;
    setMarked(picks.length);
    props.onChange(picks);
  };
  return (
    <>
      {list}
      <NextBar onPress={onNext}>
        <Check label="全选" checked={isAllMarked} disabled={!rows.length} onPress={toggleAll} />
      </NextBar>
    </>
  );
}

function Sources({ template }: { template: ComboTemplate }) {
  const [keyword, setKeyword] = useState('');
  // Kept apart from the tabs, so "全选" in a tab can't drop what a search brought.
  const [found, setFound] = useState<Course[]>([]);
  const [bySource, setBySource] = useState<Course[][]>(SOURCES.map(() => []));
  // A course picked in two sources is in here twice; `next` hands it on once.
  const picks = [...found, ...bySource.flat()];

  const search = () =>
    go.open('SearchCoures', {
      keyword,
      // The updater adds to the latest value, and `distinct` drops courses that an earlier search
      // already brought.
      callBack: ({ items }) => setFound((before) => distinct([...before, ...items])),
    });
  const next = () => {
    if (picks.length) go.open('SeleteCombination', { items: distinct(picks), modal: template });
    else toast('你还没有选择要发布哪些课程呢');
  };
  // The tab's index selects both its service and its picks, and onChange replaces the list at that
  // index alone.
  const tabs = SOURCES.map((label, source) => ({
    label,
    page: (
      <SourceList
        fetch={(page) => SERVICES[source]!(10, page, false)}
        picks={bySource[source]!}
        onChange={(changed) => setBySource(bySource.map((old, index) => (index === source ? changed : old)))}
        onNext={next}
      />
    ),
  }));

  return (
    <Screen title={TITLE} rightElement={<PickCount count={picks.length} onPress={next} />}>
      <SearchBar
        belowTitle
        text={keyword}
        returnKeyType="search"
        onChange={setKeyword}
        onSubmitEditing={search}
      >
        <BarAction title="搜索" onPress={search} />
      </SearchBar>
      <TabView secondText Bar={PlainTabBar} tabs={tabs} />
    </Screen>
  );
}

export default function SearchCombination() {
  // An address can't carry a template, so the screen then asks for one.
  const [template, setTemplate] = useState(useParams<'SearchCombination'>().item);
  return (
    <CreatorsOnly title={TITLE}>
      {template?.comboTemplateId ? (
        <Sources template={template} />
      ) : (
        <Screen title={TITLE}>
          <TemplateList onChoose={setTemplate} />
        </Screen>
      )}
    </CreatorsOnly>
  );
}
