/**
 * Maps text keys to the Korean wording that the cart and its option sheet look up through `t`.
 */
export const texts = {
  'cart/invalid/product': '주문할 수 없는 상품',
  'cart/remove': '삭제',
  'count/add': '수량 늘리기',
  'count/subtract': '수량 줄이기',
  'optionSheet/title': '옵션 선택',
  'productDetail/orderSheet/totalPrice': '총 금액',
  'optionSheet/couponHint': '쿠폰 할인은 주문서에서',
  'optionSheet/earnCoupon': '화장품매칭을 하면 할인 쿠폰을 드려요',
  'optionSheet/cart': '장바구니 담기',
  'optionSheet/buy': '바로 구매',
};
