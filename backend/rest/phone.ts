/*
 * Lets a member change the phone number after proving it with a code. The calls build on each
 * other: a request stores the code, verifying marks it, and `updatePhone` accepts the number only
 * with that mark.
 */
import { Hono } from 'hono';
import { randomInt } from 'node:crypto';
import { profile } from '../../src/api/endpoints/profile';
import { answerMember } from '../answer';
import { now, world } from '../world';

export const phoneRoutes = new Hono();

/**
 * Three minutes, in milliseconds.
 */
const CODE_LASTS = 180_000;

/**
 * Numbers are compared by digits alone, so 010-1234-5678 equals 01012345678.
 */
const digitsOf = (phone = '') => phone.replace(/\D/g, '');

export const isTaken = (phone: string, userId: number) =>
  world.people.all().some((other) => other.id !== userId && digitsOf(other.phone) === digitsOf(phone));

/**
 * The proof holds only for the number the code was sent for. `isTaken` is asked again because
 * somebody else may have taken the number meanwhile.
 */
export function hasProved(phone: string, userId: number) {
  const sent = world.phoneCodes.get(userId);
  return !!sent?.isVerified && sent.digits === digitsOf(phone) && !isTaken(phone, userId);
}

answerMember(phoneRoutes, profile.requestPhoneCode, ({ phone }, { id }) => {
  // Accepts 01 followed by eight or nine digits.
  if (!/^01\d{8,9}$/.test(digitsOf(phone)) || isTaken(phone, id)) return { succ: false };
  // The upper bound is exclusive, so codes run from 1000 to 9999 and have four digits.
  const code = String(randomInt(1000, 10_000));
  world.phoneCodes.add({ id, digits: digitsOf(phone), code, endsAt: now() + CODE_LASTS, isVerified: false });
  return { succ: true, undeliveredText: `[쿼벨] 인증번호는 ${code}입니다.` };
});

answerMember(phoneRoutes, profile.verifyPhoneCode, ({ code, phone }, { id }) => {
  const sent = world.phoneCodes.get(id);
  const succ = sent?.code === code && sent.digits === digitsOf(phone) && now() < sent.endsAt;
  if (succ) world.phoneCodes.update(id, { isVerified: true });
  return { succ };
});

answerMember(phoneRoutes, profile.updatePhone, ({ phoneNumber }, { id }) => {
  const isOwn = hasProved(phoneNumber, id);
  // The refusal is carried by `C00`, while `result` stays true.
  if (!isOwn) return { result: true, response: [{ C00: -1 }] };
  world.people.update(id, { phone: phoneNumber, contactsLinked: 'Y' });
  return {};
});
