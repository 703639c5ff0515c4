import type { Context } from 'hono';
import { createHmac, timingSafeEqual } from 'node:crypto';
import { world } from './world';
import type { Person } from './world/people';

// A stand-in key: these tokens open sample accounts on this machine, and nothing else.
const KEY = process.env.BACKEND_TOKEN_KEY ?? 'sample-world';

const sign = (userId: string) =>
  createHmac('sha256', KEY).update(`${userId} ${world.tokensEnded}`).digest('base64url');

/** An access token that still holds after a restart of the back end. */
export const createAccessToken = (userId: number) => `${userId}.${sign(String(userId))}`;

function ownerOf(token: string): Person | undefined {
  const [userId = '', signature = ''] = token.split('.');
  const given = Buffer.from(signature);
  const expected = Buffer.from(sign(userId));
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  return world.people.get(Number(userId));
}

const unlessLeft = (person?: Person) => (person?.hasLeft ? undefined : person);

export const findPersonByToken = (token: string) => unlessLeft(ownerOf(token));

/** The same as `caller`, for whoever has closed their account as well. */
export function callerOrLeft(c: Context): Person | undefined {
  const bearer = c.req.header('authorization')?.replace(/^Bearer /, '');
  return ownerOf(c.req.header('x-access-token') || bearer || c.req.header('accessToken') || '');
}

/** Who asks: known by the access token alone, because anyone can write a user id. The shop has its own header. */
export const caller = (c: Context) => unlessLeft(callerOrLeft(c));
