/**
 * Maps text keys to the Korean strings of the shop catalogue, grouped by where they appear; {0}
 * marks the place of a value, such as a coupon's number, and has to survive rewording or the value
 * is lost.
 */
export const texts = {
  // The Store tab
  'commerce/sale/title': '지금 할인 중이에요',
  'commerce/productList/titleFormat': '{0} 인기 상품',
  'button/refresh/products': '다른 상품 보기',
  'store/closed': '스토어를 점검하고 있어요',

  // Exhibitions
  quorvel: '쿼벨',
  'alert/failed/firstCoupon': '첫 구매 고객만 받을 수 있는 쿠폰이에요.',
  'notice/check/title': '꼭 확인해 주세요',
  'shopEvent/coupon': '{0}번째 쿠폰 받기',
  'shopEvent/firstCoupon': '첫 구매 쿠폰',
  'shopEvent/noCoupon': '받을 수 있는 쿠폰이 없어요',

  // Lists
  discountedProduct: '할인상품',
  'commerce/sort/new': '신상품순',
  'commerce/sort/discountedPrice': '낮은 가격순',
  'commerce/category/choose': '카테고리',
  'commerce/category/empty': '조건에 맞는 상품이 없어요',
  'commerce/category/coupon': '지금 받을 수 있는 쿠폰이 {0}장 있어요',
  'recent/products': '최근 본 상품',
  'bannerList/title': '기획전 모아 보기',
  'shopList/eventNo': '기획전 ID : {0}',
};
