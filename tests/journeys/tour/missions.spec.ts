/*
 * Lists tour rows for onboarding missions, the challenge, daily goods and event pages. Most
 * variants differ by account or by one press. Rows whose params need seeded goods or the backend's
 * address give a function of the hands instead of a plain object.
 */
import { expect } from '../fixture';
import { tour, type Hands } from './guide';
import { press } from './guide/steps';

/**
 * The result is keyed by 1, the same number the SubDailyGoodsEvent row passes as `cateId`; change
 * them together.
 */
const pouchGoods = ({ world }: Hands) => {
  // Takes at most two cosmetics of category 2020. The mapping below keeps their fields and repeats
  // `label` as `brandName` and `name` as `goodsNm`.
  const goods = world.cosmetics.where('categoryId', 2020).slice(0, 2);
  return {
    1: {
      titleText: '어떤 틴트 담을까요?',
      goods: goods.map((each) => ({ ...each, brandName: each.label, goodsNm: each.name })),
    },
  };
};

tour([
  { route: 'MatchOnboarding', as: 'fresh member' },
  {
    route: 'MatchOnboarding',
    name: 'under way',
    as: 'fresh member',
    settings: { STAGE: 'staging' },
    step: async (hands) => {
      await press('화장품매칭 완료')(hands);
      // Looks the same button up again as disabled, so the scroll below starts after the press has
      // taken effect.
      await expect(hands.page.getByRole('button', { name: '화장품매칭 완료', disabled: true })).toBeVisible();
      await hands.page.getByRole('button', { name: '페이스매칭 참여하기' }).scrollIntoViewIfNeeded();
    },
  },
  { route: 'MatchOnboarding', name: 'over' },
  { route: 'OnBoardingEventPage' },
  { route: 'OnBoardingEventPage', name: 'stamped', step: press('출석 도장 찍기') },
  { route: 'EventPageChallenge' },
  { route: 'EventPageChallenge', name: 'too early', step: press('응모하기') },
  { route: 'EventPageChallenge', name: 'history', step: press('내 응모 내역') },
  { route: 'EventPageChallenge', name: 'how to', step: press('참여 방법 보기') },
  {
    route: 'EventPageChallenge',
    name: 'invited',
    params: { inviteCode: '0001002' },
    // Presses nothing: the step just waits for the invitation text that goes with the
    // `inviteCode`.
    step: ({ page }) => page.getByText('친구의 초대').waitFor(),
  },
  { route: 'DailyGoodsEvent', as: 'fresh member' },
  { route: 'DailyGoodsEvent', name: 'not full', as: 'fresh member', step: press('파우치 응모하기') },
  {
    route: 'SubDailyGoodsEvent',
    as: 'fresh member',
    // Needs the hands because the goods are read from this row's world.
    params: (hands) => ({ cateId: 1, pouchGoods: pouchGoods(hands) }),
  },
  { route: 'EventHistory' },
  {
    route: 'EventHistoryDetail',
    params: ({ backend }) => ({
      shopEventItem: {
        id: 401,
        name: '환절기 보습 타임딜',
        thumbnail: { uri: `${backend.url}/content/shop/detail/icon_4020.png` },
        beginDate: '2025-03-01 10:00:00',
        endDate: '2025-03-07 10:00:00',
        link: undefined,
      },
    }),
  },
  { route: 'EventCoupon', params: { template: 1 } },
  { route: 'Showroom', name: 'cards', as: 'fresh member', params: { section: 'missions' } },
  { route: 'Showroom', name: 'completed', params: { section: 'missions' }, step: press('CompletedCard') },
]);
