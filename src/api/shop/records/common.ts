import type { Gaps } from '../../endpoints/shapes';

/** A record of which the shop may leave out some fields, or give them as null. */
export type Ragged<Whole, Field extends keyof Whole> = Omit<Whole, Field> & Gaps<Pick<Whole, Field>>;

export type Page<Row> = { items: Row[]; totalCount: number };
export type RaggedPage<Row> = Ragged<Page<Row>, 'items'>;
/** Pages count from 1. */
export type PageQuery = { pageNumber?: number; pageSize?: number; hasTotalCount?: boolean };
/** Both days as "YYYY-MM-DD". */
export type PeriodQuery = { startYmd?: string; endYmd?: string };
