export type Page<Row> = { items: Row[]; totalCount: number };
/** Pages count from 1. */
export type PageQuery = { pageNumber?: number; pageSize?: number; hasTotalCount?: boolean };
/** Both days as "YYYY-MM-DD". */
export type PeriodQuery = { startYmd?: string; endYmd?: string };
