import { Hono } from 'hono';
import { shopEndpoints } from '../../src/api/shop/endpoints';
import { answer, answerMember } from '../answer';
import { createAccessToken, findPersonByToken } from '../caller';
import { stamp, now } from '../world';
import type { Person } from '../world/people';

export const memberRoutes = new Hono();

const TOKEN_SECONDS = 1800;

const tokenFor = ({ id }: Person) => ({
  accessToken: createAccessToken(id),
  refreshToken: '',
  expireIn: TOKEN_SECONDS,
});

answer(memberRoutes, shopEndpoints.exchangeToken, ({ openAccessToken = '' }, _, c) => {
  const person = findPersonByToken(openAccessToken);
  if (person) return tokenFor(person);
  c.status(401);
  return { expireIn: 0 };
});

answerMember(memberRoutes, shopEndpoints.currentToken, (_, person) => ({
  ...tokenFor(person),
  expireYmdt: stamp(now() + TOKEN_SECONDS * 1000),
}));

answerMember(memberRoutes, shopEndpoints.revokeToken, () => null);

answer(memberRoutes, shopEndpoints.mall, () => ({
  inquiryType: ['상품', '배송', '주문/결제', '취소/교환/반품', '기타'].map((inquiryTypeName, index) => ({
    inquiryTypeNo: index + 1,
    inquiryTypeName,
  })),
}));

answerMember(memberRoutes, shopEndpoints.profile, (_, { id, name, email, phone, nickname }) => ({
  memberNo: 500_000 + id,
  memberName: name,
  memberId: email,
  mobileNo: phone,
  nickname,
  email,
}));
