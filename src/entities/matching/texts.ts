/**
 * Korean wording for the matching screens, by key. The history footer promises ten entries, which
 * is also the default `limit` of the history loaders.
 */
export const texts = {
  personal_color_matching_short: '퍼컬매칭',
  skinMatching: '스킨매칭',
  cosmeticsMatching: '화장품매칭',
  quickMenu1: '페이스매칭',
  rematch: '다시 매칭하기',
  'matching/history/edit': '기록 편집',
  'matching/history/footer': '최근 기록 10개까지 보여 드려요.',
  'error/setMatching': '내 타입으로 저장하지 못했어요. 다시 시도해 주세요.',
  'personalColor/stopPopup/mainTitle': '진단을 그만둘까요?',
  'personalColor/stopPopup/subTitle': '지금 나가면 처음부터 다시 해야 해요.',
  'personalColor/stopPopup/continue': '계속하기',
  'personalColor/stopPopup/stop': '그만두기',
};
