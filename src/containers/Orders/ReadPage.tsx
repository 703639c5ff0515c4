import type { ReactNode } from 'react';
import { Page, Waiting } from '@/components/Page';
import { t } from '@/store/texts';
import type { OrderRead } from './useOrderRead';

interface ReadPageProps<Data> {
  titleKey: string;
  read: OrderRead<Data>;
  children: (data: Data) => ReactNode;
}

/** A screen about one order or one claim. */
export const ReadPage = <Data,>({
  titleKey,
  read: { data, hasFailed, reload },
  children,
}: ReadPageProps<Data>) => (
  <Page title={t(titleKey)}>{data ? children(data) : <Waiting error={hasFailed} onRetry={reload} />}</Page>
);
