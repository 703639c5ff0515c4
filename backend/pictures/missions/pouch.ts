/*
 * Draws the pictures of the first-day pouch event and builds the settings of its page. A place,
 * counted from 0, links everything: it picks the category, its name, its candidate cosmetics and
 * the pictures numbered after it. The order of pouchCandidates therefore has to follow that of
 * pouch.categories. Positions and sizes in the settings repeat those of the drawings and change
 * along with them.
 */
import type { DailyGoodsEventMeta } from '../../../src/entities/mission/settings/pouch';
import { world } from '../../world';
import { pouch } from '../../world/missions';
import { brandNameOf, pouchCandidates } from '../../world/missions/progress';
import { pictogram } from '../icons';
import { box } from '../sketch';
import {
  board,
  button,
  GREY,
  halo,
  headline,
  INK,
  notes,
  picture,
  PINK,
  product,
  sheet,
  words,
  type Drawings,
} from './parts';

/**
 * Also the ground of the slides, so they blend into the top board they lie on.
 */
const ROSE = '#ffe3ef';
/**
 * The positions of the categories, 0 for the first; they become the numbers in the slide names.
 */
const places = pouch.categories.map((_, place) => place);
/**
 * Gives an empty string when the category is not found, so a cell or a title loses its name but is
 * still made.
 */
const nameAt = (place: number) => world.categories.get(pouch.categories[place] ?? 0)?.name ?? '';

export const pouchDrawings: Drawings = {
  /** The button that floats on Home. */
  pouch: () =>
    sheet(172, 138, () => [
      // A ground of its own: it floats over anything.
      `<circle cx="86" cy="60" r="52" fill="#ffffff" stroke="${PINK}" stroke-width="2"/>`,
      pictogram('lipstick', 74, 40, 40),
      pictogram('sparkles', 106, 32, 22),
      pictogram('clutch-bag', 86, 66, 64),
      box(22, 102, 128, 30, 15, PINK),
      words(122, '첫날 파우치 받기', 14, '#ffffff', 86),
    ]),
  // The headline's last baseline is at 120 (50 + 70), which leaves the lower part of the board,
  // from 140 to 340, free for the 200-point slides.
  pouchTop: () =>
    board(
      340,
      [ROSE],
      headline(50, '가입 첫날에만 열려요', '내 마음대로 파우치', '세 가지를 골라 담으면 추첨해서 드려요'),
    ),
  // Two candidates stand at x 124 and 236, evenly around the centre at 180, and overlap a little
  // at a size of 170. A third would be centred at 348 and run off the sheet. A place without
  // candidates leaves only the halo.
  pouchSlide_: (place) =>
    sheet(360, 200, (sketch) => [
      box(0, 0, 360, 200, 0, ROSE),
      halo(180, 104, 92),
      ...(pouchCandidates()[place] ?? []).map((cosmetic, side) =>
        product(sketch, cosmetic, 124 + side * 112, 102, 170),
      ),
    ]),
  // The white card measures 330 by 251, the same as pouchDone, which can so cover it exactly once
  // the application is in.
  pouchBoard: () =>
    board(
      366,
      [ROSE],
      words(52, '파우치를 채워 보세요', 22, INK),
      words(78, '칸마다 하나씩 고를 수 있어요', 14),
      box(15, 100, 330, 251, 16, '#ffffff'),
    ),
  // An empty slot for one category. Its 90 by 176 is repeated as imageStyle in pouchFile.
  pouchCell_: (place) =>
    sheet(90, 176, () => [
      box(1, 1, 88, 174, 8, '#fff6fa', 'stroke="#f5b5d2" stroke-dasharray="5 4"'),
      words(88, '+', 34, '#f08fbd', 45),
      words(114, nameAt(place), 13, GREY, 45),
    ]),
  // A dark veil at 72 percent opacity, so the chosen cosmetics stay visible beneath it.
  pouchDone: () =>
    sheet(330, 251, () => [
      box(0, 0, 330, 251, 16, INK, 'opacity=".72"'),
      pictogram('party-popper', 165, 102, 64),
      words(170, '응모 완료', 22, '#ffffff', 165),
    ]),
  // Leaves room for two buttons placed from the bottom of its 200 points: the apply button spans
  // 56 to 110 and the list button 120 to 168.
  pouchApply: () => board(200, [ROSE], words(34, '다 담았다면 응모해 주세요', 16, INK)),
  pouchButton: () => button(280, 54, '파우치 응모하기'),
  pouchApplied: () => button(280, 54, '응모 완료', '#8f8f8f'),
  pouchList: () => button(280, 48, '응모 내역 보기', '#ffffff', INK),
  pouchTime: () => board(170, ['#f1e8ff'], words(56, '응모 마감까지', 20, INK)),
  // Only the pill and the clock are drawn; the middle stays empty for the running time. The height
  // of 56 is the one given in the NoticeBoard settings.
  pouchTimer: () =>
    sheet(360, 56, () => [box(55, 0, 250, 56, 28, '#ffffff'), pictogram('alarm-clock', 84, 28, 24)]),
  // The lower part is left free for the button, which the settings put at 92 to 136 of the 160
  // points.
  pouchBanner: () =>
    board(
      160,
      ['#fff4dc'],
      words(48, '출석체크 선물도 있어요', 20, INK),
      words(72, '매일 도장 찍고 쇼핑머니 받아요', 14),
    ),
  pouchToAttendance: () => button(220, 44, '출석체크 하러 가기', INK),
  pouchNotes: () =>
    notes('가입하고 24시간 동안 한 번 응모할 수 있어요.', '응모한 뒤에는 담은 화장품을 바꿀 수 없어요.'),
  // Shows the first candidate of each place at x 62, 150 and 238, a row centred on the 300-point
  // sheet for three categories. A place without candidates is skipped and leaves its gap, because
  // the position comes from the place.
  intro: () =>
    sheet(300, 320, (sketch) => [
      box(0, 0, 300, 320, 0, ROSE),
      halo(150, 136, 104),
      ...pouchCandidates().flatMap(([first], place) =>
        first ? product(sketch, first, 62 + place * 88, 134, 130) : [],
      ),
      words(274, '컬러를 고르고', 16, INK, 150),
      words(298, '‘내 파우치에 담기’를 눌러요', 16, PINK, 150),
    ]),
};

