import type { PagedResult } from '@/store/hooks/usePaginationQuery';
import { t } from '@/store/texts';

const none: never[] = [];

/** After a failure a list still holds the answer to an older question, which must not show. */
export const foundIn = <Row>({ data, hasFailed }: PagedResult<Row>): Row[] => (!hasFailed && data) || none;

/** A filter that left nothing stays, so that it can be changed back. */
export const shouldShowFilter = (isFilterChanged: boolean, list: readonly unknown[]) =>
  isFilterChanged || list.length > 0;

export const getEmptyPageText = (tabName: string, isFilterChanged = false) =>
  t(isFilterChanged ? 'search/empty/notice/withFilter' : 'search/empty/notice', tabName).trim();
