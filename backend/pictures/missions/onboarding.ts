/*
 * Draws the pictures of the welcome event for new members and builds the settings of its page. Two
 * of the drawings are guide cards that the settings here do not mention. Unlike the attendance,
 * challenge and pouch settings, these are a single object and not a list.
 */
import type { MatchOnboardingMeta } from '../../../src/containers/Missions/onboarding/settings';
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
  PINK,
  sheet,
  strip,
  topControls,
  versionGate,
  words,
  type Drawings,
} from './parts';

/**
 * Three boxes for hours, minutes and seconds, centred at x 98.5, 180 and 261.5, so the middle one
 * lies on the centre of the page. They are built once, since nothing in them changes between
 * drawings.
 */
const cells = ['시간', '분', '초'].map((unit, place) => {
  const x = 98.5 + place * 81.5;
  return box(x - 31, 48, 62, 56, 12, '#ffffff') + words(124, unit, 12, GREY, x);
});

/**
 * A whole card as one picture: the cross and the pill at the bottom are only painted, so the
 * presses have to be handled by whoever shows it.
 */
const guide = (thing: string, title: string, line: string) =>
  sheet(310, 390, () => [
    box(0, 0, 310, 390, 0, '#fff0ff'),
    '<path d="M277 17l16 16m0-16l-16 16" stroke="#666" stroke-width="2" stroke-linecap="round"/>',
    words(82, title, 20, INK, 155),
    halo(155, 200, 80),
    pictogram(thing, 155, 200, 100),
    box(30, 312, 250, 48, 24, PINK),
    words(342, line, 16, '#ffffff', 155),
  ]);

export const onboardingDrawings: Drawings = {
  // The height of 370 is repeated as backgroundImageHeight in onboardingFile.
  welcome: () =>
    board(
      370,
      ['#ffe3fb', '#f1e8ff'],
      headline(80, '새 회원 웰컴 이벤트', '매칭하고 2,000원', '네 가지 매칭을 할 때마다 쇼핑머니를 드려요'),
      halo(180, 270, 84),
      pictogram('wrapped-gift', 180, 268, 112),
      pictogram('coin', 76, 300, 44),
      pictogram('coin', 284, 228, 36),
    ),
  timeTable: () => board(140, ['#f1e8ff'], words(30, '남은 시간', 16, INK), ...cells),
  toAttendance: () =>
    strip('#fff4dc', 'spiral-calendar', '출석체크도 있어요', '매일 도장 찍고 쇼핑머니 받기 >'),
  welcomeNotes: () =>
    notes('가입하고 48시간 동안 참여할 수 있어요.', '쇼핑머니는 매칭마다 한 번, 바로 드려요.'),
  // The name stops before a number: "skinMatchingGuide_v2.png" would arrive here with 2, which the
  // drawing ignores.
  skinMatchingGuide_v: () => guide('droplet', '퍼컬은 아는데 피부타입은?', '스킨매칭 하러 가기'),
  cosmeticMatchingGuide: () => guide('lotion-bottle', '크림 떨어졌는데 뭐 사지?', '화장품매칭 하러 가기'),
};

export const onboardingFile = (): MatchOnboardingMeta => ({
  ...versionGate,
  share: { title: '매칭하고 2,000원 받기', desc: '새 회원 웰컴 이벤트', imageUri: picture('welcome') },
  contents: [
    {
      type: 'EventTopBoard',
      params: { ...topControls(), backgroundImageUri: picture('welcome'), backgroundImageHeight: 370 },
    },
    { type: 'TimeTable', params: { uri: picture('timeTable'), height: 140, top: 56 } },
    { type: 'EventBoard' },
    { type: 'Image', params: { uri: picture('toAttendance'), navigation: { link: 'onboardingEventPage' } } },
    { type: 'Image', params: { uri: picture('welcomeNotes') } },
  ],
});