/**
 * pouchBoardIndex and applyBoardIndex are positions in contents, counted from 0, so inserting a
 * section before those boards means raising them. pouchGoods is keyed by category id, and the
 * PouchBoard entry lists the same ids as cateId. Several texts say three items in words, so
 * changing the number of categories means editing them too.
 */
export const pouchFile = (): DailyGoodsEventMeta[] => [
  {
    pouchBoardIndex: 1,
    applyBoardIndex: 2,
    pouchGoods: Object.fromEntries(
      pouchCandidates().map((offered, place) => [
        pouch.categories[place],
        {
          titleText: `어떤 [[color=${PINK}]]${nameAt(place)}[[/color]] 담을까요?`,
          goods: offered.map((goods) => ({
            shopId: goods.shopId,
            goodsNo: goods.goodsNo,
            brandName: brandNameOf(goods),
            goodsNm: goods.name,
          })),
        },
      ]),
    ),
    contents: [
      {
        type: 'MainTopBoard',
        info: {
          backgroundImageUri: picture('pouchTop'),
          backgroundImageHeight: 340,
          images: {
            height: 200,
            bottom: 0,
            left: 0,
            uriList: places.map((place) => picture(`pouchSlide_${place}`)),
          },
          loop: true,
          playIntervalTime: 1500,
        },
      },
      {
        type: 'PouchBoard',
        info: {
          backgroundImageUri: picture('pouchBoard'),
          containerStyle: { top: 115, left: 0, paddingLeft: 30, paddingRight: 30, gridNum: 3 },
          pouchGoodsInfos: {
            pouchGoods: pouch.categories.map((cateId, place) => ({
              cateId,
              imageUri: picture(`pouchCell_${place}`),
            })),
            imageStyle: { width: 90, height: 176, marginTop: 10 },
          },
          completedBackgroundUri: picture('pouchDone'),
        },
      },
      {
        type: 'EventApplyBoard',
        info: {
          backgroundImageUri: picture('pouchApply'),
          beforeApplyButtonImageUri: picture('pouchButton'),
          afterApplyButtonImageUri: picture('pouchApplied'),
          showListButtonImageUri: picture('pouchList'),
          applyButtonStyle: { bottom: 90, left: 40, width: 280, height: 54 },
          showButtonStyle: { bottom: 32, left: 40, width: 280, height: 48 },
        },
      },
      {
        type: 'NoticeBoard',
        info: {
          backgroundImageUri: picture('pouchTime'),
          timerImageUri: picture('pouchTimer'),
          top: 80,
          left: 0,
          height: 56,
        },
      },
      {
        type: 'Banner',
        info: {
          backgroundImageUri: picture('pouchBanner'),
          buttonImage: { uri: picture('pouchToAttendance'), top: 92, left: 70, width: 220, height: 44 },
        },
      },
      { type: 'Image', info: { uri: picture('pouchNotes') } },
    ],
    beforeCompletedPopup: {
      title: '파우치에 빈칸이 있어요',
      subTitle: `[[color=${PINK}]]세 가지[[/color]]를 모두 담아 주세요`,
      buttonText: '마저 고르기',
      defaultButtonText: '확인',
    },
    applyCompletedPopup: {
      title: '응모했어요!',
      subTitle: '당첨되면 알려 드릴게요',
      buttonText: '출석체크 하러 가기',
      defaultButtonText: '확인',
    },
  },
];
