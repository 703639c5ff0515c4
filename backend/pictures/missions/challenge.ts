/*
 * Draws the pictures of the daily challenge and builds two settings lists, one for the challenge
 * page and one for its quests. The page refers to the drawings by name and repeats their heights,
 * so a board and its entry in the settings change together. Prizes are looked up by round number
 * and how-to cards by quest id, which ties the order of the tables here to the numbers in the file
 * names. Placeholders such as {0} are passed on unfilled.
 */
import type {
  ChallengeClientMeta,
  QuestClientMeta,
} from '../../../src/containers/Challenges/challenge/settings';
import { challenge, quest } from '../../world/missions';
import { prizeOf } from '../../world/missions/progress';
import { FIRST_POST } from '../../world/posts';
import { pictogram } from '../icons';
import { box } from '../sketch';
import {
  board,
  GREY,
  halo,
  headline,
  INK,
  notes,
  picture,
  product,
  sheet,
  words,
  type Drawings,
} from './parts';

/**
 * The ground of the boards and of the page sections between them. Using one value for both keeps
 * the seams from showing.
 */
const SKY = '#dfeeff';
const BLUE = '#2f6ff0';
/**
 * Position in the contents of challengeFile, counted from 0: top picture, quest title, quests,
 * then the giveaway title at 3. Adding or removing a section above it means changing this number,
 * or the top picture's anchor leads elsewhere.
 */
const GIVEAWAY_ROW = 3;

/**
 * In the order of the quest ids: the first row belongs to quest 1. Each row holds a pictogram, a
 * title and two lines of text.
 */
const howTos = [
  ['magnifying-glass-tilted-left', '검색하기', '검색창에 궁금한 화장품을 적고', '검색을 눌러 보세요.'],
  ['sparkling-heart', '화장품 찜하기', '랭킹에서 마음에 드는 화장품의', '하트를 눌러 보세요.'],
  ['thumbs-up', '피드에 좋아요', '피드에서 글을 하나 열고', '좋아요를 눌러 보세요.'],
] as const;

export const challengeDrawings: Drawings = {
  // The halo is centred at y 256 because the prize slides go there: 200 high and 24 from the
  // bottom of a 380-point board, they span 156 to 356, and their middle is 256.
  challenge: () =>
    board(
      380,
      ['#c9ddff', SKY],
      headline(56, '매일 열리는 챌린지', '미션하고 경품 받기', '세 가지 미션을 마치면 응모할 수 있어요'),
      halo(180, 256, 96),
    ),
  // Keeps the size and halo of the picture it replaces, so the slides still sit in place once the
  // challenge is complete.
  challengeDone: () =>
    board(
      380,
      ['#c9ddff', SKY],
      headline(56, '매일 열리는 챌린지', '챌린지 완주!', '경품 응모는 계속할 수 있어요'),
      halo(180, 256, 96),
    ),
  // The same prize in two formats, a card of 300 by 226 and a slide as wide as the page. Both use
  // sheet and not board, because product needs the sketch that board does not hand to its parts.
  prize_: (round) => sheet(300, 226, (sketch) => [product(sketch, prizeOf(round), 150, 113, 240)]),
  prizeSlide_: (round) => sheet(360, 200, (sketch) => [product(sketch, prizeOf(round), 180, 100, 200)]),
  questTitle: () =>
    board(
      84,
      [SKY],
      words(36, '오늘의 미션', 24, INK),
      words(62, `모두 마치면 쇼핑머니 ${quest.prize}원도 드려요`, 14),
    ),
  giveawayTitle: () => board(90, [SKY], words(76, '지금 열린 경품', 24, INK)),
  myGiveaways: () =>
    board(100, [SKY], box(70, 10, 220, 50, 25, INK), words(41, '내 응모 내역 보기', 16, '#ffffff')),
  challengeNotes: () => notes('미션은 매일 자정에 새로 시작해요.', '경품마다 한 번씩 응모할 수 있어요.'),
  // Ids start at 1 and the table at 0, so id 2 reads howTos[1]. An id outside the table, including
  // the 0 that comes from a name without a number, falls back to the first card.
  howTo_(id) {
    const [thing, title, first, second] = howTos[id - 1] ?? howTos[0];
    return sheet(310, 498, () => [
      box(0, 0, 310, 498, 0, SKY),
      words(70, title, 24, INK, 155),
      halo(155, 200, 88),
      pictogram(thing, 155, 200, 104),
      words(340, first, 15, GREY, 155),
      words(364, second, 15, GREY, 155),
    ]);
  },
};

