/*
 * Stacks three tab bars for comparison: one with default props, one with the dark theme and one
 * with `focusEnabled` off.
 */
import { Page, Shelf } from '@/components/Shelf';
import { TabBar } from '@/components/TabBar';

export const title = '탭';

export const Content = () => (
  <Page>
    <Shelf name="TabBar" isWide>
      <TabBar />
    </Shelf>
    <Shelf name='TabBar theme="dark"' isWide>
      <TabBar theme="dark" />
    </Shelf>
    <Shelf name="TabBar focusEnabled={false}" isWide>
      <TabBar focusEnabled={false} />
    </Shelf>
  </Page>
);
