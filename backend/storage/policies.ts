/** What applicants of a campaign agree to, by file name. The app puts the brand in the place of "OOOOO". */
export const trendPolicies: Record<string, string | undefined> = {
  'policy.txt': [
    '쿼벨은 체험단을 운영하기 위해 아래와 같이 개인정보를 수집하고 이용해요.',
    '1. 수집 항목\n이름, 휴대전화 번호, 주소, 기대평과 사전 질문의 답',
    '2. 이용 목적\n참여자 선정, 제품 배송, 리뷰 안내',
    '3. 보관 기간\n체험이 끝난 뒤 3개월',
    '동의하지 않을 수 있지만, 그러면 체험을 신청할 수 없어요.',
  ].join('\n\n'),
  'policy_company.txt': [
    '선정된 분의 개인정보를 제품을 보내는 곳에 제공해요.',
    '1. 제공받는 곳\nOOOOO',
    '2. 제공 항목\n이름, 휴대전화 번호, 주소',
    '3. 보관 기간\n배송이 끝난 뒤 1개월',
    '동의하지 않을 수 있지만, 그러면 체험을 신청할 수 없어요.',
  ].join('\n\n'),
};