/**
 * One text for both kinds of success, the ordinary one and the last.
 */
const applied = { mainTitle: '{0}\n응모 완료!', subTitle: '당첨되면 알려 드릴게요' };

/**
 * The slides ask for prizeSlide_1 to prizeSlide_4, so prizeOf has to give a cosmetic for rounds 1
 * to 4. The heights 380, 84 and 90 repeat those of the boards drawn above.
 */
export const challengeFile = (): ChallengeClientMeta[] => [
  {
    id: challenge.id,
    name: '매일 챌린지',
    definition: {
      colors: { primary: BLUE },
      share: {
        default: {
          thumbnailUri: picture('challenge'),
          description: '미션하고 경품 받기',
          subTitle: '매일 열리는 챌린지',
        },
      },
    },
    contents: [
      {
        type: 'Image',
        params: {
          uri: picture('challenge'),
          height: 380,
          lottie: { name: 'challenge_top_100' },
          slide: {
            images: [1, 2, 3, 4].map((round) => ({ uri: picture(`prizeSlide_${round}`) })),
            height: 200,
            bottom: 24,
          },
          event: { type: 'anchor', params: { index: GIVEAWAY_ROW } },
          completeParams: { uri: picture('challengeDone'), lottie: { name: 'sticker_confetti' } },
        },
      },
      { type: 'Image', params: { uri: picture('questTitle'), height: 84, backgroundColor: SKY } },
      {
        type: 'Quest',
        params: {
          backgroundColor: SKY,
          navigationButtonBackgroundColor: BLUE,
          completedButtonBackgroundColor: '#8f8f8f',
        },
      },
      { type: 'Image', params: { uri: picture('giveawayTitle'), height: 90, backgroundColor: SKY } },
      {
        type: 'Giveaway',
        params: {
          backgroundColor: SKY,
          cardBackgroundColor: '#ffffff',
          buttonBackgroundColor: BLUE,
          event: {
            type: 'applyTimeEvent',
            params: {
              beforeQuestComplete: {
                mainTitle: '오늘의 미션이 남았어요',
                subTitle: '미션을 마치면 응모할 수 있어요',
              },
              duplicated: { mainTitle: '이미 응모했어요', subTitle: '다음 경품을 기다려 주세요' },
              success: applied,
              successLast: applied,
            },
          },
        },
      },
      { type: 'Blank', params: { size: 10, backgroundColor: SKY } },
      {
        type: 'Image',
        params: {
          uri: picture('myGiveaways'),
          log: { name: 'Event_qd_click_history' },
          event: {
            type: 'appliedGiveaways',
            params: {
              title: '내 응모 내역',
              emptyTitle: '아직 응모한 경품이 없어요',
              emptyText: '미션을 마치고 응모해 보세요',
            },
          },
        },
      },
      { type: 'Image', params: { uri: picture('challengeNotes') } },
    ],
  },
];

/**
 * Ties a quest to its how-to card: the id goes into the entry and into the picture name, so quest
 * 2 shows howTo_2. The const assertion keeps 'viewImage' a literal type, not a plain string.
 */
const howTo = (id: number) =>
  ({ id, event: { type: 'viewImage', params: { uri: picture(`howTo_${id}`) } } }) as const;

/**
 * The ids follow the rows of howTos, so reordering one list without the other shows the wrong
 * card. Only the second quest turns on visible progress, and its text has a {0} for the count.
 */
export const questFile = (): QuestClientMeta[] => [
  { ...howTo(1), desc: '궁금한 화장품 검색하기', link: { link: 'search_keyword' } },
  { ...howTo(2), desc: '화장품 {0}개 찜하기', isVisibleProgress: true, link: { link: 'rank' } },
  { ...howTo(3), desc: '피드 글에 좋아요 누르기', link: { link: 'image_feeds', feedId: FIRST_POST } },
];
