/*
 * Adds and removes a member's likes. Both endpoints turn the sent parameters into a target through
 * `liked` and answer in the same column form.
 */
import { Hono } from 'hono';
import { likes } from '../../src/api/endpoints/likes';
import type { ColumnResponse, ShareParams } from '../../src/api/endpoints/shapes';
import { answerMember } from '../answer';
import { now } from '../world';
import { addLike, removeLike } from '../world/derive';

export const likeRoutes = new Hono();

/**
 * Shared by adding and removing, so the app reads success from `C00` in the same way for both.
 */
const DONE: ColumnResponse = { result: true, response: [{ C00: 0 }] };
const REFUSED: ColumnResponse = { result: false, response: [{ C00: -1 }] };

/**
 * `p4` is the kind, `p1` and `p2` are the ids and `p5` an extra part that defaults to 0. A missing
 * id becomes NaN, fails the integer test and is refused.
 */
function liked({ p1, p2, p4, p5 = 0 }: ShareParams) {
  const [id1, id2, extra] = [Number(p1), Number(p2), Number(p5)];
  const isKnown = ['A', 'B', 'C', 'D'].includes(String(p4)) && [id1, id2, extra].every(Number.isInteger);
  return isKnown ? { kind: String(p4), id1, id2, extra } : undefined;
}

answerMember(likeRoutes, likes.addLike, (sent, person) => {
  const target = liked(sent);
  if (!target) return REFUSED;
  addLike(person.id, target, now());
  return DONE;
});

answerMember(likeRoutes, likes.deleteLike, (sent, person) => {
  const target = liked(sent);
  if (!target) return REFUSED;
  removeLike(person.id, target);
  return DONE;
});
