/*
 * Builds the button, card, toast and tooltip pictures, with their Korean words drawn in as
 * outlines. Plain buttons come from `pill` and its two variants, `outlined` and `invitation`,
 * while richer ones place emojis, the mascot and lettering by hand in a fixed box. Text does not
 * wrap or shrink to fit, so a longer wording needs a new size or position. Pictures painted with
 * `bloom` have to carry its definition too, or the paint refers to nothing.
 */
import { color } from '../../../src/theme/colors';
import { centred, emoji, bloom, ink, line, picture, pink, place, rect, white, type Pictures } from '../draw';
import { letters } from '../lettering';
import { mascot } from '../mascot';
import { bubble, invitation, pill } from '../signs';

/**
 * The border colour makes `pill` draw its rectangle half a unit inwards, so the one-unit line is
 * not cut off at the edge of the picture.
 */
const outlined = (width: number, height: number, words: string, size = 13) =>
  pill(width, height, words, { fill: white, text: ink, border: color.gray_150, r: 10, size });

/** An offer on a card: what it is, and what a press does. */
const offer = (height: number, thing: string, title: string, action: string, fill: string) =>
  picture(
    300,
    height,
    rect(0, 0, 300, height, 16, white),
    centred(emoji(thing, 40), 42, height / 2 - 22, 40),
    letters(title, 74, height / 2 - 22, { size: 16, anchor: 'start' }),
    place(pill(268, 40, action, { fill, r: 10, size: 14 }), 16, height - 54),
  );

/** The app writes its label over it. */
const applyGround = picture(138, 40, `<defs>${bloom.define}</defs>`, rect(0, 0, 138, 40, 0, bloom.paint));

/**
 * Positions are worked out by hand from each box. In `feedWrite` the icon of 18 starts at y 11, so
 * its middle is 20, the same line as the words. The `applyButton` cards hang their button from the
 * bottom: at height 136 it runs from 82 to 122, and the title sits at 46. A new height therefore
 * moves both, and a much lower card would bring them together.
 */
export const buttons: Pictures = {
  btn_ok: pill(160, 44, '확인', { fill: ink, r: 10, size: 15 }),
  btn_review_like: invitation(160, 50, '네, 정말 좋아요!'),
  btn_review_write: invitation(160, 50, '리뷰 남기러 가기'),
  btn_review_ask: invitation(160, 50, '의견 보내기'),
  button_36_px_pink_gray: outlined(84, 36, '배송지 변경'),
  button_50_px_update: invitation(250, 50, '업데이트하기', 16),
  button_50_px_write_review: invitation(160, 50, '리뷰 쓰러 가기'),
  button_apply_recruiting: applyGround,
  button_apply_sampling: applyGround,
  button_apply_survey: applyGround,
  feedWrite: picture(
    100,
    40,
    `<defs>${bloom.define}</defs>`,
    rect(0, 0, 100, 40, 20, bloom.paint),
    place(line('pencil-line', 18, white), 18, 11),
    letters('글쓰기', 61, 20, { size: 14, fill: white }),
  ),
  cosmeticMatchingBtn: picture(
    300,
    46,
    rect(0.5, 0.5, 299, 45, 22.5, '#f6f2ff', `stroke="${color.purple}" stroke-opacity=".35"`),
    centred(mascot('curious', 34), 66, 22, 34),
    letters('나에게 잘 맞을까요? 매칭해 보기', 88, 23, { size: 13.5, fill: color.purple, anchor: 'start' }),
  ),
  matching_deal_btn_large: picture(
    330,
    46,
    centred(emoji('ticket', 24), 78, 23, 24),
    letters('매칭하고 할인 쿠폰 받기', 98, 23, { size: 15, fill: color.blue1, anchor: 'start' }),
  ),
  pcolor_guide: pill(107, 36, '선택 가이드', { fill: 'rgba(0,0,0,0.5)', size: 13 }),
  fortune_cookie_action_button: picture(
    71,
    69,
    centred(emoji('fortune-cookie', 50), 35.5, 28, 50),
    place(pill(67, 20, '오늘의 운세', { fill: color.purple, size: 10.5 }), 2, 46),
  ),

  applyButton_1: offer(136, 'mobile-phone', '1. 앱을 설치해 주세요', '설치하러 가기', color.blue1),
  applyButton_2: offer(112, 'ticket', '2. 쿠폰을 신청해 주세요', 'ID 남기기', pink),
  applyButton_3: offer(112, 'linked-paperclips', '3. 쿠폰을 등록해 주세요', '쿠폰번호 복사', ink),
  applyButton_soldOut: offer(
    112,
    'linked-paperclips',
    '준비한 쿠폰이 모두 나갔어요',
    '받은 쿠폰번호 복사',
    ink,
  ),

  toast_2: picture(
    360,
    90,
    rect(15, 12, 330, 66, 14, ink),
    centred(mascot('proud', 50), 48, 44, 50),
    letters('오늘도 만나서 반가워요!', 84, 36, { size: 14, fill: white, anchor: 'start' }),
    letters('출석 도장 찍고 선물 받아 가세요', 84, 56, {
      size: 12,
      fill: '#cccccc',
      face: 'regular',
      anchor: 'start',
    }),
  ),
  video_timejump_tooltip: picture(
    360,
    54,
    place(bubble(250, 40, '장면을 고르면 바로 넘어가요', { fill: ink, tail: 0.15 }), 15, 6),
  ),
};
