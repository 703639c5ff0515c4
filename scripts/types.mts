import { writeFileSync } from 'node:fs';
import { schemaTypes } from './schemaTypes';

writeFileSync('src/api/graphql/schema.d.ts', schemaTypes);
