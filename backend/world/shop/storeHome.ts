/*
 * Lays out the blocks of the Store tab as short tuples and turns them into numbered records. The
 * helpers build the links, banners and shortcuts that the tuples carry, with targets taken from
 * the shop's own shelves, sample products and sample events. The list is built once, when the
 * module loads, and each seeding call maps over it again.
 */
import { sampleEvents } from '../events/drafts';
import { sampleProducts } from './products';
import { shelf } from './shelves';

/** A block of the Store tab as the operators arranged it; `data` depends on its kind. */
type StoreBlock = { id: number; dtype: string; data: object[]; sequence: number };

const exhibition = (eventNo: number) => ({ link: 'shopEvent', eventNo });
const section = (sectionNo: number) => ({ link: 'productSection', sectionNo });
/**
 * `more` is spread last, so it adds filters to the link, such as a sort order, and would win over
 * `categoryId` if it named it.
 */
const category = (categoryId: number, more = {}) => ({ link: 'commerceCategory', categoryId, ...more });
const deal = { link: 'commerceHome' };

const banner = (image: string, title: string, subTitle: string, link: object) => ({
  image,
  title,
  subTitle,
  link,
  showType: 'all',
  showOsType: 'all',
});
/**
 * `shows` only picks the picture, 4020 giving icon_4020.png; where the shortcut leads depends on
 * `link` alone.
 */
const shortcut = (title: string, shows: number, link: object): Block => [
  'shortcut',
  { title, image: `icon_${shows}.png`, link },
];

type Block = [dtype: string, ...data: object[]];

const blocks: Block[] = [
  [
    'gnb',
    { title: '수분 세럼', exhibition: 1 },
    { title: '립 위크', exhibition: 2 },
    { title: '선케어', exhibition: 3 },
    { title: '쿠폰존', exhibition: 1161 },
  ],
  [
    'banner2',
    banner('wide_serum.jpg', '속까지 차오르는 수분', '세럼 기획전, 쿠폰까지 챙기세요', exhibition(1)),
    banner('wide_deal.jpg', '지금만 이 가격', '타임딜이 열렸어요', deal),
    banner('wide_lips.jpg', '입술에 물드는 한 주', '립 위크 특가', exhibition(2)),
  ],
  shortcut('타임딜', 4020, deal),
  shortcut('쿠폰존', 9140, exhibition(1161)),
  shortcut('스킨케어', 4030, category(shelf.skinCare)),
  shortcut('메이크업', 2010, category(shelf.makeUp)),
  shortcut('선케어', 8020, category(shelf.sun)),
  shortcut('무료배송', 9010, category(shelf.body, { freeShipping: 'true' })),
  shortcut('신상', 1040, category(shelf.makeUp, { sort: 'SALE_YMD' })),
  [
    'matching',
    { title: '잘 맞을수록 더 할인', link: { link: 'eventdetail', idx: sampleEvents.matchingDiscount } },
  ],
  ['section', { link: section(301), subTitle: 'MD' }],
  ['section', { link: section(302), subTitle: 'MD' }],
  [
    'exhibition',
    {
      link: exhibition(1),
      image: 'square_serum.jpg',
      title: '건조한 계절을 건너는\n수분 3단계',
      subTitle: String(sampleProducts.withCoupons),
    },
  ],
  ['sale'],
  ['section', { link: section(303), subTitle: '' }],
];

/**
 * Both numbers come from the place in the list: 'sale', at index 13, gets id 54, sequence 13 and
 * empty data. A block put in between shifts the ids of all that follow. The data objects
 * themselves are shared between calls.
 */
export const seedStoreBlocks = (): StoreBlock[] =>
  blocks.map(([dtype, ...data], index) => ({ id: 41 + index, dtype, data, sequence: index }));
