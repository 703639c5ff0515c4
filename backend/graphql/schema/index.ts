import { buildSchema } from 'graphql';
import { readdirSync, readFileSync } from 'node:fs';

// From the project's root, where all commands run: tsx has no __dirname for a module that ESM imports.
const FOLDER = 'backend/graphql/schema';

const text = readdirSync(FOLDER)
  .filter((file) => file.endsWith('.graphql'))
  .map((file) => readFileSync(`${FOLDER}/${file}`, 'utf8'))
  .join('\n');

/** All that the app may ask for, on both of its GraphQL endpoints. */
export const schema = buildSchema(text);

/** The types whose names are settled. All others are named here only, and other servers may call them otherwise. */
const SETTLED = new Set([
  'Query',
  'Mutation',
  'Subscription',
  'Comment',
  'GoodsMatchHistory',
  'GoodsMatchResult',
  'GoodsOptionView',
  'UserReview',
  'NewReviewReq',
  'ReviewAnswersReq',
  'ReviewFilter',
  'SaveSkinReq',
  'ShopReviewContext',
  'UserCollectionReq',
  'UserInputCollection',
  'UserReviewReq',
]);

const unsettled = [...text.matchAll(/^(?:type|input) (\w+)/gm)].flatMap(([, name]) =>
  SETTLED.has(name!) ? [] : name!,
);

/** What is served: a request that counts on a name of ours is refused. */
export const servedSchema = buildSchema(
  text.replaceAll(new RegExp(`\\b(?:${unsettled.join('|')})\\b`, 'g'), (name) => `${name}Here`),
);
