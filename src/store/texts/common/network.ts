/** What people read when a server can't be reached or doesn't do what it was asked. */
export const network = {
  'system/network_error_title': '연결이 원활하지 않아요',
  'system/network_error_body': '인터넷 연결을 확인하고 다시 시도해 주세요.',
  'system/back': '돌아가기',
  'system/retry': '다시 시도',
  'system/restart': '서버에 연결하지 못했어요.\n앱을 다시 시작해 주세요.',
  'system/ok': '확인',
  /** No answer came to something that can be had once, or costs something. */
  'error/unknown': '처리됐는지 확인하지 못했어요. 잠시 후 다시 확인해 주세요.',
  'error/share': '문제가 생겼어요. 다시 시도해 주세요.',
};
