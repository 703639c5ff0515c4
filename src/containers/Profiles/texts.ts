export const texts = {
  'myQiv/info/review': '내 리뷰',
  'toast/unSubscribe/user': '탈퇴한 회원이에요',
};
