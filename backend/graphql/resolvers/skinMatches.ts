/*
 * Keeps each person's matching tests and turns a skin type number into the texts, goods and videos
 * of its result. Only the test itself is stored: contentOf builds the result anew from skinType
 * when a test is saved and whenever it is opened, so a later change to the tables shows in old
 * tests too. Saving a test leaves the person's own skin type alone, which saveSkinType sets
 * separately. Reading and removing single tests both compare the owner with the caller first.
 */
import { unlessEmpty } from '../../paging';
import { now, stamp, world } from '../../world';
import { videoRow } from '../../world/channels';
import { skinTypes } from '../../world/codes/traits';
import { bestFor, neededEfficacies } from '../../world/goodsMatches';
import { efficaciesOf } from '../../world/ingredients';
import { newestOf } from '../../world/matchings';
import type { Person } from '../../world/people';
import { skinPortraits } from '../../world/skinTexts';
import { videosFor } from '../../world/suggestions';
import type { Resolvers } from '../resolverTypes';

type Page = { offset: number; limit: number };

const VERSION = 'v2';
/**
 * Keeps the row index skinType >> 3 between 0 and 7: 42 gives 5 and 63 gives 7, while 64 would
 * give 8.
 */
const isSkinType = (value: number) => value >= 0 && value < 64;

/**
 * newestOf runs before the slice, so the offset counts in its order: offset 20 with limit 10 takes
 * positions 20 to 29.
 */
const pageOf = <Test extends { id: number; at: number }>(
  tests: readonly Test[],
  { offset, limit }: Page,
  version: string,
) =>
  newestOf(tests)
    .slice(offset, offset + limit)
    .map((test) => ({ ...test, version, createdAt: stamp(test.at) }));

function suggestionsFor(skinType: number, me: Person) {
  // With a single reason, others is empty and reason4030 falls back to first.
  const [first, ...others] = neededEfficacies(skinType).map(({ reason }) => reason);
  const goodsOf = (categoryId: number) =>
    bestFor(skinType, world.cosmetics.where('categoryId', categoryId))
      .slice(0, 4)
      .map(({ cosmetic }) => ({
        shopId: cosmetic.shopId,
        goodsNo: cosmetic.goodsNo,
        goodsNm: cosmetic.name,
        brandNm: world.brands.get(cosmetic.brandId)?.name,
        effect: efficaciesOf(cosmetic).map(({ efficacy }) => efficacy),
      }));
  // Keys that look like integers are serialised in ascending order, so the JSON has 4010, 4020,
  // 4030, 4100 however the array is arranged.
  return {
    goods: Object.fromEntries([4010, 4100, 4030, 4020].map((id) => [id, goodsOf(id)])),
    reason4010: `${first}의 첫 단계를 편안하게 열어 줘요.`,
    reason4030: `${others.at(-1) ?? first}에 필요한 성분을 담았어요.`,
    reason4020: '채운 수분이 달아나지 않게 지켜 줘요.',
    videos: videosFor('skin', skinType >> 3).map((video) => videoRow(video, me)),
  };
}

function contentOf(skinType: number, me: Person) {
  const [name] = skinTypes[skinType >> 3]!;
  const [call, mean, desc] = skinPortraits[skinType >> 3]!;
  // Several needs can name the same efficacy; the Set keeps one of each, in the order they first
  // appear.
  const needed = new Set(neededEfficacies(skinType).flatMap(({ efficacies }) => efficacies));
  return {
    version: VERSION,
    skinType,
    typeName: name,
    typeMeans: { name, call, mean },
    desc,
    efficacy: JSON.stringify([...needed].map((id) => `${id}_round`)),
    suggest: JSON.stringify(suggestionsFor(skinType, me)),
  };
}

export const skinMatchResolvers = {
  listSkinMatchHistory: (page, me) =>
    unlessEmpty(pageOf(world.skinMatches.where('userId', me.id), page, VERSION)),

  detailSkinMatchHistory({ id }, me) {
    const test = world.skinMatches.get(id);
    // An unknown id and another person's test both give null, so the caller can't tell them apart.
    return test?.userId === me.id
      ? { history: { ...test, createdAt: stamp(test.at) }, result: contentOf(test.skinType, me) }
      : null;
  },

  saveSkinMatch({ req }, me) {
    if (!isSkinType(req.skinType)) return null;
    // The request is spread first, so that id, userId and at set here win over fields of the same
    // name in it.
    const { id, skinType } = world.skinMatches.add({
      ...req,
      id: world.skinMatches.nextId(),
      userId: me.id,
      at: now(),
    });
    return { id, version: VERSION, skinType, content: contentOf(skinType, me) };
  },

  saveSkinType({ skinType }, me) {
    if (!isSkinType(skinType)) return null;
    world.people.update(me.id, { skinType });
    return 1;
  },

  saveSkinMatchAlarm({ nextDate }, me) {
    world.skinAlarms.add({ id: me.id, nextDate });
    return null;
  },

  removeMatching({ matching, ids }, me) {
    const tests = { skin: world.skinMatches, face: world.faceMatches, personal_color: world.colorTests }[
      matching
    ];
    // An unknown kind of matching leaves tests undefined and removes nothing. Ids that are missing
    // or belong to others are skipped without an error.
    for (const id of ids) if (tests?.get(id)?.userId === me.id) tests.remove(id);
    return 0;
  },

  updateUserCollectionKey({ collectionKey, collectionValue }, me) {
    const birthYear = Number(collectionValue);
    if (collectionKey !== 'birth' || !Number.isInteger(birthYear)) return -1;
    world.people.update(me.id, { birthYear });
    return null;
  },
} satisfies Partial<Resolvers>;
