/** A cosmetic category; two levels. `kind` says what its products look like. */
export type Category = { id: number; name: string; parentId: number; kind: ProductKind };

/**
 * A closed list, so a misspelt kind in the table below fails the type check. Several categories
 * may share a kind: creams and lip care are both 'jar'.
 */
export type ProductKind =
  | 'palette'
  | 'pencil'
  | 'mascara'
  | 'lipstick'
  | 'tint'
  | 'compact'
  | 'cushion'
  | 'bottle'
  | 'dropper'
  | 'pump'
  | 'jar'
  | 'tube'
  | 'spray'
  | 'mask'
  | 'pads'
  | 'stick'
  | 'brush'
  | 'sponge'
  | 'lens'
  | 'nail'
  | 'perfume';

/**
 * The third element is the number of cosmetics to hold. The optional fourth replaces the id that
 * the place in the list would give; the pads use it to be 4100 where their place would make them
 * 4080.
 */
type Sub = [name: string, kind: ProductKind, cosmetics: number, id?: number];

/**
 * The ids lie 1000 apart, which leaves room for 99 subcategories counted in tens before they would
 * run into the next thousand.
 */
type TopCategory = { id: number; name: string; subs: Sub[] };

/** How many cosmetics each category holds: three are full enough for several pages. */
export const topCategories: TopCategory[] = [
  {
    id: 4000,
    name: '스킨케어',
    subs: [
      ['스킨/토너', 'bottle', 48],
      ['로션/크림', 'jar', 24],
      ['에센스/앰플/세럼', 'dropper', 46],
      ['페이스오일', 'dropper', 4],
      ['미스트', 'spray', 4],
      ['아이케어', 'tube', 4],
      ['팩/마스크', 'mask', 10],
      ['패드', 'pads', 12, 4100],
    ],
  },
  {
    id: 2000,
    name: '립',
    subs: [
      ['립스틱', 'lipstick', 12],
      ['틴트', 'tint', 46],
      ['립글로스', 'tint', 6],
      ['컬러립밤', 'lipstick', 5],
      ['립케어', 'jar', 4],
      ['립라이너', 'pencil', 4],
      ['듀오/팔레트', 'palette', 3],
    ],
  },
  {
    id: 3000,
    name: '아이',
    subs: [
      ['아이섀도우', 'compact', 10],
      ['아이팔레트', 'palette', 16],
      ['아이라이너', 'pencil', 6],
      ['마스카라', 'mascara', 6],
      ['아이브로우', 'pencil', 5],
      ['렌즈', 'lens', 3],
      ['글리터', 'tint', 4],
    ],
  },
  {
    id: 1000,
    name: '페이스',
    subs: [
      ['메이크업 베이스', 'tube', 4],
      ['프라이머', 'tube', 4],
      ['톤업크림', 'tube', 4],
      ['쿠션', 'cushion', 14],
      ['파운데이션/BB/CC', 'pump', 7],
      ['컨실러', 'tint', 5],
      ['파우더', 'compact', 4],
      ['블러셔', 'compact', 12],
      ['쉐딩', 'compact', 4],
      ['하이라이터', 'compact', 4],
      ['멀티 팔레트', 'palette', 3],
      ['메이크업 픽서', 'spray', 3],
    ],
  },
  {
    id: 5000,
    name: '클렌징',
    subs: [
      ['클렌징 폼/젤', 'tube', 8],
      ['클렌징 오일', 'pump', 5],
      ['클렌징 워터', 'bottle', 4],
      ['클렌징 로션/크림/밤', 'jar', 4],
      ['클렌징 스틱/비누', 'stick', 2],
      ['클렌징 티슈/패드', 'pads', 2],
      ['필링/스크럽', 'tube', 3],
      ['리무버', 'bottle', 2],
    ],
  },
  {
    id: 8000,
    name: '선케어',
    subs: [
      ['선스틱', 'stick', 8],
      ['선크림/선에센스', 'tube', 14],
      ['선스프레이', 'spray', 2],
      ['선쿠션', 'cushion', 3],
    ],
  },
  {
    id: 6000,
    name: '남성',
    subs: [
      ['맨 쉐이빙/클렌징', 'tube', 2],
      ['맨 스킨/로션/크림', 'bottle', 3],
      ['맨 선케어', 'tube', 2],
      ['맨 베이스', 'tube', 2],
      ['맨 메이크업', 'pencil', 2],
      ['맨 올인원', 'pump', 3],
    ],
  },
  {
    id: 7000,
    name: '미용소품',
    subs: [
      ['브러쉬', 'brush', 5],
      ['스펀지/퍼프', 'sponge', 4],
      ['뷰러', 'brush', 2],
      ['속눈썹', 'compact', 2],
      ['분장용품', 'palette', 1],
      ['기타', 'sponge', 2],
    ],
  },
  {
    id: 9000,
    name: '헤어/바디',
    subs: [
      ['샴푸/린스', 'pump', 5],
      ['트리트먼트/팩/에센스', 'tube', 5],
      ['헤어스타일링', 'spray', 2],
      ['헤어기기', 'brush', 1],
      ['염색/펌', 'tube', 2],
      ['바디로션/오일/크림/미스트', 'pump', 5],
      ['바디워시/스크럼/입욕제', 'pump', 3],
      ['바디세트', 'bottle', 1],
      ['핸드/풋케어', 'tube', 4],
      ['제모/슬리밍/데오드란트', 'stick', 2],
      ['여성용품', 'bottle', 1],
      ['네일(패디) 컬러/팁', 'nail', 5],
      ['네일(패디) 케어용품', 'nail', 2],
      ['향수/프래그런스', 'perfume', 6],
      ['퍼퓸미스트', 'spray', 2],
    ],
  },
];

/**
 * The subcategory's own id if it has one, else the parent's id plus ten for each place: index 1
 * under 2000 gives 2020, the tints. Other files write such ids out as plain numbers, so inserting
 * or reordering subcategories would silently make them mean something else; add new ones at the
 * end. An index past the end still yields a number, though no category has it.
 */
export const subId = (top: TopCategory, index: number) => top.subs[index]?.[3] ?? top.id + (index + 1) * 10;

/**
 * Each top category comes right before its subcategories, in the order of the table, which is not
 * the order of the ids. A `parentId` of 0 marks the top level. A top category borrows the kind of
 * its first subcategory, so it needs at least one: an empty `subs` would throw here. The number of
 * cosmetics is left out of the result and has to be read from `topCategories`.
 */
export const seedCategories = (): Category[] =>
  topCategories.flatMap((top) => [
    { id: top.id, name: top.name, parentId: 0, kind: top.subs[0]![1] },
    ...top.subs.map(([name, kind], index) => ({ id: subId(top, index), name, parentId: top.id, kind })),
  ]);
