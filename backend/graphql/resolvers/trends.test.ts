/*
 * Exercises the trend resolvers against the shared in-memory world, as its first person. Nothing
 * is reset between the tests, so what one files or likes is still there for the next.
 */
import { world } from '../../world';
import { FIRST_TREND } from '../../world/trends';
import { trendResolvers as trends } from './trends';

const me = world.people.all()[0]!;
const userId = String(me.id);
const form = {
  deliveryName: '한소율',
  deliveryPhone: '010-0000-1001',
  deliveryAddress: '서울 새봄구 햇살로 12',
  comment: '꼭 써 보고 싶어요',
  poll: [2, null],
};
/**
 * The code is the new application's id on success and a negative number on refusal.
 */
const apply = (trendId: number) => trends.applyTrendTrial({ userId, req: { ...form, trendId } }, me).code;

test('an application is filed once with all that was sent, and shows in the trend and among the applications', () => {
  const id = apply(FIRST_TREND);
  expect(apply(FIRST_TREND)).toBe(-1);
  expect(trends.detailTrend({ userId, trendId: FIRST_TREND }, me)?.applyMe).toBe(true);
  expect(trends.listTrendTrials({ userId }, me)[0]).toMatchObject({
    id,
    trendId: FIRST_TREND,
    status: 'reg',
  });
  expect(world.trendTrials.get(id)?.request).toMatchObject(form);
});

test('a finished or blocked campaign takes no application', () => {
  // The end date is checked before the block, so the blocked campaign found below must still be
  // running to give -1 and not -3.
  expect(apply(world.trends.find(({ endsAt }) => endsAt < Date.now())!.id)).toBe(-3);
  expect(apply(world.trends.find(({ blockedReason }) => Boolean(blockedReason))!.id)).toBe(-1);
});

test('a like counts once, in the list too', () => {
  const listed = () => trends.listTrends({ userId, page: 1, size: 15 }, me)[0]!;
  const likes = listed().likes ?? 0;
  // Liking twice in a row must raise the count by one only.
  for (const liked of [true, true]) trends.likeTrend({ userId, trendId: FIRST_TREND, liked }, me);
  expect(listed()).toMatchObject({ likes: likes + 1, likeMe: true });
});
