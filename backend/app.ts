/*
 * Puts the back end together as one Hono app. A request passes CORS, the context storage, the
 * journal, the rules and `answerOnce`, in the order of registration, and then reaches the routes
 * of the families. What none of them answers ends in `notFound`, and what they throw ends in
 * `onError`.
 */
import { Hono } from 'hono';
import { contextStorage } from 'hono/context-storage';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import { authRoutes } from './auth';
import { controlRoutes } from './control';
import { journal } from './control/journal';
import { rules } from './control/rules';
import { gatewayRoutes } from './gateway';
import { graphqlRoutes } from './graphql';
import { pictureRoutes } from './pictures';
import { answerOnce } from './presses';
import { restRoutes } from './rest';
import { serviceRoutes } from './services';
import { shopRoutes } from './shop';
import { storageRoutes } from './storage';
import { UNKNOWN_PATH } from './unknownPath';
import { webRoutes } from './web';

const ownMachine = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

export const app = new Hono();

app.use(
  cors({
    origin: (origin) => (ownMachine.test(origin) ? origin : null),
    credentials: true,
    maxAge: 600,
    exposeHeaders: ['Content-Range', 'Content-Length', 'Date', 'ETag', 'Location'],
  }),
);

app.route('/__control', controlRoutes);
app.use(contextStorage());
// Has to come before the rules, which find a GraphQL request's fields in the entry that this sets.
app.use(journal.record);
app.use(rules.apply);
app.use(answerOnce);

for (const family of [
  authRoutes,
  gatewayRoutes,
  graphqlRoutes,
  webRoutes,
  restRoutes,
  serviceRoutes,
  shopRoutes,
  storageRoutes,
  pictureRoutes,
]) {
  app.route('/', family);
}

// The header marks a path without a route; a handler's own 404 comes without it.
app.notFound((c) => c.json({ message: 'Not found.' }, 404, { [UNKNOWN_PATH]: 'true' }));

app.onError((error, c) => {
  if (error instanceof HTTPException) return error.getResponse();
  console.error(`${c.req.method} ${c.req.path}`, error);
  return c.json({ message: error.message }, 500);
});
