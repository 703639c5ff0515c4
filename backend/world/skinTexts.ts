/** What is said of the eight base types, in their order. */
export const skinPortraits: [call: string, mean: string, desc: string][] = [
  [
    '보송보송 솜사탕',
    '유분이 적고 튼튼한 피부',
    '유분은 적지만 수분을 잘 지키는 피부예요.\n가벼운 오일막만 더해도 하루 종일 편안해요.',
  ],
  [
    '목마른 선인장',
    '유분과 수분이 모자란 피부',
    '세안하고 나면 금세 당기는 피부예요.\n수분을 여러 번 채우고 크림으로 꼭 덮어 주세요.',
  ],
  [
    '수줍은 복숭아',
    '건조하고 예민한 피부',
    '작은 변화에도 쉽게 붉어지는 피부예요.\n순한 보습제로 장벽부터 다독여 주세요.',
  ],
  [
    '여린 꽃잎',
    '속까지 마르고 예민한 피부',
    '건조할수록 더 예민해지는 피부예요.\n단계는 줄이고 진정과 보습에 집중해 주세요.',
  ],
  [
    '반짝이는 조약돌',
    '유분이 많고 튼튼한 피부',
    '윤기가 돌고 자극에도 강한 피부예요.\n피지와 각질만 꾸준히 정돈해 주세요.',
  ],
  [
    '겉촉속바 크루아상',
    '겉은 번들, 속은 건조한 피부',
    '번들거리는데 속은 당기는 피부예요.\n산뜻한 수분 제품으로 균형을 맞춰 주세요.',
  ],
  [
    '발그레한 자두',
    '유분이 많고 예민한 피부',
    '피지가 많고 열이 쉽게 오르는 피부예요.\n가벼운 진정 제품이 잘 맞아요.',
  ],
  [
    '변덕쟁이 소나기',
    '번들, 건조, 예민한 피부',
    '날마다 컨디션이 달라지는 피부예요.\n순하게 씻고 수분을 얇게 여러 번 발라 주세요.',
  ],
];

/**
 * Answers run from least to most. Their index also picks the picture, so a new order here would
 * put pictures beside the wrong answers.
 */
const degrees = ['전혀 없어요', '조금 있어요', '꽤 있어요', '아주 많아요'];
const often = ['거의 없어요', '가끔 그래요', '자주 그래요', '늘 그래요'];

/**
 * The order of the rows is the order of asking. `picture` is the stem of a file name, and each
 * answer of that question gets its own file.
 */
const questions: [step: 2 | 3, feature: string, question: string, answers: string[], picture?: string][] = [
  [2, 'OIL', '이마와 코에 번들거림이 보이나요?', degrees],
  [2, 'OIL', '볼을 만지면 유분이 묻어나나요?', degrees],
  [2, 'DEHYDRATE', '웃어 보세요. 당기는 느낌이 있나요?', degrees],
  [2, 'SENSITIVE', '볼이나 코 옆에 붉은 기가 있나요?', degrees],
  [2, 'TEXTURE', '쓸어 보면 오돌토돌한 곳이 있나요?', degrees],
  [3, 'OIL', '오후가 되면 유분 때문에 화장이 지워지나요?', often],
  [3, 'SENSITIVE', '화장품을 바꾸면 따갑거나 가려운가요?', often],
  [3, 'SENSITIVE', '환절기마다 피부가 뒤집어지나요?', often],
  [3, 'ACNE', '요즘 트러블은 어느 정도인가요?', degrees, 'acne'],
  [3, 'SPOTS', '기미나 잡티는 어느 정도인가요?', degrees, 'spots'],
  [3, 'WRINKLE', '눈가와 이마에 잔주름이 있나요?', degrees, 'wrinkle'],
];

/**
 * Flattens each question into one record with nothing but text in it, numbers included. The ninth
 * question becomes step "3", sequence "9" and type "SKIN_ACNE", with answer1 to answer4 beside
 * image1 "acne_0.png" to image4 "acne_3.png": the keys count from 1, the files from 0. The
 * sequence runs on across the steps, so step 3 begins at "6". A question without a picture still
 * gets its four image keys, so all records have the same shape.
 */
export const skinQuestionFile = questions.map(([step, feature, question, answers, picture], sequence) => ({
  step: String(step),
  sequence: String(sequence + 1),
  type: `SKIN_${feature}`,
  question,
  ...Object.fromEntries(
    answers.flatMap((answer, index) => [
      [`answer${index + 1}`, answer],
      [`image${index + 1}`, picture ? `${picture}_${index}.png` : ''],
    ]),
  ),
}));

/** The camera rates good skin high, while a score tells how much of a concern there is. */
export const skinScoreRangeFile = {
  skinScoreRange: [
    { range: [85, null], score: 10 },
    { range: [75, 85], score: 20 },
    { range: [65, 75], score: 28 },
    { range: [55, 65], score: 38 },
    { range: [null, 55], score: 55 },
  ],
  config: { questionWeight: 8, textureWeight: 1 },
};
