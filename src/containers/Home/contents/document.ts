import type { ResultOf } from 'gql.tada';
import type { homeDocuments } from '@/api/graphql/documents/home.docs';
import type { CommonCodeRow } from '@/store/constants/codes';

type HomeAll = ResultOf<typeof homeDocuments.HOME_ALL>;

/** All that the server has for one person's Home. */
export type HomeDocument = Partial<HomeAll> & Pick<HomeAll, 'homeVideo'>;
export type HomeContentsEntry = HomeAll['homeContents'][number];

export type CodeTable = Readonly<Partial<Record<number, readonly CommonCodeRow[]>>>;
