/*
 * Draws the small worded signs: number badges, ranking flags, tags, stickers and tooltips, each
 * stored under its picture name. Flat tags go through pill and pointed ones mostly through bubble,
 * while badges, rank and sticker lay letters on a shape of their own. Shared colour sets are
 * spread into the options of a tag. Widths, heights and letter sizes are written by hand beside
 * the words, and nothing here measures a text, so a longer wording needs its box looked at again.
 */
import { color } from '../../../src/theme/colors';
import {
  centred,
  circle,
  emoji,
  ink,
  picture,
  pink,
  rect,
  red,
  sky,
  white,
  yellow,
  type Pictures,
} from '../draw';
import { letters } from '../lettering';
import { bubble, dot, pill } from '../signs';

/**
 * Colour sets for the square-cornered tags. They are spread first and the size is added after, so
 * a tag can override a value without changing the shared set. Where a set is passed as it is, as
 * for label_gift, the letter size is left to pill.
 */
const soft = { fill: '#fff0ff', text: pink, r: 3 };
const cold = { fill: '#eaf3ff', text: color.blue1, r: 3 };
const plain = { fill: '#f3f3f3', text: '#666666', r: 3 };
/**
 * Makes ten round badges at once, as entries to spread into a table. The index runs from 0 to 9
 * but names and numbers from 1 to 10, so number_y_mont_ gives number_y_mont_1 up to
 * number_y_mont_10. The last one has two digits, so its letters shrink from 14 to 12 to fit the
 * same disc.
 */
const badges = (family: string, fill: string, text: string) =>
  Object.fromEntries(
    Array.from({ length: 10 }, (_, index) => [
      `${family}${index + 1}`,
      picture(
        24,
        24,
        circle(12, 12, 12, fill),
        letters(`${index + 1}`, 12, 12, { size: index === 9 ? 12 : 14, fill: text, face: 'number' }),
      ),
    ]),
  );

/** A flag that hangs from the upper corner of a ranked card. */
const rank = (place: string, fill: string) =>
  picture(
    22,
    26,
    `<path d="M0 0h18c2.2 0 4 1.8 4 4v20.5c0 1.1-1.2 1.8-2.1 1.2L11 20.5l-8.9 5.2C1.2 26.3 0 25.600 0 24.5z" fill="${fill}"/>`,
    letters(place, 11, 10.5, { size: 13, fill: white, face: 'number' }),
  );

/** A round sticker for what members can take part in. */
const sticker = (thing: string, words: string, fill: string) =>
  picture(
    83,
    85,
    circle(41.5, 42.5, 40, fill),
    circle(41.5, 42.5, 36, 'none', `stroke="${white}" stroke-dasharray="2 3" opacity=".7"`),
    centred(emoji(thing, 34), 41.5, 32),
    letters(words, 41.5, 61, { size: 13, fill: white }),
  );
/**
 * A plain pink plate with a pointer below and no words on it. The plate ends 4 above the foot and
 * the pointer starts 5 above it, so they overlap by 1 and no seam shows. For 37 by 20 the plate is
 * 16 high, and the pointer runs from 14.5, 15 down to its tip at 18.5, 20, the middle of the lower
 * edge.
 */
const bar = (width: number, height: number) =>
  picture(
    width,
    height,
    rect(0, 0, width, height - 4, 7, pink),
    `<path d="M${width / 2 - 4} ${height - 5}h8l-4 5z" fill="${pink}"/>`,
  );

/**
 * Some names share one drawing, such as gnb_new and pink_new, so a change to one look may have to
 * be made in two places. A line break inside a bubble's words is set by hand, and those bubbles
 * are given more height or smaller letters. The two maxDiscount pills keep the same size, radius
 * and letter size, so switching between them moves nothing.
 */
