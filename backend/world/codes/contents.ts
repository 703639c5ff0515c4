/*
 * Fills the code lists behind the app's categories, search keywords, creator tags and similar
 * choices. Larger tables stand above as data and are turned into rows in `contentCodes`; short
 * lists are written in place, with ids counted from 1 where they come from a plain list of names.
 * Category ids come from `subId`, except in list 10148, which repeats six ids and names by hand
 * and so has to change together with the category table.
 */
import { efficacyDict } from '../../../src/entities/cosmetic/efficacy';
import { subId, topCategories } from '../categories';
import { sampleEvents } from '../events/drafts';
import { hashtagsOf } from '../reviewTexts';
import { shadesOf } from '../shades';
import type { CodeRow } from './rows';
import { codeList, json, named, type RowInput } from './rows';

/**
 * `cdNote` tells the levels apart, '0' for a top category and '1' for a subcategory, and `cdEtc1`
 * means something different on each. On the top level it is '1' if there are fewer than five
 * subcategories, which holds for sun care alone, with four. On the lower level 'Z' marks
 * categories that have shades.
 */
const categoryRows = topCategories.flatMap((top): RowInput[] => [
  { cdId: top.id, cdNm: top.name, cdNote: '0', cdEtc1: top.subs.length < 5 ? '1' : '' },
  ...top.subs.map(([cdNm], index): RowInput => {
    // The same id as in the seeded categories, so shades and hashtags are looked up for the right
    // one; the pads are 4100 here too.
    const id = subId(top, index);
    return {
      cdId: id,
      cdNm,
      cdNote: '1',
      cdEtc1: shadesOf(id).length > 0 ? 'Z' : '',
      cdEtc2: top.id === 4000 || top.id === 8000 ? 'reviewSelect' : '',
      cdItem: json(hashtagsOf(id)),
    };
  }),
]);

/** Words that the search box completes: with a route they open a service, without one they come first. */
const keywords: [name: string, route: string, parameters: object | '', synonyms: string[]][] = [
  ['스킨매칭', 'SkinMatchingIntroduction', '', ['피부', '피부타입', '피부분석', '매칭']],
  ['퍼스널컬러 테스트', 'PersonalColor', '', ['퍼스널컬러', '웜톤', '쿨톤', '톤']],
  ['랭킹', 'Rank', { cateId: 'C' }, ['순위', '랭킹', '인기']],
  ['신상 랭킹', 'Rank', { cateId: 'E' }, ['신상', '신제품', '새로']],
  ['틴트', '', '', ['립', '입술', '틴트']],
  ['수분크림', '', '', ['크림', '보습', '수분']],
  ['선크림', '', '', ['자외선', '선케어', '썬크림']],
  ['쿠션', '', '', ['베이스', '쿠션', '파데']],
];

/**
 * A tag's id is its group times 100 plus its place: the first tag of group 4 is 400 and the last
 * 404. Creators refer to tags by these ids, so add new ones at the end of a group; an insertion
 * would give existing ids other names. A group has room for 100 tags before it reaches the ids of
 * the next.
 */
const creatorTags: [group: number, tags: string[]][] = [
  [1, ['20대', '30대', '40대', '50대 이상']],
  [2, ['건성', '지성', '복합성', '민감성']],
  [3, ['웜톤', '쿨톤']],
  [4, ['데일리', '스킨케어', '겟레디윗미', '제품리뷰', '하울']],
  [5, ['차분한', '유쾌한', '꼼꼼한', '솔직한']],
];

/** Lists that fill screens, other than banners. */
export const contentCodes = (): CodeRow[] => [
  ...codeList(10024, categoryRows),
  ...codeList(
    10064,
    keywords.map(([cdNm, cdNote, parameters, synonyms], index) => ({
      cdId: index + 1,
      cdNm,
      cdNote,
      cdEtc1: parameters && json(parameters),
      cdEtc2: json(synonyms),
    })),
  ),
  ...codeList(
    10034,
    creatorTags.flatMap(([group, tags]) =>
      tags.map((cdNm, index) => ({ cdId: group * 100 + index, cdNm, ord: group * 100 + index })),
    ),
  ),
  ...codeList(
    10106,
    ['데일리메이크업', '오늘의화장', '피부고민', '공병템', '신상후기', '꿀팁', '톤추천', '질문있어요'].map(
      (cdNm, index) => ({ cdId: index + 1, cdNm, cdNote: String(index + 1) }),
    ),
  ),
  ...codeList(10128, named(['저자극 테스트', '논코메도제닉 테스트', '피부과 테스트', '안자극 대체 테스트'])),
  ...codeList(10129, named(Object.values(efficacyDict).map(({ efficacyName }) => efficacyName))),
  ...codeList(
    10133,
    named(['알레르기 유발 가능', '20가지 주의 성분', '향료', '임산부 주의', '에탄올', '색소']),
  ),
  ...codeList(10142, [
    {
      cdId: 1,
      cdNm: '리뷰 모음',
      cdEtc2: '요즘 [[color=#F917F9]]많이 읽는[[/color]]',
      cdEtc3: '리뷰',
    },
  ]),
  ...codeList(10143, [{ cdId: 1, cdNm: 'OPEN' }]),
  ...codeList(
    10144,
    ['리뷰 작성', '출석체크', '미션 완료', '친구 초대', '이벤트 참여', '상품 교환', '유효기간 만료'].map(
      (cdEtc1, index) => ({ cdId: index + 1, cdNm: cdEtc1, cdEtc1 }),
    ),
  ),
  ...codeList(10148, [
    { cdId: 4010, cdNm: '스킨/토너' },
    { cdId: 4030, cdNm: '에센스/앰플/세럼' },
    { cdId: 4020, cdNm: '로션/크림' },
    { cdId: 4100, cdNm: '패드' },
    { cdId: 8010, cdNm: '선스틱' },
    { cdId: 8020, cdNm: '선크림/선에센스' },
  ]),
  ...codeList(10100, [
    { cdId: 1, cdNm: '랭킹', cdNote: 'rank', cdEtc1: json({ link: 'rank' }) },
    {
      cdId: 2,
      cdNm: '이벤트',
      cdNote: 'event',
      cdEtc1: json({ link: 'eventdetail', idx: sampleEvents.pouch }),
    },
  ]),
  ...codeList(10155, [
    {
      cdId: 1,
      ord: 9,
      cdItem: json({
        title: '선케어 기획전',
        pushLink: { link: 'shopEvent', eventNo: 3 },
        redDot: { isServer: false, key: 'sunCare@1' },
      }),
    },
  ]),
  ...codeList(10156, [{ cdId: 'store', cdNm: '스토어', cdEtc1: '1' }]),
];
