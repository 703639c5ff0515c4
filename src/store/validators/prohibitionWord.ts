/** What a nickname may not contain: names that pass for ours, and insults. */
export const prohibitionWord: readonly string[] = [
  '운영자',
  '관리자',
  '고객센터',
  'admin',
  'quorvel',
  '씨발',
  '개새끼',
  '병신',
  '지랄',
  '좆',
  '섹스',
  '야동',
];
