import { readFileSync } from 'node:fs';
import { validate } from 'graphql';
import { schema } from '../../../../backend/graphql/schema';
import { schemaTypes } from '../../../../scripts/schemaTypes';
import { graphqlDocuments } from '.';
import { COMMENTS_SUBSCRIPTION, FEEDS_SUBSCRIPTION } from './feeds.docs';

test('the back end knows everything that the documents ask for', () => {
  const documents = { ...graphqlDocuments, COMMENTS_SUBSCRIPTION, FEEDS_SUBSCRIPTION };
  const faults = Object.entries(documents).flatMap(([key, document]) =>
    validate(schema, document).map(({ message }) => `${key}: ${message}`),
  );
  expect(faults).toEqual([]);
});

test('the types of the documents are those of the schema: `npm run types`', () => {
  expect(readFileSync('src/api/graphql/schema.d.ts', 'utf8')).toBe(schemaTypes);
});
