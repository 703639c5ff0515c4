import type { Context, Hono } from 'hono';
import type { Endpoint, Method } from '../src/api/endpoints/endpoint';
import { caller } from './caller';
import type { Person } from './world/people';

/** What stands in an address arrives as text. */
type Arrived<Sent, By> = By extends 'GET' | 'DELETE' ? { [Name in keyof Sent]?: string } : Sent;

type Reply<Sent, Answer, Asking> = (sent: Sent, person: Asking, c: Context) => Answer | Promise<Answer>;

/** The service's own servers name every field, and write null into those that hold nothing. */
const written = (c: Context, answer: unknown) =>
  JSON.stringify(answer, c.req.path.startsWith('/api/') ? (_, value: unknown) => value ?? null : undefined);

/** Null leaves nothing to read. */
function toResponse(c: Context, answer: unknown) {
  if (answer === null) return c.body(null, 204);
  c.header('content-type', 'application/json');
  return c.body(written(c, answer));
}

async function read(c: Context): Promise<object> {
  const body: unknown = c.req.method === 'GET' ? {} : await c.req.json().catch(() => ({}));
  return { ...c.req.query(), ...(body as object), ...c.req.param() };
}

/** Answers a request of the endpoint table, in the types that the app reads. */
export function answer<Sent extends object, Answer, By extends Method>(
  routes: Hono,
  { method, path }: Endpoint<Sent, Answer, By>,
  reply: Reply<Arrived<Sent, By>, Answer, Person | undefined>,
) {
  routes.on(method, path, async (c) => {
    const sent = (await read(c)) as Arrived<Sent, By>;
    return toResponse(c, await reply(sent, caller(c), c));
  });
}

/** The same for what belongs to somebody: whoever asks without a valid token is refused. */
export function answerMember<Sent extends object, Answer, By extends Method>(
  routes: Hono,
  { method, path }: Endpoint<Sent, Answer, By>,
  reply: Reply<Arrived<Sent, By>, Answer, Person>,
) {
  routes.on(method, path, async (c) => {
    const person = caller(c);
    if (!person) return c.json({ result: false, message: '로그인이 필요해요.' }, 401);
    const sent = (await read(c)) as Arrived<Sent, By>;
    return toResponse(c, await reply(sent, person, c));
  });
}
