/*
 * Sends the app's own GraphQL documents to the backend and checks the answers against the sample
 * world. The requests go through the whole app, token check included, and are made as the first
 * person of the world unless a test passes another token. Changes stay in the shared world between
 * calls, and several tests rely on that: a second rename or a second inviter is judged by what the
 * first one left behind.
 */
import { print } from 'graphql';
import { graphqlDocuments as documents } from '../../src/api/graphql/documents';
import { app } from '../app';
import { createAccessToken } from '../caller';
import { world } from '../world';

const [member, friend] = world.people.all();

async function ask(
  key: keyof typeof documents,
  variables: object = {},
  token = createAccessToken(member!.id),
) {
  // Printing turns the parsed document back into the text a client would send. The given variables
  // are spread last, so a test can replace userId or lang.
  const response = await app.request('/api/v3/graphql', {
    method: 'POST',
    headers: { 'x-access-token': token },
    body: JSON.stringify({
      query: print(documents[key]),
      variables: { userId: member!.id, lang: 'ko', ...variables },
    }),
  });
  return (await response.json()) as { data?: Record<string, unknown>; errors?: { message: string }[] };
}

/**
 * One row for each document, with the variables it needs beyond userId and lang.
 */
const answered: [key: keyof typeof documents, variables?: object][] = [
  ['POST_LOGIN_QUERY'],
  ['GET_CODE_CATEGORIES'],
  ['GET_USER_STATUS'],
  ['USER_CHECKING', { lastCheck: 0 }],
  ['GET_META_EVENTS'],
  ['SCHEDULED_EVENTS'],
  ['QUEST_CURRENT'],
  ['SEASON_EVENTS'],
  ['GEN_NICKNAME', { hint: '' }],
  ['NEW_USER_SUGGEST', { productKeys: [715, 716] }],
  ['GET_HOME_VIDEO_VAR'],
  ['GET_HOME_PREVIEW', { size: 3 }],
  ['VIDEO_DETAIL', { bcId: 10_001, movId: 501, args: [] }],
  ['GET_RED_DOT'],
  ['USER_REFRESHING'],
  ['CAN_GOODS_MATCH', { shopId: 1, goodsNo: 2 }],
  ['UPDATE_GOODS_MATCH_STATUS', { id: 1, status: 3 }],
  ['SHOP_PRODUCT_DETAIL', { productNo: world.products.all()[0]!.id }],
];

// GraphQL can give errors beside partial data, so both are checked.
test.each(answered)('%s is answered from the sample world', async (key, variables = {}) => {
  const { data, errors } = await ask(key, variables);
  expect(errors).toBeUndefined();
  expect(data).toBeTruthy();
});

test('a nickname belongs to one person, however it is written', async () => {
  const rename = async (nickname: string) => (await ask('UPDATE_USER_NICKNAME', { nickname })).data;
  // The friend takes the name with a capital, so the refusal of 'peach' below shows that case is
  // ignored.
  world.people.update(friend!.id, { nickname: 'Peach' });

  expect(await rename('peach')).toEqual({ updateUserNickname: 0 });
  expect(await rename('자두')).toEqual({ updateUserNickname: 1 });
  // Taking one's own present name again succeeds: only other people's names count as taken.
  expect(await rename('자두')).toEqual({ updateUserNickname: 1 });
});

test('an inviter is named once, and by somebody else', async () => {
  // An invite code is the person's id filled up with zeros to seven digits: 12 becomes 0000012.
  const invite = async (id: number) =>
    (await ask('SET_INVITER', { inviteCode: String(id).padStart(7, '0') })).data?.setInviter;

  // The order matters: the refused attempt with one's own code must not use up the single chance,
  // and the last call fails only because the one before it succeeded.
  expect(await invite(member!.id)).toMatchObject({ code: -1 });
  expect(await invite(friend!.id)).toMatchObject({ code: 0 });
  expect(await invite(friend!.id)).toMatchObject({ code: -2 });
});

test('a red dot that was seen stays off', async () => {
  await ask('OFF_RED_DOT', { content: 'trend' });
  const { data } = await ask('POST_LOGIN_QUERY');
  expect(JSON.parse(String(data?.fullRedDot))).toMatchObject({ trend: ['0', ''] });
});

test('who is not known is refused', async () => {
  // The id is real but the rest of the token is not, so the answer holds errors and no data.
  expect((await ask('POST_LOGIN_QUERY', {}, `${friend!.id}.forged`)).data).toBeUndefined();
});
