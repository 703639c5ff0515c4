import { Hono } from 'hono';
import { codes, type CodeLists, type SentCodeRow } from '../../src/api/endpoints/codes';
import type { Id } from '../../src/api/endpoints/shapes';
import { answer, answerMember } from '../answer';
import { pointsOf } from '../shop/holdings';
import { world } from '../world';

export const codeRoutes = new Hono();

/** What the sign-up and the skin matching ask for before anybody is signed in. */
const openToAll = [10113, 10134];

const lists = (ids: readonly Id[]): CodeLists<SentCodeRow> => ({
  data: ids.map((id) => [id, [...world.codes.where('group', Number(id))]]),
});

answer(codeRoutes, codes.loadCommonCodeList, ({ ids }) => lists(ids.map(String)));

for (const endpoint of [codes.loadSignUpCodeList, codes.loadPublicCodeList]) {
  answer(codeRoutes, endpoint, ({ ids }) => lists(ids.filter((id) => openToAll.includes(id))));
}

/** Points, and notifications that are not read. */
answerMember(codeRoutes, codes.getMainData, (_, me) => {
  const unread = world.notifications.where('userId', me.id).filter(({ isRead }) => !isRead);
  return { result: true, response: [{ C00: pointsOf(me.id), C01: unread.length }] };
});
