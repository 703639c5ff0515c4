/*
 * Turns three lists of drafts into the features of the home screen: banners, hot contents and
 * stories. `seedFeatures` draws cosmetics from each draft's category, numbers the features by
 * their place in the list, and lays the draft's extra fields over the result. One random generator
 * serves all three lists in turn, so the order of lists and drafts has a part in what is drawn.
 */
import type { Cosmetic } from '../cosmetics';
import { createRandom } from '../random';

/** What the editors put on a stage: its picture is drawn from its ground and its cosmetics. */
export type Feature = {
  /**
   * Banners count from 7001, hot contents from 7101 and stories from 7201, so a list has room for
   * 100 before it runs into the next.
   */
  id: number;
  kind: 'banner' | 'hot' | 'story';
  title: string;
  line: string;
  tone: string;
  /**
   * In the form "shopId_goodsNo". Drawn from the category, unless the draft names its own.
   */
  cosmeticIds: string[];
  link?: { link: string; [field: string]: unknown };
  sticker?: string;
  hasVideo?: boolean;
  /** Its place from 1, where that is not left to chance. */
  place?: number;
  adId?: number;
  /** Shown to new members only. */
  isForNew?: boolean;
  /** A hot content that sells, with this button beside each product. */
  sells?: 'empty' | 'matching' | 'coupon';
};

/**
 * The category only decides which cosmetics are drawn. What stands in `more` wins over any field
 * that is worked out, even the ID.
 */
type Draft = [title: string, line: string, tone: string, categoryId: number, more?: Partial<Feature>];

/**
 * Has to stand above the banners, which read it as they are set up. One of them opens this story,
 * so the story meant there must stay first in its list.
 */
export const FIRST_STORY = 7201;

const exhibition = (eventNo: number) => ({ link: 'shopEvent', eventNo });

/**
 * The banner for a single tint names its cosmetic, so that it shows the one that its link opens.
 * The two have to be changed together.
 */
const banners: Draft[] = [
  ['온종일\n속까지 촉촉하게', '수분 세럼 기획전', '#3f7ea6', 4030, { link: exhibition(1) }],
  [
    '모두가 발라 본\n틴트 하나',
    '크리에이터 발색 영상',
    '#d6566b',
    2020,
    { link: { link: 'cosmeticsMultiTab', shopId: 12, goodsNo: 10109 }, cosmeticIds: ['12_10109'] },
  ],
  [
    '내 피부에 맞는지\n사기 전에 매칭',
    '10초면 나오는 궁합 점수',
    '#7a63c4',
    4010,
    { link: { link: 'cosmeticMatching' } },
  ],
  [
    '에디터의 파우치를\n열어 봤어요',
    '매일 손이 가는 크림',
    '#3f8a74',
    4020,
    { link: { link: 'pageView', contentId: FIRST_STORY } },
  ],
  [
    '처음 오셨나요?\n내 톤부터 찾아요',
    '퍼스널컬러 테스트',
    '#d9794a',
    1080,
    { link: { link: 'personalColor' }, isForNew: true },
  ],
];

const hots: Draft[] = [
  [
    '한 방울로\n달라지는 아침',
    '요즘 뜨는 세럼',
    '#35688f',
    4030,
    { place: 1, sticker: 'HOT', link: exhibition(1) },
  ],
  [
    '물들듯 맑은\n과즙 입술',
    '신상 틴트 발색',
    '#c9475f',
    2020,
    { place: 2, sticker: 'NEW', hasVideo: true, adId: 9501, link: exhibition(2) },
  ],
  [
    '잘 맞을수록\n더 싸져요',
    '매칭하고 할인받기',
    '#6d58b8',
    4010,
    { sells: 'matching', sticker: '매칭할인' },
  ],
  ['이번 주만\n쿠폰 한 장 더', '단독 혜택', '#c7772f', 4030, { sells: 'coupon', sticker: '쿠폰' }],
  ['그윽한 눈매의\n한 끗 차이', '데일리 팔레트', '#8a5a4a', 3020, { hasVideo: true }],
  ['백탁 없이\n가볍게 한 겹', '사계절 선크림', '#3c8672', 8020, { sells: 'empty', link: exhibition(3) }],
];

/**
 * These have no extra fields. `more` is then undefined, and spreading that adds nothing.
 */
const stories: Draft[] = [
  [
    '에디터가 끝까지 비운\n[[color=#F917F9]]보습 크림[[/color]] 이야기',
    '한 통을 다 쓰고 나서야 할 수 있는 말들을 모았어요. 제형부터 다음 날 아침까지요.',
    '#7fae9b',
    4020,
  ],
  [
    '웜톤도 쿨톤도 좋아하는\n[[color=#F917F9]]말린 장미[[/color]] 립',
    '어떤 얼굴에도 차분하게 어울리는 색만 골라 자연광에서 발라 봤어요.',
    '#d493a0',
    2010,
  ],
];

export function seedFeatures(cosmetics: Cosmetic[]): Feature[] {
  const random = createRandom(15);
  // Keeps discontinued cosmetics out of the draw. Those that a draft names itself are not checked.
  const onSale = cosmetics.filter(({ isDiscontinued }) => !isDiscontinued);
  const make = (kind: Feature['kind'], firstId: number, drafts: Draft[]) =>
    drafts.map(([title, line, tone, category, more], index): Feature => {
      // Drawn for each draft, also where the draft's own `cosmeticIds` replace the result below.
      const shown = random.some(
        onSale.filter(({ categoryId }) => categoryId === category),
        4,
      );
      return {
        id: firstId + index,
        kind,
        title,
        line,
        tone,
        cosmeticIds: shown.map(({ id }) => id),
        ...more,
      };
    });
  // The ID is the first one plus the place: the fourth banner is 7004, the second hot content
  // 7102.
  return [
    ...make('banner', 7001, banners),
    ...make('hot', 7101, hots),
    ...make('story', FIRST_STORY, stories),
  ];
}
