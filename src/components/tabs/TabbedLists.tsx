/*
 * Builds a `TabView` whose pages are `ServiceList`s. The label goes to the tab and the other
 * fields to its list. `Bar` can be overridden because `view` is spread after it.
 */
import type { ComponentProps } from 'react';
import { ServiceList, type ServiceListProps } from '@/components/lists/ServiceList';
import { BadgeTabBar } from './TabBars';
import { TabView } from './TabView';

interface Props<Row> extends Partial<Omit<ComponentProps<typeof TabView>, 'tabs'>> {
  tabs: (ServiceListProps<Row> & { label: string })[];
}

/** Tabs with one paged list each. */
export const TabbedLists = <Row,>({ tabs, ...view }: Props<Row>) => (
  <TabView
    Bar={BadgeTabBar}
    {...view}
    tabs={tabs.map(({ label, ...list }) => ({ label, page: <ServiceList {...list} /> }))}
  />
);