export const labels: Pictures = {
  ...badges('number_y_mont_', yellow, ink),
  ...badges('number_w_mont_', white, ink),
  icon_ranking_1: rank('1', pink),
  icon_ranking_2: rank('2', '#b05cff'),
  icon_ranking_3: rank('3', '#7f8cff'),

  gnb_new: dot(14, 'N', pink),
  pink_new: dot(14, 'N', pink),
  ic_etc_new: dot(14, 'N', red),

  cosmetic_tag_E: pill(34, 16, '한정판', { ...soft, size: 9 }),
  cosmetic_tag_D: pill(26, 16, '단종', { ...plain, size: 9 }),
  cosmetic_tag_N: pill(28, 16, 'NEW', { ...soft, size: 9 }),
  cosmetic_tag_R: pill(34, 16, '리뉴얼', { ...cold, size: 9 }),

  label_soldOut: pill(40, 16, '품절', plain),
  label_freeDelivery: pill(46, 16, '무료배송', { ...cold, size: 9.5 }),
  label_gift: pill(34, 16, '증정', soft),
  label_only: pill(40, 16, '단독', { fill: ink, r: 3, size: 9.5 }),
  onSale: pill(36, 18, '판매중', { fill: pink, r: 4, size: 10 }),
  productReview: pill(52, 20, '구매 리뷰', { ...cold, size: 10.5 }),
  tooltip_share_cosmetics_uri: pill(50, 18, '무료배송', { ...cold, size: 10 }),
  appliedInOtherProduct: pill(78, 18, '다른 상품에 적용', { fill: '#929292', r: 4, size: 9.5 }),
  applidCouponLabel: pill(68, 24, '쿠폰 적용', {
    fill: white,
    text: ink,
    border: color.gray_150,
    r: 5,
    size: 11.5,
  }),
  updateCouponLabel: pill(68, 24, '쿠폰 변경', {
    fill: '#fff0ff',
    text: pink,
    border: pink,
    r: 5,
    size: 11.5,
  }),
  matching_deal_icon: pill(62, 18, '매칭할인', { fill: color.blue1, r: 4, size: 10.5 }),
  ad: pill(22, 14, 'AD', { fill: 'rgba(0,0,0,0.35)', r: 3, size: 9 }),
  defaultAd: pill(19, 13, 'AD', { fill: white, text: '#929292', border: color.gray_c, r: 3, size: 8 }),
  img_beta_blue: pill(35, 16, 'BETA', { fill: color.blue1, size: 9 }),
  img_beta_white: pill(35, 16, 'BETA', { fill: white, text: color.blue1, size: 9 }),

  icon_trend_new_recruiting: pill(43, 20, '모집중', { fill: pink, r: 5, size: 11 }),
  icon_trend_recruiting_cosmetic: pill(46, 20, '체험단', { fill: pink, r: 5, size: 11 }),
  icon_trend_sampling_tag: pill(46, 20, '샘플링', { fill: color.purple, r: 5, size: 11 }),
  icon_trend_survey_cosmetic: pill(46, 20, '설문', { fill: sky, r: 5, size: 11 }),
  icon_trend_recruiting: sticker('lotion-bottle', '체험단 모집', '#f45fd8'),
  tag_big_sampling: sticker('wrapped-gift', '샘플 신청', color.purple),
  tag_big_survey: sticker('memo', '설문 참여', sky),

  img_vs: pill(48, 28, 'VS', { fill: ink, size: 15 }),
  feed_versus_A: pill(28, 28, 'A', { fill: pink, size: 15 }),
  feed_versus_B: pill(28, 28, 'B', { fill: color.blue1, size: 15 }),

  img_progress_big: bar(37, 20),
  img_progress_small: bar(30, 20),
  img_progress_small_big: bar(30, 18),
  img_progress_small_small: bar(25, 18),

  autoEvent_tooltip: bubble(180, 46, '당첨 소식은 발표일에\n알림으로 알려 드려요', {
    tail: 0.85,
    edge: 'top',
  }),
  cosmetics_tooltip: bubble(136, 33, '내 퍼스널컬러로 골라봐요', { size: 11, tail: 0.2 }),
  icon_cosmetic_option_tooltip: bubble(136, 28, '옵션을 골라 볼 수 있어요', {
    size: 10.5,
    edge: 'top',
    tail: 0.3,
  }),
  icon_newUser_tooltip_1: bubble(148, 54, '나에게 어울리는 색,\n여기서 찾아봐요', {}),
  icon_newUser_tooltip_2: bubble(206, 42, '제품을 눌러 성분과 리뷰를 봐요', {}),
  icon_newUser_tooltip_3: bubble(191, 42, '제품이 나오는 장면부터 봐요', {}),
  icon_newUser_tooltip_4: bubble(184, 42, '탭을 눌러 더 많은 정보를 봐요', {}),
  icon_newUser_tooltip_5: bubble(169, 54, '크리에이터의 솔직한\n사용기를 만나 봐요', {}),
  icon_newUser_tooltip_6: bubble(150, 42, '색상을 골라 비교해 봐요', {}),
  new_video_tooltip: bubble(170, 36, '눌러서 그 장면부터 봐요', { fill: pink, tail: 0.85 }),
  popup_go_pouch: bubble(150, 36, '파우치를 구경해 봐요', { fill: ink, edge: 'top', tail: 0.2 }),
  buyConfirm: bubble(122, 42, '잘 받으셨다면\n구매확정해 주세요', { size: 10.5, tail: 0.66 }),
  reviewPointNotice: bubble(122, 36, '리뷰 쓰고 포인트 받아요', { size: 10.5, fill: pink }),
  review_tooltip_center: bubble(95, 30, '리뷰를 남겨 봐요', { size: 10.5, edge: 'top', fill: pink }),
  tooltip_follow_v2: bubble(160, 36, '팔로우하고 소식을 받아요', { fill: pink }),
  maxDiscount_on: picture(
    120,
    28,
    pill(120, 28, '최대 할인 적용됨', { fill: '#fff0ff', text: pink, border: pink, r: 14, size: 12 }).body,
  ),
  maxDiscount_off: pill(120, 28, '최대 할인 적용', {
    fill: white,
    text: ink,
    border: color.gray_150,
    r: 14,
    size: 12,
  }),
};
