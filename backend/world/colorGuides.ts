/** What our editors say of each personal colour. Colours are six hexadecimal digits, separated by blanks. */
type Guide = {
  character: string;
  /**
   * Six colours of different hues to wear together, not shades of one colour as in the next three
   * fields.
   */
  fashion: string;
  /**
   * Six shades from light to dark; keep that order when changing one.
   */
  reds: string;
  /**
   * Six shades from light to dark, like `reds`.
   */
  pinks: string;
  /**
   * Three shades, again from the lightest to the darkest.
   */
  hair: string;
  makeupTip: string;
  fashionTip: string;
  /**
   * One sentence that puts the `hair` shades into words, so the two should change together.
   */
  hairTip: string;
  /** The two colours that come closest. */
  others: [string, string];
};

/**
 * The keys are the twelve codes of `personalColors`. As the type allows any string, the compiler
 * doesn't notice a missing or misspelt key. The `others` are mutual: if WSL names CSL, CSL names
 * WSL. A "true" type (third letter T) names the two other tones of its season. The rest name their
 * season's true type first, then the type with the same third letter across the warm and cool
 * divide, as WAM does with WAT and CSM. So the twelve form one ring, and changing a pair means
 * changing its partners too.
 */
const guides: Record<string, Guide> = {
  WST: {
    character: '햇살 머금은 살구',
    fashion: 'fff1d0 ffd166 ffa96b f4796b 9ed07a 5cc8c2',
    reds: 'ffa384 f98a68 f2765f ee6a55 e65540 d94a35',
    pinks: 'ffd0c0 ffbcab fca595 f99288 f47f72 ee6f6c',
    hair: 'b9814f 9a6238 7b4a2b',
    makeupTip: '살구빛 섀도를 얇게 펴고 코랄 립으로 생기를 더해요. 매트한 질감보다 맑은 윤기가 잘 어울려요.',
    fashionTip: '아이보리에 노랑, 연두처럼 따뜻하고 맑은 색을 곁들여요. 액세서리는 밝은 골드가 좋아요.',
    hairTip: '노란 기가 도는 허니 브라운이 얼굴을 환하게 밝혀줘요.',
    others: ['WSL', 'WSB'],
  },
  WSL: {
    character: '봄바람에 물든 복숭아',
    fashion: 'fff6e3 ffe9a8 ffd3b0 ffb8ab cfe8b0 b5e3dc',
    reds: 'ffc7ad ffb59a f9a58f f7957c f4856f ef7863',
    pinks: 'ffe3da ffd5cb ffc6bd fdb7b0 f9a8a3 f59a98',
    hair: 'd0a677 b98a5c 9c6e47',
    makeupTip: '피치 블러셔를 넓게 물들이고 립은 투명하게 올려요. 아이라인은 브라운으로 가볍게만 그려주세요.',
    fashionTip: '크림, 피치, 민트 같은 파스텔을 가벼운 소재로 입어요. 검정보다 라이트 베이지가 좋아요.',
    hairTip: '밀크 브라운처럼 밝고 부드러운 색이 잘 어울려요.',
    others: ['WST', 'CSL'],
  },
  WSB: {
    character: '톡 터지는 자몽',
    fashion: 'fffbe8 ffd92e ff8a2b ff5a4e 4cc764 12b9d6',
    reds: 'ff8a55 ff7543 ff6543 fb4f36 f23c2a e22f22',
    pinks: 'ffb0a0 ff9888 ff8078 ff6b6e fb5763 f4455c',
    hair: 'c07436 92512a 5f3620',
    makeupTip: '눈은 깨끗하게 두고 선명한 오렌지 레드 립 하나로 포인트를 줘요. 글로시한 마무리가 좋아요.',
    fashionTip: '비비드한 색과 아이보리의 또렷한 대비를 즐겨보세요. 탁한 회색빛은 피하는 게 좋아요.',
    hairTip: '윤기 나는 오렌지 브라운이 생기를 한껏 살려줘요.',
    others: ['WST', 'CWB'],
  },
  WAT: {
    character: '노을에 익은 단풍',
    fashion: 'f0dcb4 d9a032 c5652d 9c4426 6f7a35 2f6b62',
    reds: 'd97b4f c96a42 c4573f b8503a ad4530 963825',
    pinks: 'e8b097 df9c84 d48872 c87563 bb6558 a9554c',
    hair: 'a05a2c 7d4224 59301d',
    makeupTip: '골드 브라운으로 음영을 쌓고 브릭 립으로 깊이를 더해요. 보송한 벨벳 질감이 잘 어울려요.',
    fashionTip: '캐멀, 머스터드, 올리브를 니트나 스웨이드로 입어요. 액세서리는 앤티크 골드가 좋아요.',
    hairTip: '붉은 기가 살짝 도는 코퍼 브라운이 분위기를 더해줘요.',
    others: ['WAM', 'WAD'],
  },
  WAM: {
    character: '오후 네 시의 밀크티',
    fashion: 'efe3cf d8bf9a c39b7b b07a68 9a9a72 7d9489',
    reds: 'd6a088 c98d76 c2806a b87562 ab6d5c 985b4c',
    pinks: 'e9c8ba dfb6a8 d4a497 c89388 ba837a aa736c',
    hair: 'a88a68 8a6c50 6b5240',
    makeupTip: '베이지와 말린 장미 색을 경계 없이 풀어 발라요. 펄은 줄이고 부드러운 음영을 살려주세요.',
    fashionTip: '오트밀, 베이지, 카키를 톤온톤으로 겹쳐 입어요. 리넨처럼 자연스러운 소재가 좋아요.',
    hairTip: '차분한 모카 브라운이 부드러운 인상을 만들어줘요.',
    others: ['WAT', 'CSM'],
  },
  WAD: {
    character: '깊고 진한 카카오',
    fashion: 'd9bd8c a8741f 8a3f1e 5c2a1c 454d24 1f4542',
    reds: 'ad5035 9a422b 8c3826 7e3223 6f2c20 5a2119',
    pinks: 'c98b78 b87565 a66054 944f47 82413c 6e3432',
    hair: '6b3d24 4d2c1c 331f16',
    makeupTip: '초콜릿 섀도로 눈매를 또렷하게 잡고 칠리 브라운 립을 꽉 채워 발라요. 블러셔는 살짝만요.',
    fashionTip: '다크 브라운과 딥 그린을 가죽이나 울로 입어요. 묵직한 골드가 멋을 완성해줘요.',
    hairTip: '다크 초콜릿처럼 짙은 갈색이 이목구비를 살려줘요.',
    others: ['WAT', 'CWD'],
  },
  CST: {
    character: '비 갠 아침의 수국',
    fashion: 'f5f7fb f3b3cd c4a9e0 8fa9e6 79c4e3 7fcfc0',
    reds: 'ee8fa5 e67b96 de6888 d4587c c84a70 b83f65',
    pinks: 'f8c6dc f2b0ce ec9bc0 e688ab dc6f98 cf6096',
    hair: '7d6f78 5f525e 443b47',
    makeupTip: '로즈 핑크로 눈과 볼, 입술의 색을 맞춰요. 실버 펄을 살짝 얹으면 한층 청량해 보여요.',
    fashionTip: '하늘색, 라벤더, 로즈 핑크에 흰 셔츠를 더해요. 액세서리는 실버와 진주가 좋아요.',
    hairTip: '노란 기를 뺀 애시 브라운이 피부를 맑게 보여줘요.',
    others: ['CSL', 'CSM'],
  },
  CSL: {
    character: '구름 위의 솜사탕',
    fashion: 'fbfbff fcd9e8 e3d4f5 cbd9fa c2e7f5 c9efe2',
    reds: 'f9b9c6 f6a7b9 f296ad ed86a2 e67797 dd6a8c',
    pinks: 'fde3ef fad2e6 f6c0db f2b1d0 eea2c6 e693bf',
    hair: 'b09ca3 917e8a 726270',
    makeupTip: '라벤더 블러셔와 딸기우유 립을 수채화처럼 얇게 올려요. 속눈썹은 한 올씩 깔끔하게요.',
    fashionTip: '흰빛이 많이 섞인 파스텔을 시폰처럼 가벼운 소재로 입어요. 대비는 약할수록 좋아요.',
    hairTip: '은은한 로즈 애시가 투명한 분위기를 살려줘요.',
    others: ['CST', 'WSL'],
  },
  CSM: {
    character: '새벽 안개 속 라벤더',
    fashion: 'e6e3e8 cfb2c0 a99bbd 8e9fbb 8fb0ad 6f7488',
    reds: 'd39aa6 c88a99 bd7b8d b26e82 a46177 93546b',
    pinks: 'e6cbd6 dbb9c9 cfa6bb c394ac b8849f a97493',
    hair: '8a7f85 6c626b 4f4852',
    makeupTip: '회색빛이 도는 모브로 은은한 음영을 주고, 립은 가장자리를 흐리게 번지듯 발라요.',
    fashionTip: '그레이, 더스티 블루, 말린 라벤더 색을 차분하게 맞춰요. 무광 실버가 잘 어울려요.',
    hairTip: '회색빛이 섞인 코코아 애시가 우아함을 더해줘요.',
    others: ['CST', 'WAM'],
  },
  CWT: {
    character: '첫눈 위에 핀 동백',
    fashion: 'ffffff c8164b 8a2a9e 1f47c6 00836f 15161d',
    reds: 'dc3558 d0244e c41a47 b81f55 a91b4d 921340',
    pinks: 'f3a3cb e97fb6 dc5ba0 ce3c8a c02472 a81c68',
    hair: '3c3a4d 262536 14141d',
    makeupTip: '블랙 아이라인을 깔끔하게 빼고 체리 레드 립으로 마무리해요. 색은 적게, 선은 또렷하게요.',
    fashionTip: '블랙 앤 화이트에 로열 블루나 레드 하나를 더해요. 반듯한 실루엣과 실버가 좋아요.',
    hairTip: '푸른 기가 도는 블루 블랙이 피부를 깨끗하게 보여줘요.',
    others: ['CWB', 'CWD'],
  },
  CWB: {
    character: '밤하늘을 밝히는 오로라',
    fashion: 'ffffff f5f04a ff2e93 8f3cf0 1a6bff 00c2a8',
    reds: 'ff4a6e fa3060 f21d55 e8184f d90f4a c20a45',
    pinks: 'ffaadb ff84ca fc5cb5 f2389f e01a85 c9128a',
    hair: '45324f 2b2136 131119',
    makeupTip: '푸시아 립을 주인공으로 두고 눈가에는 투명한 글리터만 올려요. 피부는 깨끗하게 표현해요.',
    fashionTip: '검정 위에 핫핑크나 코발트처럼 쨍한 색을 과감하게 얹어요. 반짝이는 소재도 잘 받아요.',
    hairTip: '윤기 나는 블랙이 선명한 인상을 한층 살려줘요.',
    others: ['CWT', 'WSB'],
  },
  CWD: {
    character: '한밤의 블랙 체리',
    fashion: 'd9dce6 7a1238 4a1d63 16265e 0b4748 121218',
    reds: 'a52245 931a3e 831739 741436 661539 4f0f2c',
    pinks: 'c985a8 b56892 a04e7e 8b3a6c 772b5c 61204d',
    hair: '4a2233 2e1a27 151016',
    makeupTip: '플럼이나 버건디 립을 선명하게 바르고, 눈은 차콜 섀도로 가늘고 깊게 잡아주세요.',
    fashionTip: '네이비, 와인, 차콜을 벨벳처럼 깊이 있는 소재로 입어요. 화이트 골드가 잘 어울려요.',
    hairTip: '와인빛이 살짝 비치는 흑발이 깊은 분위기를 더해줘요.',
    others: ['CWT', 'WAD'],
  },
};

