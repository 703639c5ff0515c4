import { Hono } from 'hono';
import { codes, type CodeLists } from '../../src/api/endpoints/codes';
import { answer } from '../answer';
import { world } from '../world';

export const codeRoutes = new Hono();

/** What the sign-up and the skin matching ask for before anybody is signed in. */
const openToAll = [10113, 10134];

const lists = (ids: readonly number[]): CodeLists => ({
  data: ids.map((id) => [id, [...world.codes.where('group', id)]]),
});

answer(codeRoutes, codes.loadCommonCodeList, ({ ids }) => lists(ids));
answer(codeRoutes, codes.loadSignUpCodeList, ({ ids }) => lists(ids.filter((id) => openToAll.includes(id))));
