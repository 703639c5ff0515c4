/*
 * Connects the addresses of the sign-in protocol with `operations` and `renew`, and adds the
 * routes of the providers and of the reset mail. Both protocol calls run through `answer`, which
 * turns a `Refusal` into the protocol's error body.
 */
import { Hono, type Context } from 'hono';
import { operations, renew } from './accounts';
import { providerRoutes } from './providers';
import { Refusal, refuse } from './refusal';
import { resetRoutes } from './resetMail';
import { readRefreshToken } from './tokens';

/** Speaks the protocol of the sign-in service, with its error codes. */
export const authRoutes = new Hono().route('/', providerRoutes).route('/', resetRoutes);

/**
 * Takes the work as a function so that reading the body and looking up the operation happen inside
 * the `try` too. Other errors go on to the app's `onError`.
 */
async function answer(c: Context, work: () => object | Promise<object>) {
  try {
    return c.json(await work());
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    const { message } = error;
    const errors = [{ message, domain: 'global', reason: 'invalid' }];
    return c.json({ error: { code: 400, message, errors } }, 400);
  }
}

authRoutes.post('/identitytoolkit.googleapis.com/v1/:operation', (c) =>
  answer(c, async () => {
    // The parameter is the whole last part of the path, such as `accounts:signUp`, which is the
    // key in the table.
    const operation = operations[c.req.param('operation')] ?? refuse('OPERATION_NOT_ALLOWED');
    return operation(await c.req.json());
  }),
);

authRoutes.post('/securetoken.googleapis.com/v1/token', (c) =>
  answer(c, async () => {
    const sent = new URLSearchParams(await c.req.text());
    return renew(readRefreshToken(sent.get('refresh_token') ?? ''));
  }),
);
