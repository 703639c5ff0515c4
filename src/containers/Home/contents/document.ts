/*
 * Types the answer for Home by deriving it from what `loadHomeAll` resolves to once errors and
 * undefined are excluded; parts other than `homeVideo` may be missing.
 */
import type { GraphqlErrorResult } from '@/api/graphql';
import type { loadHomeAll } from '@/api/graphql/home';
import type { CommonCodeRow } from '@/store/constants/codes';

type HomeAll = Exclude<Awaited<ReturnType<typeof loadHomeAll>>, GraphqlErrorResult | undefined>;

/** All that the server has for one person's Home. */
export type HomeDocument = Partial<HomeAll> & Pick<HomeAll, 'homeVideo'>;
export type HomeContentsEntry = HomeAll['homeContents'][number];

export type CodeTable = Readonly<Partial<Record<number, readonly CommonCodeRow[]>>>;
