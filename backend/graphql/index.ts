/*
 * Serves GraphQL over HTTP at two paths with one handler. A request is first tied to a signed-in
 * person, who becomes the context that root resolvers receive as their second argument. Queries
 * and mutations are then run once and answered as JSON, while a subscription is handed to
 * sendEvents, which gets a function that runs the query anew on each root value it is given.
 */
import { defaultFieldResolver, type GraphQLFieldResolver, graphql } from 'graphql';
import { type Context, Hono } from 'hono';
import { caller } from '../caller';
import type { Person } from '../world/people';
import { resolvers } from './resolvers';
import type { Resolvers } from './resolverTypes';
import { servedSchema as schema } from './schema';
import { sendEvents, subscriptions } from './subscriptions';

/** Only root fields have resolvers: all below them is read from what they give. */
const fieldResolver: GraphQLFieldResolver<unknown, Person> = (source, args, me, info) =>
  info.path.prev
    ? defaultFieldResolver(source, args, me, info)
    : resolvers[info.fieldName as keyof Resolvers]?.(args as never, me);

async function answer(c: Context) {
  const me = caller(c);
  // Refused before the body is read, in the shape of a GraphQL error so that clients can read it
  // like the others.
  if (!me) return c.json({ errors: [{ message: 'Only for signed-in users.' }] }, 401);

  const { query, variables, operationName } = await c.req.json<{
    query: string;
    variables?: Record<string, unknown>;
    operationName?: string;
  }>();
  // Finds the first field of a subscription: 'subscription S { news }' gives news. Queries and
  // mutations do not match and go on to the plain answer below.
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
