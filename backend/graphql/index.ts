import { defaultFieldResolver, type GraphQLFieldResolver, graphql } from 'graphql';
import { type Context, Hono } from 'hono';
import { caller } from '../caller';
import type { Person } from '../world/people';
import { resolvers } from './resolvers';
import { schema } from './schema';
import { sendEvents, subscriptions } from './subscriptions';

/** The schema knows every family; what none of the resolvers answers belongs to a family still to come. */
const fieldResolver: GraphQLFieldResolver<unknown, Person> = (source, args, me, info) => {
  if (info.path.prev) return defaultFieldResolver(source, args, me, info);
  const resolve = resolvers[info.fieldName];
  if (!resolve) throw new Error(`The local back end has no answer for "${info.fieldName}" yet.`);
  return resolve(args as never, me);
};

async function answer(c: Context) {
  const me = caller(c);
  if (!me) return c.json({ errors: [{ message: 'Only for signed-in users.' }] }, 401);

  const { query, variables, operationName } = await c.req.json<{
    query: string;
    variables?: Record<string, unknown>;
    operationName?: string;
  }>();
  const watch = subscriptions[/^\s*subscription[^{]*\{\s*(\w+)/.exec(query)?.[1] ?? ''];
  if (watch) return sendEvents(c, watch(me), (rootValue) => graphql({ schema, source: query, rootValue }));

  return c.json(
    await graphql({
      schema,
      source: query,
      variableValues: variables,
      operationName,
      contextValue: me,
      fieldResolver,
    }),
  );
}

export const graphqlRoutes = new Hono().post('/graphql', answer).post('/api/v3/graphql', answer);
