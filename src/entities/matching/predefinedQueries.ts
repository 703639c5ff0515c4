/*
 * Defines the named queries behind the Matching tab, each with a loader that turns the server's
 * answer into rows for the screen. `getQueryOptions` joins a name's loader with its cache settings
 * into options for React Query. Invalidation goes by name through a table of its own, which has to
 * be kept in step with the `invalidatable` flags.
 */
import { graphqlApi, needed } from '@/api/graphql';
import { queryWrapper } from '@/api/graphql/client';
import { graphqlDocuments as documents } from '@/api/graphql/documents';
import { queryClient } from '@/store/queryCache';
import { safeJsonParse } from '@/store/utils/parse';
import { toMatchingCardProductFrom } from './cardProduct';

type Args = { limit?: number };

const loaders = {
  async 매칭2번카드() {
    const { homeUserGoods } = await needed(queryWrapper(documents.매칭2번카드));
    return (homeUserGoods?.goods ?? []).map(toMatchingCardProductFrom);
  },
  async 매칭5번카드() {
    const { homeGoods } = await needed(queryWrapper(documents.매칭5번카드));
    // Only the goods of the "click" context are shown; without such an entry the list is empty.
    return (homeGoods?.find(({ context }) => context === 'click')?.goods ?? []).map(
      toMatchingCardProductFrom,
    );
  },
  async 매칭8번카드() {
    const { homeSkinMatchGoods } = await needed(queryWrapper(documents.매칭8번카드));
    return (homeSkinMatchGoods?.goods ?? []).slice(0, 10).map(toMatchingCardProductFrom);
  },
  async 스킨매칭히스토리({ limit = 10 }: Args) {
    const rows = await needed(graphqlApi.listSkinMatchHistory(limit));
    return rows.map(({ id, skinType }) => ({ id, skinTypeNo: skinType }));
  },
  async 퍼컬히스토리({ limit = 10 }: Args) {
    const rows = await needed(graphqlApi.listPersonalColorHistory(limit));
    return rows.map(({ id, result }) => ({
      id,
      colorCate: safeJsonParse<{ colorCate?: number }>(result, {}).colorCate,
    }));
  },
};

type PredefinedQuery = keyof typeof loaders;
type Rows<Name extends PredefinedQuery> = Awaited<ReturnType<(typeof loaders)[Name]>>;

type CacheSettings = { gcTime?: number; staleTime?: number; invalidatable?: boolean };

/**
 * With both times at 0 an entry is stale at once and dropped when its last user leaves, so each
 * visit loads it anew.
 */
const cacheSettings: Partial<Record<PredefinedQuery, CacheSettings>> = {
  매칭5번카드: { gcTime: 0, staleTime: 0 },
  스킨매칭히스토리: { invalidatable: true },
  퍼컬히스토리: { invalidatable: true },
};

/** The arguments are no part of the key: all who name a query share its one entry. */
export const getQueryOptions = <Name extends PredefinedQuery>(name: Name, args: Args = {}) => ({
  queryKey: [name],
  // The cast ties the rows to the name, which TypeScript cannot follow through the indexed call.
  queryFn: () => loaders[name](args) as Promise<Rows<Name>>,
  ...cacheSettings[name],
});

const invalidate = (name: PredefinedQuery) => void queryClient.invalidateQueries({ queryKey: [name] });

/**
 * A name that is missing here makes `invalidatePredefinedQuery` do nothing, without an error.
 */
const invalidators: Partial<Record<string, typeof invalidate>> = {
  스킨매칭히스토리: invalidate,
  퍼컬히스토리: invalidate,
};

/** After a result has changed, so that the Matching tab follows. */
export const invalidatePredefinedQuery = (name: PredefinedQuery) => invalidators[name]?.(name);

/**
 * Looks in one direction only: a flag without an invalidator throws, an invalidator without a flag
 * passes.
 */
export function validateReactQueries(queries: Record<string, CacheSettings> = cacheSettings) {
  for (const [name, { invalidatable }] of Object.entries(queries)) {
    if (invalidatable && !invalidators[name])
      throw new Error(`${name}가 무효화될 수 있지만, 무효화 함수가 정의되지 않았습니다.`);
  }
}
