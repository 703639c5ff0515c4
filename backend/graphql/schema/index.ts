import { buildSchema } from 'graphql';
import { readdirSync, readFileSync } from 'node:fs';

// From the project's root, where all commands run: tsx has no __dirname for a module that ESM imports.
const FOLDER = 'backend/graphql/schema';

const texts = readdirSync(FOLDER)
  .filter((file) => file.endsWith('.graphql'))
  .map((file) => readFileSync(`${FOLDER}/${file}`, 'utf8'));

/** All that the app may ask for, on both of its GraphQL endpoints. */
export const schema = buildSchema(texts.join('\n'));
