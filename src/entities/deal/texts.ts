/**
 * Korean wording for a deal's products, countdown and pictures; `{0}` to `{2}` are filled in
 * order, and the double brackets mark bold text.
 */
export const texts = {
  'cart/delivery/free': '무료배송',
  'deal/pick': '이 가격에 사기',
  'deal/request/encore': '앙코르 요청하기',
  'deal/product/stock': '{0}개 남았어요',
  'deal/soldOut': '준비한 수량이 모두 팔렸어요',
  'deal/soldOut/oneDay': '하루 만에 모두 팔렸어요',
  'deal/soldOut/twoDays': '이틀 만에 모두 팔렸어요',
  'deal/time': '{0}일 {1}시간 {2}분',
  'deal/time/remaining': '[[fontWeight=bold]]{0}[[/fontWeight]] 남았어요',
  'deal/coupon': '쿠폰 받기',
  'deal/picture': '자세히 보기',
};
