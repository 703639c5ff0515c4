import { ApolloClient, type DocumentNode, InMemoryCache } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { settings } from '@/config/settings';
import { fetchSigned } from '../signed';

export { print } from 'graphql';

class PlainCache extends InMemoryCache {
  /** Documents are sent as they are written: no type names are added. */
  override transformDocument(document: DocumentNode) {
    return document;
  }
}

const cache = new PlainCache();

/** A subscription stays open and is read as it comes. */
const isSubscription = ({ headers }: RequestInit) =>
  (headers as Record<string, string>).accept?.startsWith('multipart/');

const send: typeof fetch = (url, init = {}) =>
  isSubscription(init) ? fetch(url, init) : fetchSigned(url as string, init);

const createClient = (uri: string) =>
  new ApolloClient({
    cache,
    link: new BaseHttpLink({ uri, fetch: send, includeUnusedVariables: true }),
    // A read that follows a change must not get the answer of a read that left before it.
    queryDeduplication: false,
    devtools: { enabled: false },
  });

export const clients = {
  main: createClient(`${settings.API_URL}/graphql`),
  v3: createClient(`${settings.API_V3_URL}/api/v3/graphql`),
};
