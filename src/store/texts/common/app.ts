/** The app itself: its versions, its ratings and the way out of it. */
export const app = {
  backButtonMsg: '한 번 더 누르면 앱이 종료돼요',
  'banner/open': '배너 보기 ({{position}}/{{count}})',
  'fullBanner/label': '오늘의 소식',
  'fullBanner/notToday': '오늘은 그만 볼래요',

  'version/app/update/title': '새 버전에서 만날 수 있어요',
  'version/app/update': '업데이트하기',
  'update/title': '더 좋아진 쿼벨을 만나 보세요',
  'update/freeSkip': '다음에 할게요',

  'setting/appReview': '앱 평가하기',
  reviewText1: '쿼벨, 마음에 드세요?',
  reviewText2: '잘 모르겠어요',
  reviewText3: '좋아해 주셔서 고마워요!\n스토어에도 한마디 남겨 주실래요?',
  reviewText4: '어떤 점이 아쉬웠나요?\n더 나아질 수 있게 알려 주세요.',
  reviewText5: '다음에 할게요',
  reviewText6: '다시 보지 않기',
  reviewText7: '닫기',
  // What the pictures of the buttons say
  'storeReview/like': '네, 정말 좋아요!',
  'storeReview/write': '리뷰 남기러 가기',
  'storeReview/ask': '의견 보내기',

  'matchingDiscount/label': '매칭할인 소식',
};
