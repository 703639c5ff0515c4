/** The app itself: its versions, its ratings and the way out of it. */
export const app = {
  backButtonMsg: '한 번 더 누르면 앱이 종료돼요',
  'banner/open': '배너 보기 ({{position}}/{{count}})',
  'fullBanner/label': '오늘의 소식',
