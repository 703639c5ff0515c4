/*
 * Holds the table of a profile's tabs and draws a row of tabs from it or from another table.
 */
import { GeneralTab } from '@/components/TabView/GeneralTab';
import { t } from '@/store/texts';

/**
 * The position in this table is the tab's index, which `TabListPage` uses to look up the key.
 * Reordering the rows changes what a stored index opens.
 */
export const tabItems = [
  { tabName: 'tab/feed', key: 'feed' },
  { tabName: 'tab/review', key: 'review' },
] as const;

interface TabViewProps {
  /** An index; one outside the table marks no tab. */
  selectedTab: number;
  onClickTab: (index: number) => void;
  items?: readonly { tabName: string }[];
}

/**
 * Tabs are known to `GeneralTab` by index: two items give the tabs 0 and 1, and `dict` maps each
 * to its translated name.
 */
export const TabView = ({ selectedTab, onClickTab, items = tabItems }: TabViewProps) => (
  <GeneralTab
    tabs={[...items.keys()]}
    dict={Object.fromEntries(items.map(({ tabName }, index) => [index, t(tabName)]))}
    selectedTab={selectedTab}
    onChanged={onClickTab}
  />
);
