/**
 * Korean wording by key for products and their matching discount, registered through addTexts; {0}
 * in 'commerce/count' is a slot for a value.
 */
export const texts = {
  'product/matchingDeal': '매칭할인',
  'product/onlyHere': '단독',
  'product/soldOut': '품절',
  'product/gift': '증정품',
  'product/freeDelivery': '무료배송',
  'product/wish': '찜하기',
  'matchingDiscount/noCosmetic': '매칭할 화장품을 찾지 못했어요. 잠시 후 다시 시도해 주세요.',
  'commerce/count': '{0}개',

  soldOut: '품절',
  'unbuyableReason/ready': '판매 준비 중',
  'unbuyableReason/finished': '판매 종료',
  'unbuyableReason/stop': '판매 중지',
  'unbuyableReason/prohibition': '판매 금지',
};
