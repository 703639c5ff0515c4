import { initGraphQLTada } from 'gql.tada';
import type { DocumentNode } from 'graphql';
import type { introspection } from './schema';

const parse = initGraphQLTada<{
  introspection: introspection;
  scalars: { ID: number | string };
  disableMasking: true;
}>();

/**
 * A document; its variables and its answer are typed by the back end's schema.
 * It is parsed when it is first sent: all of them at once would hold up the start.
 */
export const graphql = ((text: string, fragments?: Parameters<typeof parse>[1]) => {
  let definitions: DocumentNode['definitions'] | undefined;
  return {
    kind: 'Document',
    get definitions() {
      definitions ??= (parse(text, fragments) as DocumentNode).definitions;
      return definitions;
    },
  };
}) as typeof parse;
