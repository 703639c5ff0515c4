/**
 * Holds the words, colour and rank category of each banner as plain data, which drawBanner looks
 * up by the banner's full name. The start of a key matters as well, because bannerSize and adSize
 * derive the picture's size from it: slide_sun_care is 660 by 120 in bannerSize on account of
 * slide_. A name without an entry isn't an error but gets drawBanner's general text, so a renamed
 * key loses its words silently. The category in shows goes to the ranking, whose first two
 * cosmetics are drawn, or just the first on a thin banner.
 */
export type Banner = {
  /**
   * Drawn in bold, in a size that follows the banner's: at 660 by 360 it is 39.6 high and has 42%
   * of the width, about 277, because the cosmetics take the right side. Long titles have least
   * room there.
   */
  title: string;
  /**
   * Set below the title at 0.66 of its size and with 90% of its width: about 26 high and 249 wide
   * in the same example.
   */
  line: string;
  /**
   * The background runs from a lighter shade of this colour to the colour itself. It also decides
   * the ink: white on a dark tone, otherwise a much darker shade of the same tone.
   */
  tone: string;
  /** A rank category whose best cosmetics it shows. */ shows: string;
};

/** What banners say, by the names that the code lists and advertisements give them. */
export const banners: Record<string, Banner> = {
  full_lasting_tint: {
    title: '밤까지 또렷하게',
    line: '지금 가장 사랑받는 틴트',
    tone: '#f6b4ae',
    shows: '2020',
  },
  full_skin_matching: {
    title: '나는 어떤 피부일까?',
    line: '1분이면 끝나는 스킨매칭',
    tone: '#bcd9ea',
    shows: '4030',
  },
  invite_friends: {
    title: '좋은 건 같이 써요',
    line: '친구 초대하고 선물 받기',
    tone: '#f3c9ee',
    shows: '2020',
  },
  full_welcome: {
    title: '반가워요!',
    line: '나에게 맞는 화장품부터 찾아봐요',
    tone: '#d9c8ee',
    shows: '4010',
  },
  matching_discount_popup: {
    title: '매칭된 제품만 더 싸게',
    line: '오늘의 매칭할인',
    tone: '#f4c7d8',
    shows: '4020',
  },
  top_new_cosmetics: { title: '막 나왔어요', line: '이번 달 신상 모아 보기', tone: '#cfe3c8', shows: '4100' },
  noti_review_week: {
    title: '리뷰 쓰는 주간',
    line: '한 줄만 남겨도 포인트',
    tone: '#f7ddb0',
    shows: '8020',
  },
  slide_lip_ranking: { title: '립 랭킹 보러 가기', line: '이번 주 1위는?', tone: '#f3a9a4', shows: '2020' },
  slide_personal_color: {
    title: '나는 무슨 톤일까?',
    line: '퍼스널컬러 테스트',
    tone: '#d7c4ea',
    shows: '1080',
  },
  slide_sun_care: { title: '오늘도 선크림', line: '가볍게 바르는 선케어', tone: '#f8dd9b', shows: '8020' },
  detail_skin_matching: {
    title: '내 피부에 맞을까?',
    line: '스킨매칭으로 확인해요',
    tone: '#c9dfec',
    shows: '4010',
  },
  color_result_lips: { title: '내 톤에 맞는 립', line: '추천 색상 보기', tone: '#f1b9b7', shows: '2010' },
  color_result: {
    title: '퍼스널컬러 립 키트',
    line: '내 톤만 골라 담았어요',
    tone: '#f6d3c8',
    shows: '2020',
  },
  matching_result_serum: {
    title: '성분으로 고른 세럼',
    line: '매칭률 높은 순으로',
    tone: '#cfe0d2',
    shows: '4030',
  },
  cosmetic_matching: {
    title: '성분으로 고르는 세럼',
    line: '매거진에서 읽어 보세요',
    tone: '#c9dfec',
    shows: '4030',
  },
  target_toner: {
    title: '이 토너, 지금 체험해 보세요',
    line: '이번 달에만 열리는 기획전',
    tone: '#c9dfec',
    shows: '4010',
  },
  rank_serum: { title: '속까지 차오르는 수분', line: '세럼 기획전', tone: '#bfdcec', shows: '4030' },
  rank_lip: { title: '물빛 틴트 모음', line: '최대 40% 할인', tone: '#f5aaa0', shows: '2020' },
  rank_tone: { title: '내 톤에 착 붙는 립', line: '톤별 추천', tone: '#eac1d2', shows: '2010' },
  rank_season: { title: '계절을 닮은 색조', line: '새로 나온 팔레트', tone: '#e8cdb8', shows: '3020' },
  rank_calming: { title: '붉어진 피부엔 휴식을', line: '진정 케어 주간', tone: '#c4dcc0', shows: '4100' },
  rank_all: { title: '리뷰 쓰고 포인트 받기', line: '매주 새로운 혜택', tone: '#d8cdf0', shows: '4020' },
  skin_result: { title: '내 피부 맞춤 케어', line: '수분 세럼 기획전', tone: '#cfe0d2', shows: '4030' },
  search_new: {
    title: '새로 들어온 메이크업',
    line: '가장 먼저 만나 보세요',
    tone: '#f3c6d6',
    shows: '2020',
  },
  search_new_cosmetics: { title: '막 나왔어요', line: '신상 랭킹 보러 가기', tone: '#d8cdf0', shows: '4030' },
  event_review_week: {
    title: '리뷰 쓰는 주간',
    line: '쓸 때마다 자동으로 응모돼요',
    tone: '#f7ddb0',
    shows: '4020',
  },
  event_first_steps: {
    title: '처음 오셨나요?',
    line: '진행 중인 이벤트 보기',
    tone: '#d9c8ee',
    shows: '4010',
  },
  goods_suncare: { title: '선크림 고민 끝', line: '선케어 랭킹 보기', tone: '#f8dd9b', shows: '8020' },
  feed_question_day: {
    title: '혼자 고민하지 마세요',
    line: '궁금한 건 피드에 물어봐요',
    tone: '#cfe0d2',
    shows: '4030',
  },
  home_color_ranking: { title: '내 톤의 1위는?', line: '퍼스널컬러 랭킹', tone: '#eac1d2', shows: '2010' },
  brand_stories: { title: '요즘 뜨는 브랜드', line: '랭킹에서 만나 보세요', tone: '#c9dfec', shows: '4010' },
  face_match_result: {
    title: '다른 매칭도 해 봐요',
    line: '피부타입부터 퍼스널컬러까지',
    tone: '#d8cdf0',
    shows: '2020',
  },
  product_free_delivery: {
    title: '배송비 걱정 없이',
    line: '무료배송 상품 둘러보기',
    tone: '#efc9c4',
    shows: '4020',
  },
  intro_spring: { title: '바람이 바뀌는 계절', line: '속부터 채우는 보습', tone: '#f3c6d6', shows: '4030' },
  home_picks: { title: '이번 주 픽', line: '에디터가 매일 쓰는 것들', tone: '#efc9c4', shows: '1040' },
  home_suncare: { title: '햇빛 걱정 끝', line: '선케어 준비하기', tone: '#f9dc94', shows: '8010' },
};
