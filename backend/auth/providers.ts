/*
 * Offers accounts from the world's people for a provider and issues a token for the one picked.
 * The token carries the provider's name, which `accounts:signInWithIdp` compares with the
 * `providerId` it is sent.
 */
import { Hono } from 'hono';
import { world } from '../world';
import { createIdToken } from './tokens';

const OFFERED = 3;

/** Plays the services that people also have accounts at: the app's sign-in windows ask here. */
export const providerRoutes = new Hono()
  .get('/providers/:provider/accounts', (c) =>
    c.json(
      world.people
        .filter(({ signType, useYn }) => signType === c.req.param('provider') && useYn === 'Y')
        .slice(0, OFFERED)
        .map(({ email, name }) => ({ email, name })),
    ),
  )
  .post('/providers/:provider/tokens', async (c) => {
    const { email } = await c.req.json();
    // An email that belongs to nobody still gets its token; `birthyear` is then undefined and JSON
    // leaves it out.
    const person = world.people.find((each) => each.email === email);
    return c.json({
      token: createIdToken({ email, provider: c.req.param('provider') }),
      birthyear: person?.birthYear ? String(person.birthYear) : undefined,
    });
  });
