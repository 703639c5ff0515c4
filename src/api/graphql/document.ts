import { initGraphQLTada } from 'gql.tada';
import type { introspection } from './schema';

/** Reads a document; its variables and its answer are typed by the back end's schema. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  scalars: { ID: number | string };
  disableMasking: true;
}>();
