import { useQuery, type UseQueryOptions, type UseQueryResult } from '@tanstack/react-query';
import { settings } from '@/config/settings';
import { dated } from '@/store/hooks/readings';
import { queryClient } from '@/store/queryCache';
import { toPath } from '@/store/urls/address';
import { isRecord } from '@/store/utils/parse';
import type { Answer } from '../ask';
import { queryOf } from '../endpoints/address';
import { opt } from '../rest/options';
import { sendSigned } from '../shop/signed';
import { askSigned } from '../signed';

/** A fixed mark, the method, the address, and name and value of each parameter. */
export type AutoManagedQueryKey = readonly string[];

export interface AutoKeyOptions<Answer, Data> {
  requestOptions?: RequestInit;
  queryOptions?: Omit<UseQueryOptions<Data, Error, Data, AutoManagedQueryKey>, 'queryKey' | 'queryFn'>;
  transform?: (answer: Answer) => Data;
}

type AutoKeyQuery<Data> = UseQueryResult<Data> & {
  /** Replaces what the cache holds, without a request. */
  updateCache: (change: (data: Data | undefined) => Data | undefined) => void;
};

const parameters = (params: unknown) =>
  Object.entries(isRecord(params) ? params : {})
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => [name, Array.isArray(value) ? value.join(',') : String(value)] as const);

type Send = (url: string, init: RequestInit) => Promise<Answer>;

/** What a read asks for, and the key that it has in the cache. */
export function autoKeyRequest(
  url: string,
  params?: unknown,
  requestOptions: RequestInit = opt(),
  send: Send = askSigned,
) {
  const method = requestOptions.method?.toLowerCase() ?? 'get';
  const pairs = parameters(params);
  const queryKey: AutoManagedQueryKey = [
    '$AUTO_MANAGED_KEY',
    method,
    url,
    ...pairs.map(([name, value]) => `${name}=${value}`),
  ];
  const [address, init] =
    method === 'post'
      ? [url, { ...requestOptions, body: JSON.stringify(params) }]
      : [url + queryOf(Object.fromEntries(pairs)), requestOptions];
  const read = async (): Promise<unknown> => {
    const { ok, status, body } = await send(address, init);
    if (!ok || body === undefined) throw new Error(`${status} from ${url}`);
    return body;
  };
  return { queryKey, read };
}

function useAutoKeyQuery<Answer, Data = Answer>(
  base: string,
  path: string,
  params?: unknown,
  { requestOptions, queryOptions, transform }: AutoKeyOptions<Answer, Data> = {},
  send?: Send,
): AutoKeyQuery<Data> {
  const url = `${base}/${toPath(path)}`;
  const { queryKey, read } = autoKeyRequest(url, params, requestOptions, send);
  const query = useQuery({
    // Rows of a new reading are new records: what was pressed on the old ones doesn't count for them.
    structuralSharing: false,
    ...queryOptions,
    queryKey,
    queryFn: () =>
      dated(async () => {
        const answer = (await read()) as Answer;
        return transform ? transform(answer) : (answer as unknown as Data);
      }),
  });
  return { ...query, updateCache: (change) => void queryClient.setQueryData<Data>(queryKey, change) };
}

/** For `outdate`: all that was read of a resource, whatever the parameters. */
export const apiV4Key = (path: string) =>
  autoKeyRequest(`${settings.API_V4_URL}/api/v4/${toPath(path)}`).queryKey;

const autoKeyHook = (base: () => string) =>
  function useAutoKey<Answer, Data = Answer>(
    path: string,
    params?: unknown,
    options?: AutoKeyOptions<Answer, Data>,
  ) {
    return useAutoKeyQuery(`${base()}/api/v4`, path, params, options);
  };

/** Reads a resource through the query cache; equal reads share one entry, without a key to be named. */
export const useAutoKeyApiV4Query = autoKeyHook(() => settings.API_V4_URL);
export const useAutoKeyApiV3Query = autoKeyHook(() => settings.API_V3_URL);
export const useAutoKeyApiV1Query = autoKeyHook(() => settings.API_URL);
export const useAutoKeyApiGatewayQuery = autoKeyHook(() => settings.API_GATEWAY);

/** Gives a hook that reads the shop, in one version of its API. */
export const useAutoKeyShopQuery =
  (version = '1.0') =>
  <Answer, Data = Answer>(path: string, params?: unknown, options?: AutoKeyOptions<Answer, Data>) =>
    useAutoKeyQuery(
      settings.SHOP_URL,
      path,
      params,
      { ...options, requestOptions: { method: 'GET', ...options?.requestOptions } },
      (url, init) => sendSigned(url, init, version),
    );
