type ShopCategory = { id: number; name: string; parentId: number };

/** The cosmetic categories on a shelf, or the shelves that it is divided into. */
type Shelf = [name: string, sells: [from: number, to: number] | { parts: Shelf[] }];

/** The shop sorts its shelves in its own way. */
const departments: [id: number, name: string, shelves: Shelf[]][] = [
  [
    811000,
    '스킨케어',
    [
      ['토너/패드', [4010, 4010]],
      ['크림/로션', [4020, 4020]],
      ['세럼/앰플', [4030, 4060]],
      ['마스크팩', [4070, 4100]],
    ],
  ],
  [
    812000,
    '메이크업',
    [
      ['아이', [3010, 3070]],
      [
        '립',
        {
          parts: [
            ['립스틱', [2010, 2010]],
            ['틴트', [2020, 2020]],
            ['글로스/립케어', [2030, 2070]],
          ],
        },
      ],
      ['베이스/치크', [1010, 1120]],
    ],
  ],
  [
    813000,
    '클렌징/선케어',
    [
      ['클렌징', [5010, 5080]],
      ['선케어', [8010, 8040]],
    ],
  ],
  [
    814000,
    '헤어/바디',
    [
      ['헤어', [9010, 9050]],
      ['바디', [9060, 9110]],
      ['네일/향수', [9120, 9150]],
    ],
  ],
  [
    815000,
    '남성/소품',
    [
      ['남성', [6010, 6060]],
      ['미용소품', [7010, 7060]],
      // Made for later: without products, and without a name.
      ['', [0, 0]],
    ],
  ],
];

/** The shelves that exhibitions, coupons and sections are made from. */
export const shelf = {
  skinCare: 811000,
  toner: 811001,
  cream: 811002,
  serum: 811003,
  mask: 811004,
  makeUp: 812000,
  eyes: 812001,
  lips: 812002,
  lipstick: 812021,
  tint: 812022,
  face: 812003,
  cleansing: 813001,
  sun: 813002,
  body: 814000,
  tools: 815002,
};

type Placed = ShopCategory & { path: number[]; range?: [number, number] };

const place = (shelves: Shelf[], above: number[], first: number): Placed[] =>
  shelves.flatMap(([name, sells], index) => {
    const id = first + index;
    const own = { id, name, parentId: above.at(-1) ?? 0, path: [...above, id] };
    return 'parts' in sells
      ? [own, ...place(sells.parts, own.path, id - index + (index + 1) * 10)]
      : [{ ...own, range: sells }];
  });

const placed = departments.flatMap(([id, name, shelves]): Placed[] => [
  { id, name, parentId: 0, path: [id] },
  ...place(shelves, [id], id + 1),
]);

export const shopCategories: ShopCategory[] = placed.map(({ id, name, parentId }) => ({
  id,
  name,
  parentId,
}));

/** From the department down to the shelf on which a cosmetic category stands. */
export const shelvesOf = (categoryId: number) =>
  placed.find(({ range }) => range && categoryId >= range[0] && categoryId <= range[1])?.path ?? [];