/**
 * Turns the compact table entry into what callers use: palettes become arrays, the texts stay as
 * they are. An unknown code gives undefined, so callers have to handle that case.
 */
export function guideOf(code: string) {
  // A plain object also inherits names such as "constructor". Looking those up directly would find
  // something that is no guide, and splitting its missing palettes would throw.
  if (!Object.hasOwn(guides, code)) return undefined;
  // Whatever isn't named here passes through unchanged, `others` included. A new text field
  // therefore needs no change, while a new palette must be named here and split below. `others` is
  // the table's own array, not a copy, so callers must only read it.
  const { fashion, reds, pinks, hair, ...texts } = guides[code]!;
  // The hair of WST, 'b9814f 9a6238 7b4a2b', becomes three strings, still without "#". Exactly one
  // blank may stand between colours, because a second one would add an empty string to the array.
  return {
    ...texts,
    fashion: fashion.split(' '),
    reds: reds.split(' '),
    pinks: pinks.split(' '),
    hair: hair.split(' '),
  };
}

/**
 * Derived from `guideOf`, so it follows each change of the returned fields: palettes are string
 * arrays here, unlike in `Guide`. The undefined of an unknown code is taken out.
 */
export type ColorGuide = NonNullable<ReturnType<typeof guideOf>>;
