import type { DocumentNode, FetchPolicy, TypedDocumentNode } from '@apollo/client';
import { logSink } from '@/api/logging/sink';
import { getAccessToken, getSecureUserId, getUserId } from '@/store/session';
import { languageCode } from '@/store/texts';
import type { Answer } from './answer';

// The client library is large and the first screen needs none of it: it comes with the first request.
export const apollo = () => import('./apollo');

type Endpoint = 'main' | 'v3';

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
  (endpoint: Endpoint): Operate =>
  async (query, variables, fetchPolicy = 'no-cache') =>
    (await apollo()).clients[endpoint].query({ query, variables, fetchPolicy, ...setContext() });

const mutating =
  (endpoint: Endpoint): Operate =>
  async (mutation, variables) =>
    (await apollo()).clients[endpoint].mutate({
      mutation,
      variables,
      fetchPolicy: 'no-cache',
      ...setContext(),
    });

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
        const { print } = await apollo();
        const record = { queryText: print(document), status: statusOf(failure), params: given };
        logSink.error('API_NETWORK_ERROR', record);
      }
      return { error: String(failure) };
    }
  }) as Send;

const withUser = (given?: object) => ({ userId: getUserId(), ...given });

export const customQuery = wrapper(querying('main'), withUser, (failure) => failure);
export const customMutate = wrapper(mutating('main'), withUser);
export const queryWrapper = wrapper(
  querying('v3'),
  (given) => ({ ...withUser(given), lang: languageCode() }),
  ({ statusCode }) => statusCode,
);
export const mutateWrapper = wrapper(
  mutating('v3'),
  (given) => withUser({ lang: languageCode(), ...given }),
  ({ statusCode }) => statusCode,
);
