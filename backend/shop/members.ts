/*
 * Hands out shop tokens and shows or changes the member's profile. A visitor trades an open access
 * token for a shop token, and both are tied to a person through the functions of the caller
 * module. The profile is a view of the person record under the shop's field names.
 */
import { Hono } from 'hono';
import { shopEndpoints } from '../../src/api/shop/endpoints';
import { answer, answerMember } from '../answer';
import { createAccessToken, findPersonByToken } from '../caller';
import { stamp, now, world } from '../world';
import type { Person } from '../world/people';
import { inquiryTypes } from '../world/shop/inquiries';

export const memberRoutes = new Hono();

/**
 * In seconds, as expireIn is sent; the expiry time below needs milliseconds and multiplies by
 * 1000.
 */
const TOKEN_SECONDS = 1800;

const tokenFor = ({ id }: Person) => ({
  accessToken: createAccessToken(id),
  refreshToken: '',
  expireIn: TOKEN_SECONDS,
});

answer(memberRoutes, shopEndpoints.exchangeToken, ({ openAccessToken = '' }, _, c) => {
  const person = findPersonByToken(openAccessToken);
  if (person) return tokenFor(person);
  // An unknown token gets a 401 with a body of its own, whose expireIn of 0 says that there is no
  // token to use.
  c.status(401);
  return { expireIn: 0 };
});

answerMember(memberRoutes, shopEndpoints.currentToken, (_, person) => ({
  ...tokenFor(person),
  expireYmdt: stamp(now() + TOKEN_SECONDS * 1000),
}));

answerMember(memberRoutes, shopEndpoints.revokeToken, () => null);

answer(memberRoutes, shopEndpoints.mall, () => ({ inquiryType: inquiryTypes }));

/**
 * The member number is the id moved up by 500,000, so person 7 is member 500007. The contact
 * address is preferred for email, while memberId keeps the account's own.
 */
const profileOf = ({ id, name, email, contactEmail, phone, nickname }: Person) => ({
  memberNo: 500_000 + id,
  memberName: name,
  memberId: email,
  mobileNo: phone,
  nickname,
  email: contactEmail ?? email,
});

answerMember(memberRoutes, shopEndpoints.profile, (_, person) => profileOf(person));

answerMember(memberRoutes, shopEndpoints.updateProfile, ({ email }, person) => {
  // Writes the contact address alone, so memberId stays the same after a change. An empty address
  // changes nothing.
  if (email) world.people.update(person.id, { contactEmail: email });
  return null;
});
