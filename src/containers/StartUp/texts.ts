/**
 * Supplies the message for when no store address opens.
 */
export const texts = {
  'update/noStore': '스토어를 열지 못했어요. 스토어에서 앱을 직접 찾아 업데이트해 주세요.',
};
