import { world } from '../../world';
import { FIRST_TREND } from '../../world/trends';
import { trendResolvers as trends } from './trends';

const me = world.people.all()[0]!;
const apply = (trendId: number) => trends.applyTrendTrial({ req: { trendId } }, me).code;

test('an application is filed once, and shows in the trend and among the applications', () => {
  const id = apply(FIRST_TREND);
  expect(apply(FIRST_TREND)).toBe(-1);
  expect(trends.detailTrend({ trendId: FIRST_TREND }, me)?.applyMe).toBe(true);
  expect(trends.listTrendTrials({}, me)[0]).toMatchObject({ id, trendId: FIRST_TREND, status: 'reg' });
});

test('a finished or blocked campaign takes no application', () => {
  expect(apply(world.trends.find(({ endsAt }) => endsAt < Date.now())!.id)).toBe(-3);
  expect(apply(world.trends.find(({ blockedReason }) => Boolean(blockedReason))!.id)).toBe(-1);
});

test('a like counts once, in the list too', () => {
  const listed = () => trends.listTrends({ page: 1, size: 15 }, me)[0]!;
  const { likes } = listed();
  for (const liked of [true, true]) trends.likeTrend({ trendId: FIRST_TREND, liked }, me);
  expect(listed()).toMatchObject({ likes: likes + 1, likeMe: true });
});
