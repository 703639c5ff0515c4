/*
 * Holds the client's documents and the written type files against the schema that the back end
 * serves, so that a renamed field or outdated types fail here.
 */
import { validate } from 'graphql';
import { readFileSync } from 'node:fs';
import { graphqlDocuments } from '.';
import { servedSchema } from '../../../../backend/graphql/schema';
import { resolverTypes } from '../../../../scripts/resolverTypes';
import { schemaTypes } from '../../../../scripts/schemaTypes';
import { COMMENTS_SUBSCRIPTION, FEEDS_SUBSCRIPTION } from './feeds.docs';

test('the back end knows everything that the documents ask for, and no type of its own need be known', () => {
  // The subscriptions are exported apart from `graphqlDocuments` and have to be added by hand.
  const documents = { ...graphqlDocuments, COMMENTS_SUBSCRIPTION, FEEDS_SUBSCRIPTION };
  // Gathers the faults of all documents, each under its key, before judging.
  const faults = Object.entries(documents).flatMap(([key, document]) =>
    validate(servedSchema, document).map(({ message }) => `${key}: ${message}`),
  );
  expect(faults).toEqual([]);
});

test.each([
  ['documents', 'src/api/graphql/schema.d.ts', schemaTypes],
  ['resolvers', 'backend/graphql/resolverTypes.d.ts', resolverTypes],
])('the types of the %s are those of the schema: `npm run types`', (_, file, types) => {
  expect(readFileSync(file, 'utf8')).toBe(types);
});
