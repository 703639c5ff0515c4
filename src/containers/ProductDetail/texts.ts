/**
 * Holds the Korean texts of the product pages under the keys that components hand to t. A key
 * renamed here has to be renamed in its callers too, and some pass it on indirectly: InquiryTab
 * gives keys to Offer and Link, so searching for direct calls of t misses them. {0} and {1} mark
 * places for values, so with 1 and 3 the default delivery text reads as one to three days; a
 * translator may move them but has to keep them. Amounts such as the 3,000 won limit of the
 * shopping money are written out, so they don't follow a changed rule.
 */
export const texts = {
  goToGoodsBrand: '{0} 바로가기',
  'productDetail/buy': '구매하기',
  'productDetail/delivery': '배송비',
  'productDetail/arrival': '배송 안내',
  'productDetail/coupons': '쿠폰 받기',
  'productDetail/tab/detail': '상품 정보',
  'productDetail/tab/reviews': '리뷰 {0}',
  'productDetail/tab/inquiry': '문의',
  homeText9: '찜하기',
  'goodsDetail/more/image': '상품 정보 더 보기',
  'goodsDetail/more/image/close': '상품 정보 접기',

  // Coupons and the benefit price
  allDownload: '쿠폰 모두 받기',
  'couponDownloader/download': '받기',
  'couponDownloader/completeDownload': '쿠폰을 받았어요',
  'couponDownloader/alreadyDownloaded': '받은 쿠폰',
  'maxBenefit/price': '최대 혜택가',
  'maxBenefit/guide': '최대 혜택가 안내',
  'max/apply/shoppingMoney': '쇼핑머니',
  'max/apply/shoppingMoney/desc': '한 번에 3,000원까지, 100원 단위로 쓸 수 있어요.',
  'popup/benefitPrice/guide/1':
    '받을 수 있는 쿠폰 가운데 가장 유리한 것과 가진 쇼핑머니를 모두 썼을 때의 1개 가격이에요.',
  'popup/benefitPrice/guide/2': '쿠폰은 먼저 받아야 주문서에서 쓸 수 있어요.',
  'popup/benefitPrice/guide/3': '배송비는 들어 있지 않고, 옵션과 수량에 따라 달라질 수 있어요.',

  // The matching discount
  cosmeticMatching: '화장품매칭',
  'home/quickMenu/matchingDiscount': '매칭할인',
  'productDetail/matchingPrice/add': '화장품매칭을 하면 쿠폰을 드려요.',
  theMoreFitable: '내 피부에 잘 맞을수록',
  theMoreDiscount: '더 많이 할인돼요',
  'price/applied/coupon': '쿠폰 적용가',
  'popup/benefitPrice/matching/guide/1':
    '매칭할인 상품은 화장품매칭 결과에 따라 할인율이 다른 쿠폰을 드려요.',
  'popup/matchingPrice/guide/1': '스킨매칭 결과가 있어야 쿠폰을 받을 수 있어요.',
  'popup/matchingPrice/guide/2': '쿠폰은 상품마다 한 번만 받을 수 있고, 준비한 수량이 모두 나가면 끝나요.',
  'productDetail/matchingSection/title': '함께 보는 매칭할인 상품',
  'productDetail/modal/header': '어떤 화장품을 매칭해 볼까요?',
  'productDetail/modal/heading2': '이 상품에는 여러 화장품이 들어 있어요.',

  // Reviews
  'productDetail/purchasedReview': '구매 리뷰',
  'productDetail/reviewMedia': '{0}번째 사진·영상 크게 보기',
  'empty/productDetail/review': '아직 리뷰가 없어요',
  'goodsDetail/more/rozozaReview': '리뷰 모두 보기',

  // Inquiries
  'inquiry/makeInquiry': '문의하기',
  'inquiry/product/title': '상품 문의',
  'inquiry/product/desc': '성분이나 사용법이 궁금하신가요?',
  'inquiry/delivery/title': '배송·주문 문의',
  'inquiry/delivery/desc': '1:1 문의로 도와드릴게요.',
  'inquiry/deliveryPolicy/title': '배송 안내',
  'inquiry/refund/title': '취소·반품 안내',
  'inquiry/faq/title': '자주 묻는 질문',

  // The deal page
  deal: '타임딜',
  'deal/share/title': '지금만 이 가격! 쿼벨 타임딜',
  'deal/next': '다음 타임딜',
  'deal/past': '지난 타임딜',
  'deal/past/subTitle': '놓친 딜이 있다면 앙코르를 요청해 보세요.',
  'commerceHome/videoTitle': '영상으로 먼저 만나 보세요',

  // Delivery and the seller
  'productDetail/freeDeliveryFee': '무료배송',
  'productDetail/conditionalFreeDeliveryFee': '{0}원 이상 구매 시 무료배송',
  'productDetail/defaultDeliveryDateText': '결제 후 {0}~{1}일 안에 도착해요',
  'productDetail/dutyInfo': '상품정보 제공고시',
  'productDetail/sellerInfo': '판매자 정보',
  'productDetail/sellerInfo/company': '상호',
  'productDetail/sellerInfo/ownerName': '대표자',
  'productDetail/sellerInfo/businessRegistrationNo': '사업자등록번호',
  'productDetail/sellerInfo/serviceCenter': '고객센터',
};
