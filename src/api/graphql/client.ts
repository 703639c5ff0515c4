import {
  ApolloClient,
  type DocumentNode,
  type FetchPolicy,
  InMemoryCache,
  type TypedDocumentNode,
} from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { print } from 'graphql';
import { logSink } from '@/api/logging/sink';
import { settings } from '@/config/settings';
import { getAccessToken, getSecureUserId, getUserId } from '@/store/session';
import { languageCode } from '@/store/texts';
import type { Answer } from './answer';

class PlainCache extends InMemoryCache {
  /** Documents are sent as they are written: no type names are added. */
  override transformDocument(document: DocumentNode) {
    return document;
  }
}

const cache = new PlainCache();

const createClient = (uri: string) =>
  new ApolloClient({
    cache,
    link: new BaseHttpLink({ uri, includeUnusedVariables: true }),
    // A read that follows a change must not get the answer of a read that left before it.
    queryDeduplication: false,
    devtools: { enabled: false },
  });

export const graphqlClient = createClient(`${settings.API_URL}/graphql`);
export const graphqlClientV3 = createClient(`${settings.API_V3_URL}/api/v3/graphql`);

export const setHeaders = () => ({
  headers: { 'x-access-token': getAccessToken(), locale: 'ko', 'x-user-id': getSecureUserId() },
});

export const setContext = () => ({ context: setHeaders() });

/** What callers give: the signed-in user and the language are filled in. */
type Given<Variables> = Omit<Variables, 'userId' | 'lang'> & { userId?: number | string; lang?: string };

type Send = <Data, Variables>(
  document: TypedDocumentNode<Data, Variables>,
  ...rest: Partial<Given<Variables>> extends Given<Variables>
    ? [given?: Given<Variables>, fetchPolicy?: FetchPolicy]
    : [given: Given<Variables>, fetchPolicy?: FetchPolicy]
) => Promise<Answer<Data>>;

type Operate = (
  document: DocumentNode,
  variables: object,
  fetchPolicy?: FetchPolicy,
) => Promise<{ data?: unknown }>;

const querying =
  (client: ApolloClient): Operate =>
  (query, variables, fetchPolicy = 'no-cache') =>
    client.query({ query, variables, fetchPolicy, ...setContext() });

const mutating =
  (client: ApolloClient): Operate =>
  (mutation, variables) =>
    client.mutate({ mutation, variables, fetchPolicy: 'no-cache', ...setContext() });

/** Never fails towards its caller. A failure is logged where `statusOf` says what its record tells of it. */
const wrapper = (
  operate: Operate,
  fill: (given?: object) => object,
  statusOf?: (failure: { statusCode?: number }) => unknown,
) =>
  (async (document: DocumentNode, given?: object, fetchPolicy?: FetchPolicy) => {
    try {
      return (await operate(document, fill(given), fetchPolicy)).data ?? undefined;
    } catch (error) {
      const failure = error as Error & { statusCode?: number };
      if (statusOf) {
        const record = { queryText: print(document), status: statusOf(failure), params: given };
        logSink.error('API_NETWORK_ERROR', record);
      }
      return { error: String(failure) };
    }
  }) as Send;

const withUser = (given?: object) => ({ userId: getUserId(), ...given });

export const customQuery = wrapper(querying(graphqlClient), withUser, (failure) => failure);
export const customMutate = wrapper(mutating(graphqlClient), withUser);
export const queryWrapper = wrapper(
  querying(graphqlClientV3),
  (given) => ({ ...withUser(given), lang: languageCode() }),
  ({ statusCode }) => statusCode,
);
export const mutateWrapper = wrapper(
  mutating(graphqlClientV3),
  (given) => withUser({ lang: languageCode(), ...given }),
  ({ statusCode }) => statusCode,
);
