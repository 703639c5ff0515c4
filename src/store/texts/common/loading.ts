/**
 * Korean texts for waiting, broken-off lists and error screens; commonTexts spreads them into one
 * flat table, where a later topic's equal key would win.
 */
export const loading = {
  'loading/label': '불러오는 중이에요',
  'list/brokenOff': '더 불러오지 못했어요. 다시 시도하기',
  'list/notRenewed': '새로 불러오지 못했어요. 다시 시도하기',
  'list/notRenewed/toast': '새로 불러오지 못했어요. 다시 시도해 주세요',
  'error/retry': '다시 시도하기',
  'error/commerceTitle': '스토어 문이 잠시 닫혔어요',
  'error/commerceDesc': '금방 다시 열게요.\n잠시 후 한 번 더 들러 주세요.',
  'error/contentTitle': '볼 수 없는 콘텐츠예요',
  'error/contentDesc': '삭제되었거나 비공개로 바뀌었어요.',
  'error/badRequestTitle': '페이지를 불러오지 못했어요',
  'error/badRequestDesc': '연결이 잠깐 끊긴 것 같아요.\n잠시 후 다시 시도해 주세요.',
};
