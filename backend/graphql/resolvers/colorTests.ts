/*
 * Keeps the results of personal colour tests and turns a colour into the guide the app shows. A
 * new result is stored first and then reported; later requests read it back through testsOf,
 * newest first. The report joins the editors' texts with cosmetics ranked for the colour, the
 * videos that show them and the creators of those videos. Setting a person's own colour is a
 * separate step that stores no test.
 */
import { personalColorMeta } from '../../../src/entities/personalColor/scoring';
import { now, stamp, world } from '../../world';
import { videoRow } from '../../world/channels';
import { colorNameOf, personalColors } from '../../world/codes/traits';
import { guideOf } from '../../world/colorGuides';
import type { ColorTest } from '../../world/colorTests';
import { newestFirst } from '../../world/derive';
import type { Person } from '../../world/people';
import { ranking, type Ranked } from '../../world/rankings';
import { creatorPicture } from '../../world/relations';
import type { Resolvers } from '../resolverTypes';

/** Tests of people who are not in the sample world. */
const EARLIER_TESTS = 128_400;

const testsOf = (me: Person) => newestFirst(world.colorTests.where('userId', me.id));

/**
 * Gives undefined when the ranking has no cosmetic for the group; describe filters such gaps out
 * of its goods.
 */
const tipGoods = (type: 'eye' | 'lip', best: Ranked | undefined) =>
  best && {
    type,
    shopId: best.cosmetic.shopId,
    goodsNo: best.cosmetic.goodsNo,
    chasu: best.chasu,
    brandId: best.cosmetic.brandId,
    brandNm: world.brands.get(best.cosmetic.brandId)?.name,
    goodsNm: best.cosmetic.name,
  };

/** The editors' guide to a colour, with the cosmetics that suit it best and those who show them. */
function describe({ colorCode, colorIndex }: ColorTest, me: Person) {
  // The guide must exist, or this line throws. The resolver that adds tests checks the code first,
  // so that stored tests can be described later.
  const { character, fashion, reds, pinks, makeupTip, fashionTip, hairTip, others } = guideOf(colorCode)!;
  const suiting = ranking('P', colorCode);
  // Ranking categories join the colour code and a group number, 1 for eyes and 2 for lips. The
  // first match wins, so the ranking's order decides which is best.
  const bestOf = (group: number) => suiting.find(({ cateId }) => cateId === `${colorCode}${group}`);
  // A video counts only if the first cosmetic it names is in the ranking; the five most viewed
  // remain.
  const videos = world.videos
    .filter(({ cosmeticIds }) => suiting.some(({ cosmetic }) => cosmetic.id === cosmeticIds[0]))
    .sort((a, b) => b.views - a.views)
    .slice(0, 5);
  // A Set keeps the order of first appearance, so creators follow their most viewed video and
  // appear once. Ids without a creator drop out.
  const creators = [...new Set(videos.map(({ memId }) => memId))].flatMap(
    (id) => world.creators.get(id) ?? [],
  );

  // colorContent and colorItem are JSON text inside the answer, so the reader has to parse them
  // once more.
  return {
    colorCode,
    colorIndex,
    name: `${character} [${colorNameOf(colorCode)}]`,
    colors: [...fashion, ...reds, ...pinks].join(','),
    colorDesc: character,
    colorRecommendation: makeupTip,
    colorContent: JSON.stringify(
      creators.map(({ id, name, intro }) => ({
        memId: id,
        memNm: name,
        memImg: creatorPicture(id),
        tag: intro,
      })),
    ),
    colorItem: JSON.stringify({
      makeupTip,
      fashionTip,
      hairTip,
      others: others.map((code) => [code, guideOf(code)?.character, colorNameOf(code)]),
      videos: videos.map((video) => {
        const { memId, movId, movUrl, movNm, memNm } = videoRow(video, me);
        return { memId, movId, movUrl, movNm, memNm, youCnt: video.views, goods: video.cosmeticIds };
      }),
      goods: [tipGoods('eye', bestOf(1)), tipGoods('lip', bestOf(2))].filter(Boolean),
    }),
  };
}

/**
 * The test at hand is already stored when this runs, so it counts itself: with three tests in the
 * world allCount is 128403.
 */
const report = (test: ColorTest, me: Person) => ({
  colorCode: test.colorCode,
  personalColorCode: describe(test, me),
  matchResult: test.result,
  allCount: EARLIER_TESTS + world.colorTests.size,
});

export const colorTestResolvers = {
  personalColorMeta: () => personalColorMeta,

  personalColor({ colorCode, colorIndex, matchResult }, me) {
    // An unknown colour is refused before anything is stored.
    if (!guideOf(colorCode)) return null;
    const id = world.colorTests.nextId();
    return report(
      world.colorTests.add({ id, userId: me.id, colorCode, colorIndex, result: matchResult, at: now() }),
      me,
    );
  },

  /** Without an id the latest. */
  getPersonalColor({ id }, me) {
    // As the list is sorted newest first, the first entry is the latest; an id of 0 also counts as
    // none. Searching only the caller's tests keeps those of other people out of reach.
    const test = testsOf(me).find((each) => !id || each.id === id);
    return test && report(test, me);
  },

  // The version is not stored with a test: the one asked for is handed back on each row.
  listPersonalColorHistory: ({ version, offset, limit }, me) =>
    testsOf(me)
      .slice(offset, offset + limit)
      .map((test) => ({ ...test, version, createdAt: stamp(test.at) })),

  updateUserPersonalColor({ colorCate }, me) {
    // Ids of colours are text, so the given value is converted before comparing; an unknown one
    // changes nothing and gives null.
    const color = personalColors.find(({ id }) => id === String(colorCate));
    if (!color) return null;
    world.people.update(me.id, { personalColor: color.id });
    return 1;
  },
} satisfies Partial<Resolvers>;
