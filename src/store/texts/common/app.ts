/** The app itself: its versions, its ratings and the way out of it. */
export const app = {
  backButtonMsg: '한 번 더 누르면 앱이 종료돼요',
  'plainScreen/title': '곧 만나요!',
  'plainScreen/text': '이 화면은 예쁘게 준비하고 있어요.',
  'fullBanner/notToday': '오늘은 그만 볼래요',

  'version/app/update/title': '새 버전에서 만날 수 있어요',
  'version/app/update': '업데이트하기',
  'update/title': '더 좋아진 Quorvel을 만나 보세요',
  'update/freeSkip': '다음에 할게요',

  'setting/appReview': '앱 평가하기',
  reviewText1: 'Quorvel, 마음에 드세요?',
  reviewText2: '잘 모르겠어요',
  reviewText3: '좋아해 주셔서 고마워요!\n스토어에도 한마디 남겨 주실래요?',
  reviewText4: '어떤 점이 아쉬웠나요?\n더 나아질 수 있게 알려 주세요.',
  reviewText5: '다음에 할게요',
  reviewText6: '다시 보지 않기',
  reviewText7: '닫기',
};
