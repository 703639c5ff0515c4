import type { DocumentNode, FetchPolicy, TypedDocumentNode } from '@apollo/client';
import { getAccessToken, getSecureUserId, getUserId } from '@/store/session';
import { languageCode } from '@/store/texts';
import { saysNo } from '../ask';
import { logSink } from '../logging/sink';
import type { OneRecord } from '../oneRecord';
import { newPress, samePress } from '../press';
import type { Answer } from './answer';

// The client library is large and the first screen needs none of it: it comes with the first request.
const apollo = () => import('./apollo');

/** The client of the main endpoint, and that of the newer one. */
export const graphqlClient = async () => (await apollo()).clients.main;
export const graphqlClientV3 = async () => (await apollo()).clients.v3;

export const setHeaders = () => ({
  headers: { 'x-access-token': getAccessToken(), locale: 'ko', 'x-user-id': getSecureUserId() },
});

export const setContext = () => ({ context: setHeaders() });

/** What callers give: the signed-in user and the language are filled in. */
type Given<Variables> = Omit<Variables, 'userId' | 'lang'> & { userId?: number | string; lang?: string };

type Send<Option> = <Data, Variables>(
  document: TypedDocumentNode<Data, Variables>,
  ...rest: Partial<Given<Variables>> extends Given<Variables>
    ? [given?: Given<Variables>, option?: Option]
    : [given: Given<Variables>, option?: Option]
) => Promise<Answer<Data>>;

type Operate<Option> = (
  document: DocumentNode,
  variables: object,
  option?: Option,
) => Promise<{ data?: unknown }>;

const querying =
  (client: typeof graphqlClient): Operate<FetchPolicy> =>
  async (query, variables, fetchPolicy = 'no-cache') =>
    (await client()).query({ query, variables, fetchPolicy, ...setContext() });

/** What `samePress` takes. */
type Pressed = string | OneRecord<unknown>;

const mutating =
  <Content extends Pressed = string>(client: typeof graphqlClient, once = false): Operate<Content> =>
  async (mutation, variables, content) => {
    const press = once
      ? samePress(content ?? (await textOf(mutation)) + JSON.stringify(variables))
      : newPress();
    return (await client()).mutate({
      mutation,
      variables,
      fetchPolicy: 'no-cache',
      context: {
        headers: { ...setHeaders().headers, ...press },
        fetchOptions: { insists: once ? undefined : content },
      },
    });
  };

/** Nothing when the library itself couldn't be loaded. */
const textOf = (document: DocumentNode) =>
  apollo().then(
    ({ print }) => print(document),
    () => undefined,
  );

/** Never fails towards its caller. A failure is logged where `statusOf` says what its record tells of it. */
const wrapper = <Option>(
  operate: Operate<Option>,
  fill: (given?: object) => object,
  statusOf?: (failure: { statusCode?: number }) => unknown,
) =>
  (async (document: DocumentNode, given?: object, option?: Option) => {
    try {
      return (await operate(document, fill(given), option)).data ?? undefined;
    } catch (error) {
      const failure = error as Error & { statusCode?: number };
      if (statusOf) {
        const queryText = await textOf(document);
        logSink.error('API_NETWORK_ERROR', { queryText, status: statusOf(failure), params: given });
      }
      const { statusCode = 0 } = failure;
      const isRefusal = 'errors' in failure || (statusCode >= 400 && saysNo(statusCode));
      return { error: String(failure), isRefusal: isRefusal || undefined };
    }
  }) as Send<Option>;

const withUser = (given?: object) => ({ userId: getUserId(), ...given });

export const customQuery = wrapper(querying(graphqlClient), withUser, (failure) => failure);
export const customMutate = wrapper(mutating(graphqlClient), withUser);
export const queryWrapper = wrapper(
  querying(graphqlClientV3),
  (given) => ({ ...withUser(given), lang: languageCode() }),
  ({ statusCode }) => statusCode,
);
const changing = <Content extends Pressed = string>(once: boolean) =>
  wrapper(
    mutating<Content>(graphqlClientV3, once),
    (given) => withUser({ lang: languageCode(), ...given }),
    ({ statusCode }) => statusCode,
  );
/**
 * Is sent once, unless the whole value that it sets is named: then it is sent once more after a lost answer, and not
 * after a newer value.
 */
export const mutateWrapper = changing(false);

/** For what adds something, or can be done once only: sent again by a person after a lost answer, it is the same press. */
export const mutateOnce = changing<Pressed>(true);
export const customMutateOnce = wrapper(mutating<Pressed>(graphqlClient, true), withUser);
