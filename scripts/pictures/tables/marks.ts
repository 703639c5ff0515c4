/*
 * Draws the marks that show a state: ticks, check boxes, hearts, thumbs, stars and bookmarks,
 * mostly in pairs of on and off. Short helpers fix the look of a kind, so that chosen and free
 * give the two sides of a check box, and outline and thumb set how large the shape is drawn within
 * its canvas. The table then only picks size and colour. Both sides of a pair should keep the same
 * canvas size, or the layout jumps when the state changes.
 */
import {
  bloom,
  blue,
  emoji,
  gray,
  ink,
  line,
  pale,
  picture,
  pink,
  place,
  red,
  white,
  yellow,
  type Pictures,
} from '../draw';
import { disc, halfStar, heart, star, tick } from '../shapes';

/** See-through, so that an empty star is faint on dark pages too. */
const faint = 'rgba(150,150,150,0.26)';

/**
 * Near-black ground for chosen marks that do not use the accent.
 */
const dark = '#2c2c2c';
/**
 * The tick scales with the disc: a disc of 20 gets a tick of 12.4. The disabled box in the table
 * writes that 12.4 out, so change both together.
 */
const chosen = (size: number, fill: string) => disc(size, fill, tick(size * 0.62, white));
/** On large discs the plain accent would shout. */
const grand = (size: number) => {
  // The disc is filled with the bloom gradient here, but its body only refers to the gradient and
  // does not define it.
  const { width, height, body } = chosen(size, bloom.paint);
  // Wraps the disc again at the same size to add the definition. Without it the fill would point
  // at nothing.
  return picture(width, height, `<defs>${bloom.define}</defs>`, body);
};
/**
 * The empty counterpart of chosen: the same disc in white with a pale edge and no tick.
 */
const free = (size: number) => disc(size, white, undefined, pale);
/**
 * The heart is drawn at 92 percent of the canvas, 22.08 of 24, close to the 22.5 of the filled
 * pink hearts, so the two look alike in size. A fill is given only where the ground must not show
 * through.
 */
const outline = (size: number, paint: string, fill = 'none') => heart(size, fill, paint, size * 0.92);
/**
 * Drawn at 90 percent, so 21.6 on a canvas of 24. The fill tints the inside for the chosen state.
 */
const thumb = (size: number, paint: string, fill = 'none') =>
  line('thumbs-up', size, paint, { fill, drawn: size * 0.9 });

/**
 * The half star takes the same yellow and faint as the full and the empty one of 28, so that the
 * three match side by side in a rating.
 */
export const marks: Pictures = {
  check: tick(24, ink),
  check_blue: tick(12, blue),
  check_red: tick(12, red),
  check_selected: chosen(20, pink),
  check_20_selected: chosen(20, dark),
  check_20_unselected: free(20),
  check_20_unselected_pink: chosen(20, pink),
  check_20_chk_20_on: chosen(20, pink),
  check_20_disabled: disc(20, '#ededed', tick(12.4, '#cccccc')),
  icon_checkbox_default: free(20),
  radio_button_default: free(20),
  icon_agree_on: chosen(24, pink),
  icon_agree_default: free(24),
  icon_alarm_ok: tick(24, ink),
  icon_check_sub_category: chosen(20, pink),
  icon_photo_select_inactive: disc(20, 'rgba(0,0,0,0.25)', undefined, white),
  ic_check_on: chosen(24, pink),
  ic_check_off: free(24),
  img_check_pink_28: chosen(28, pink),
  icon_complete: grand(55),
  big_check: picture(
    110,
    110,
    place(grand(88), 11, 13),
    place(emoji('sparkles', 30), 80, 2),
    place(emoji('sparkles', 20), 2, 84),
  ),
  ic_12_checkmark: tick(12, ink),
  ic_12_checkmark_dark: tick(12, dark),
  ic_12_checkmark_gray: tick(12, '#cccccc'),
  ic_12_checkmark_white: tick(12, white),
  ic_12_white_checkmark: tick(12, white),
  ic_12_checkmark_pink: tick(12, pink),
  ic_12_checkmark_blue: tick(12, blue),
  ic_12_checkmark_red: tick(12, red),
  icon_w_check: tick(24, white),
  icon_y_check: tick(24, yellow),
  btn_follow: disc(18, pink, line('plus', 12, white), white),
  btn_following: disc(18, dark, tick(11, white), white),
  ic_required: picture(12, 12, `<circle cx="6" cy="6" r="2.2" fill="${pink}"/>`),
  icon_red_dot: disc(5, red),

  icon_like_pink: heart(24, pink, undefined, 22.5),
  icon_bt_20_like_on: heart(24, pink, undefined, 22.5),
  ic_24_zzim_on: heart(24, pink, undefined, 22.5),
  ic_video_zzim_on: heart(24, pink, undefined, 22.5),
  zzim_on_big: heart(100, pink),
  icon_like_black: outline(24, ink),
  ic_24_zzim: outline(24, ink),
  ic_24_zzim_off_icon: outline(24, gray),
  ic_24_zzim_dark: outline(24, white),
  ic_video_zzim_off: outline(24, white),
  ic_24_zzim_bg_w: outline(24, '#cccccc', white),
  ic_14_like: outline(14, ink),

  icon_like_thumb_on: thumb(24, pink, '#ffd5ff'),
  icon_like_thumb_off: thumb(24, ink),
  icon_reaction_on: thumb(24, pink, '#ffd5ff'),
  icon_reaction_off: thumb(24, ink),
  ic_24_reaction_on_new: thumb(24, pink, '#ffd5ff'),
  ic_24_reaction_dark: thumb(24, gray),
  ic_24_reaction_dard_new: thumb(24, white),
  icon_rozoza_review_like_button_white: thumb(24, white),
  icon_expect_on: line('flame', 24, pink, { drawn: 22 }),
  icon_expect_off: line('flame', 24, ink, { drawn: 22 }),
  ic_24_scrap_on: line('bookmark', 24, pink, { fill: pink }),
  ic_24_scrap_dark: line('bookmark', 24, white),

  ic_28_star_yellow: star(28, yellow),
  ic_28_star_gray: star(28, faint),
  ic_28_star_half: halfStar(28, yellow, faint),
  ic_28_star_black: star(28, ink),
  review_ic_yellow_star: star(40, yellow),
  review_ic_gray_star: star(40, '#e6e6e6'),
  icon_rozoza_review_yellow_star: star(42, yellow),
  icon_rozoza_review_star_white: star(42, '#ededed'),
  icon_rozoza_review_gray_star: star(24, faint),
  icon_rozoza_review_small_star: star(12, yellow),
};
