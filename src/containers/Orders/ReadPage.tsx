/*
 * Picks what a page shows from the state of a read: data wins even if hasFailed is set, and
 * without data the waiting view gets the error flag and the retry.
 */
import type { ReactNode } from 'react';
import { Page, Waiting } from '@/components/Page';
import { t } from '@/store/texts';

interface ReadPageProps<Data> {
  titleKey: string;
  read: { data?: Data; hasFailed: boolean; reload: () => void };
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
