/*
 * Writes the texts built from the schema to the app's and the back end's declaration files.
 */
import { writeFileSync } from 'node:fs';
import { resolverTypes } from './resolverTypes';
import { schemaTypes } from './schemaTypes';

writeFileSync('src/api/graphql/schema.d.ts', schemaTypes);
writeFileSync('backend/graphql/resolverTypes.d.ts', resolverTypes);
