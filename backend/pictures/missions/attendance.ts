/*
 * Draws the pictures of the attendance event and builds the settings that place them on its page
 * and in its popups. Both halves read the same attendance record, so the number of days, the
 * prizes and the event id agree between picture and page. The settings refer to drawings by name,
 * so renaming a key on one side breaks the link on the other. Sizes are repeated by hand in both
 * halves and have to be changed together.
 */
import type { AttendanceEventMeta, PrizeButton } from '../../../src/containers/Missions/attendance/settings';
import { DAY } from '../../time';
import { now } from '../../world';
import { attendance, dayOf } from '../../world/missions';
import { pictogram } from '../icons';
import { box } from '../sketch';
import {
  address,
  board,
  button,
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
 * Groups the digits, so 1400 becomes "1,400원". The default of 0 covers days that have no entry
 * among the prizes.
 */
const won = (amount = 0) => `${amount.toLocaleString('ko')}원`;
/**
 * Object keys are strings; they become numbers here so that they can be handed on as day numbers.
 */
const prizeDays = Object.keys(attendance.prizes).map(Number);
/**
 * Shared by the alarm strip on the page and the popup button of day 6, so both set the same alarm
 * key.
 */
const alarm = { eventKey: `daily:${attendance.id}`, eventAlarmNextMonth: true };

/**
 * One cell of the stamp board, 64 by 84: a disc with the day's label under it. An earned cell
 * shows a tick in place of its content, so the prize amount is visible only before the stamp.
 */
const stamp = (day: number, isEarned: boolean) =>
  sheet(64, 84, () => {
    const prize = attendance.prizes[day];
    // A day with a prize shows a coin and the amount, any other day its bare number. A prize of 0
    // counts as no prize here.
    const open = prize
      ? pictogram('coin', 32, 24, 24) + words(51, won(prize), 11, INK, 32)
      : words(39, `${day}`, 20, '#c9b99a', 32);
    return [
      `<circle cx="32" cy="32" r="31" fill="${isEarned ? PINK : '#fff4dc'}"/>`,
      isEarned
        ? '<path d="M20 33l8 8 16-17" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>'
        : open,
      words(81, `${day}일째`, 12, isEarned ? PINK : '#767676', 32),
    ];
  });

const head = (thing: string) =>
  sheet(220, 120, () => [pictogram(thing, 110, 66, 100), pictogram('sparkles', 178, 36, 30)]);

/**
 * Keys that end in an underscore are series: the number at the end of the requested file name
 * arrives as the day. The other drawings ignore that argument.
 */
export const attendanceDrawings: Drawings = {
  attendance: () =>
    board(
      430,
      ['#ffeec4', '#ffe0d6'],
      headline(80, '8일 출석체크', '매일매일 도장 쾅', '여덟 번 출석하면 쇼핑머니 1,400원'),
      halo(180, 256, 80),
      pictogram('spiral-calendar', 180, 256, 104),
    ),
  // Both states of the button measure 260 by 54, the same as the event area in attendanceFile, so
  // swapping one for the other moves nothing. With left at 50 the button is centred on the
  // 360-point page (50 + 260 + 50).
  stampButton: () => button(260, 54, '오늘의 도장 찍기'),
  stampedButton: () => button(260, 54, '출석 완료', '#8f8f8f'),
  stampBoard: () =>
    board(310, ['#ffe0d6'], box(15, 0, 330, 286, 18, '#ffffff'), words(42, '내 도장판', 18, INK)),
  stampOff_: (day) => stamp(day, false),
  stampOn_: (day) => stamp(day, true),
  // The last day of the event gets the money bag, earlier prize days the coin.
  stampPrize_: (day) => head(day === attendance.days ? 'money-bag' : 'coin'),
  stampHead: () => head('party-popper'),
  alarm: () => strip('#ece4fb', 'bell', '다음 출석체크 알림 받기', '새 이벤트가 열리면 알려 드려요 >'),
  toChallenge: () => strip('#dff3ff', 'trophy', '오늘의 미션도 해 볼까요?', '미션 마치고 경품 응모하기 >'),
  attendanceNotes: () =>
    notes(
      '도장은 하루에 한 번 찍을 수 있어요.',
      '하루 쉬어도 모은 도장은 그대로예요.',
      '쇼핑머니는 도장을 찍으면 바로 드려요.',
    ),
};

/**
 * The popup button for a prize day. A day without a prize would carry a value of 0 instead of
 * undefined.
 */
const money = (day: number): PrizeButton => ({
  type: 'shoppingMoney',
  title: '쇼핑하러 가기',
  link: { link: 'commerceHome' },
  shoppingMoneyInfo: { value: attendance.prizes[day] ?? 0, message: `출석체크 ${day}일 선물` },
});

/**
 * Builds an object keyed by prize day: with prize days 2 and 4, byPrizeDay(money) gives { 2:
 * money(2), 4: money(4) }.
 */
const byPrizeDay = <Value>(make: (day: number) => Value) =>
  Object.fromEntries(prizeDays.map((day) => [day, make(day)]));

/**
 * A function, so the dates are counted from now() at each call: the event ends 30 days ahead, and
 * the challenge strip's window opened 7 days ago. The stamp addresses are passed as bare prefixes,
 * without number or extension. In prizeButtonInfo the entries for days 2, 4 and 6 follow the
 * spread and therefore replace the shopping money button wherever one of those days is also a
 * prize day.
 */
export const attendanceFile = (): AttendanceEventMeta[] => [
  {
    ...versionGate,
    id: attendance.id,
    endEventDate: dayOf(now() + 30 * DAY),
    statusBarColor: '#ffeec4',
    share: { title: '매일매일 출석체크', desc: '도장 찍고 쇼핑머니 받아요', imageUri: picture('attendance') },
    contents: [
      {
        type: 'EventTopBoard',
        params: {
          ...topControls(),
          uri: picture('attendance'),
          backgroundImageHeight: 430,
          eventLimitDays: attendance.days,
          event: {
            params: {
              before: { uri: picture('stampButton') },
              completed: { uri: picture('stampedButton') },
              top: 352,
              left: 50,
              width: 260,
              height: 54,
            },
          },
        },
      },
      {
        type: 'EventBoard',
        params: {
          uri: picture('stampBoard'),
          top: 68,
          left: 0,
          paddingLeft: 34,
          paddingRight: 34,
          productsCount: attendance.days,
          gridNum: 4,
          beforeProductUri: address('stampOff_'),
          completedProductUri: address('stampOn_'),
          width: 64,
          height: 84,
        },
      },
      { type: 'AlarmButton', params: { uri: picture('alarm'), info: alarm } },
      {
        type: 'Image',
        params: {
          uri: picture('toChallenge'),
          navigation: { link: 'eventChallenge' },
          startDate: dayOf(now() - 7 * DAY),
          endDate: dayOf(now() + 30 * DAY),
        },
      },
      { type: 'Image', params: { uri: picture('attendanceNotes') } },
    ],
    popup: {
      prizeDays,
      prizePopupImageUri: address('stampPrize_'),
      defaultPopupImageUri: picture('stampHead'),
      mainTitle: '{0}일째 출석 완료!',
      customMainTitle: { [attendance.days]: '도장판을 다 채웠어요!' },
      defaultSubTitle: '내일 또 만나요',
      prizeNewSubTitle: byPrizeDay(
        (day) => `쇼핑머니 [[color=${PINK}]]${won(attendance.prizes[day])}[[/color]]을 드려요`,
      ),
      defaultButtonText: '확인',
      prizeButtonInfo: {
        ...byPrizeDay(money),
        2: { type: 'eventChallenge', title: '오늘의 미션 보기', link: 'challenge' },
        4: { type: 'link', title: '랭킹 구경하기', link: { link: 'rank' } },
        6: { type: 'alarm', title: '다음 이벤트 알림 받기', link: 'alarm', nextAlarmInfo: alarm },
      },
    },
  },
];
