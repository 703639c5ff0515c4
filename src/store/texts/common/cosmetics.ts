/** Orders and filters of cosmetics and their reviews. */
export const cosmetics = {
  baskets: '화장품',
  'cosmetics/sortF': '인기순',
  'cosmetics/sortG': '최신순',
  'sort/higherPoint': '별점 높은순',
  'sort/lowerPoint': '별점 낮은순',
  age: '나이',
  'skin/type': '피부타입',
  personalColor: '퍼스널컬러',
  reviewPoint: '별점',
};
