export const texts = {
  'product/matchingDeal': '매칭할인',
  'product/onlyHere': '단독',
  'product/soldOut': '품절',
  'product/gift': '증정품',
  'product/freeDelivery': '무료배송',
};
