/*
 * Answers the app's calls about accounts: signing in, access tokens, sign codes, waking an
 * account, agreements and the creator profile. Signing in starts from an identity token, which for
 * two messengers comes out of exchangeToken first. verifyIdToken then finds or creates the person
 * by email and hands out an access token. The calls made with answerMember act on the person who
 * asks, and changes go into world.people.
 */
import { Hono } from 'hono';
import { account } from '../../src/api/endpoints/account';
import { profile } from '../../src/api/endpoints/profile';
import { answer, answerMember } from '../answer';
import { createIdToken, type Identity, readIdToken } from '../auth/tokens';
import { createAccessToken } from '../caller';
import { DAY } from '../time';
import { now, stamp, world } from '../world';
import { savedProfileOf, type Person } from '../world/people';
import { partnerOf } from '../world/relations';

export const accountRoutes = new Hono();

answer(accountRoutes, account.checkVersion, () => ({
  data: {
    version: { C00: '', C01: '', C03: '', C10: '', C11: '', C13: '', checked: false, checkMessage: '' },
    event: null,
  },
  service: { withCommerce: true },
}));

/** Somebody whom only the sign-in service knew so far gets an account here. */
function register({ email, provider }: Identity): Person {
  // Doesn't look for an existing account, so the caller must have searched by email first;
  // otherwise one address would get two people.
  return world.people.add({
    id: world.people.nextId(),
    email,
    nickname: '',
    name: '',
    profileName: '',
    intro: '',
    tag: '',
    phone: '',
    postNo: '',
    address1: '',
    address2: '',
    gender: 'F',
    birthYear: 0,
    signType: provider,
    userType: 'U',
    useYn: 'Y',
    contactsLinked: 'N',
    hasPicture: false,
    registeredAt: now(),
  });
}

// succ has three outcomes: true, false for a refused person, and undefined where the token could
// not be verified. The tokenCheck tests come before the access token is made, so these persons get
// none.
answer(accountRoutes, account.verifyIdToken, ({ idToken }) => {
  const identity = readIdToken(idToken);
  if (!identity) return { succ: undefined, reason: 'verify-id-token-failed' };

  const known = world.people.find(({ email }) => email === identity.email);
  if (known?.tokenCheck === 'refused') return { succ: false, reason: 'refused' };
  if (known?.tokenCheck === 'failed') return { succ: undefined, reason: 'verify-id-token-failed' };

  const person = known ?? register(identity);
  // The token is given whatever useYn says, and the app learns the state from the answer. A
  // sleeping account needs that token to call restartUser. The days are rounded down: one and a
  // half days after registering gives 1. Since created and tutorial depend on the person being
  // unknown before, they are true only for the sign-in that registers.
  return {
    succ: true,
    userId: person.id,
    token: createAccessToken(person.id),
    signType: identity.provider,
    email: person.email,
    nickname: person.nickname || undefined,
    candidateNick: '',
    profileNm: person.profileName,
    intro: person.intro,
    phoneNumber: person.phone,
    useYn: person.useYn,
    authYn: person.contactsLinked,
    postNo: person.postNo,
    address1: person.address1,
    address2: person.address2,
    userType: person.userType,
    personalColor: person.personalColor,
    skinMatch: person.skinType,
    savedProfile: savedProfileOf(person),
    days: Math.floor((now() - person.registeredAt) / DAY),
    regDate: stamp(person.registeredAt),
    created: !known,
    tutorial: !known,
  };
});

/** The sample accounts of the messengers hand out tokens of the same make. */
function exchangeToken({ accessToken }: { accessToken: string }) {
  const identity = readIdToken(accessToken);
  const known = identity && world.signIns.get(identity.email);
  // An email that signIns doesn't know passes; a known one passes only if its provider is already
  // 'custom'. The token made below carries 'custom' too, which verifyIdToken then stores as
  // signType for a new person.
  if (!identity || (known && known.provider !== 'custom')) return { result: false };
  return { result: true, firebaseToken: createIdToken({ ...identity, provider: 'custom' }) };
}

answer(accountRoutes, account.kakaoAuth, exchangeToken);
answer(accountRoutes, account.zaloAuth, exchangeToken);

// Both are about who asks, whatever user id they name.
answerMember(accountRoutes, account.acquireToken, (_, me) => ({
  result: true,
  response: [{ C00: createAccessToken(me.id) }],
}));
answerMember(accountRoutes, account.checkStatus, (_, me) => ({
  result: true,
  response: [{ C00: me.useYn }],
}));

// Nobody found is still result true, with an empty list. Persons who have left are not named.
answerMember(accountRoutes, account.findUser, ({ email }) => ({
  result: true,
  response: world.people
    .where('email', email)
    .filter(({ hasLeft }) => !hasLeft)
    .map(({ id, nickname }) => ({ C00: id, C01: nickname })),
}));

// Only the fact that there is a code is stored, not the code itself. An empty one changes nothing
// and gives result false.
answerMember(accountRoutes, account.saveSignCode, ({ code }, me) => {
  if (code) world.people.update(me.id, { hasSignCode: true });
  return { result: !!code };
});

// hasSignCode is read before the update clears it, so the answer tells whether there was one to
// revoke. A second call gives false.
answerMember(accountRoutes, account.revokeSignCode, (_, { id, hasSignCode = false }) => {
  world.people.update(id, { hasSignCode: false });
  return { result: hasSignCode };
});

/** A sleeping account wakes up; a blocked one doesn't by itself. */
answerMember(accountRoutes, account.restartUser, (_, person) => {
  if (person.useYn !== 'N') return { result: false };
  world.people.update(person.id, { useYn: 'Y' });
  return {};
});

// Replaces the whole list. The flags have no names here: loadAgree reads them by position, so both
// sides depend on the same order.
answerMember(accountRoutes, profile.saveAgree, ({ flags }, person) => {
  world.people.update(person.id, { agreements: flags });
  return null;
});

const yesNo = (flag: boolean | undefined): 'Y' | 'N' => (flag ? 'Y' : 'N');

answerMember(accountRoutes, profile.loadAgree, (_, { agreements = [] }) => {
  // Flags missing at the end count as 'N': [true, false] gives Y, N, N, N, N. Only exists tells
  // somebody who refused everything from somebody who has saved no flags.
  const [service, marketing, follow, event, contents] = agreements;
  return {
    exists: agreements.length > 0,
    response: {
      agreeYn: yesNo(service),
      adAgreeYn: yesNo(marketing),
      followYn: yesNo(follow),
      eventYn: yesNo(event),
      contentsYn: yesNo(contents),
    },
  };
});

answerMember(accountRoutes, profile.loadBCProfile, (_, me) => {
  const creator = partnerOf(me.id);
  return { result: true, response: creator ? [creator] : [] };
});
