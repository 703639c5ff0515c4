/*
 * Holds the back end to the tables that the app calls it by: an endpoint in them needs a route of
 * the same method and path, and the GraphQL schema and the resolver records need the same root
 * fields. These checks compare registered names and send nothing. The last test sends real
 * requests through `app.request`, which needs no open port.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';
import type { Endpoint } from '../src/api/endpoints/endpoint';
import { shopEndpoints } from '../src/api/shop/endpoints';
import { app } from './app';
import { resolvers } from './graphql/resolvers';
import { schema } from './graphql/schema';
import { subscriptions } from './graphql/subscriptions';
import { UNKNOWN_PATH } from './unknownPath';

const TABLES = path.join(__dirname, '../src/api/endpoints');

/**
 * What has no `method` is dropped here, so a table file may export other things too, and a new
 * file is covered without a change to this test.
 */
const endpoints = readdirSync(TABLES)
  .flatMap((file) => Object.values(jest.requireActual<Record<string, object>>(path.join(TABLES, file))))
  .flatMap((table) => Object.values(table) as Partial<Endpoint>[])
  .filter(({ method }) => method);

test.each([
  ['endpoint', '', endpoints],
  ['call of the shop', '/shop', Object.values<Partial<Endpoint>>(shopEndpoints)],
])('every %s has an answer', (_, base, table) => {
  // Paths are compared as text: `/a/:id` and `/a/:no` would count as two different requests.
  const answered = new Set(app.routes.map((route) => `${route.method} ${route.path}`));
  const asked = table.map((endpoint) => `${endpoint.method} ${base}${endpoint.path}`);

  // With an empty table the next line would pass without having checked anything.
  expect(asked).not.toEqual([]);
  expect(asked.filter((request) => !answered.has(request))).toEqual([]);
});

test('the root fields of the schema and their resolvers are the same', () => {
  const fields = { ...schema.getQueryType()?.getFields(), ...schema.getMutationType()?.getFields() };
  const names = (record: object = {}) => Object.keys(record).sort();

  expect(names(resolvers)).toEqual(names(fields));
  expect(names(subscriptions)).toEqual(names(schema.getSubscriptionType()?.getFields()));
});

test.each([
  ['an unknown path', '/api/v2.5/nowhere', true],
  ['a missing product', '/shop/products/1', false],
])('%s is not found, and the two can be told apart', async (_, address, isUnknown) => {
  const { status, headers } = await app.request(address);
  expect([status, headers.has(UNKNOWN_PATH)]).toEqual([404, isUnknown]);
});
