/*
 * Draws a table of named pictures for the app's tools: menus, editing, players, the camera and
 * notifications. Most entries are one line icon with a size and a paint; the others set shapes,
 * text or an emoji inside a picture, or put a smaller picture on a coloured disc or tile. The
 * helpers above the table hold the forms that several entries share. The table is filled as the
 * module loads, so a helper or constant has to stand above it.
 */
import { color } from '../../../src/theme/colors';
import {
  centred,
  circle,
  emoji,
  gray,
  gradient,
  ink,
  line,
  pale,
  path,
  picture,
  pink,
  rect,
  red,
  stroke,
  white,
  type Pictures,
} from '../draw';
import { letters } from '../lettering';
import { disc, tile } from '../shapes';

/**
 * The light gray of switched-off states: `ic_20_move` has it where `ic_20_move_active` is in ink.
 * Don't mix it up with the imported `gray`: `ic_24_photo_gray` uses this one, `ic_24_info_gray`
 * the other.
 */
const quiet = '#cccccc';
/**
 * Black at 40 per cent, so that what lies behind stays visible while a white sign on top still
 * stands out.
 */
const veil = 'rgba(0,0,0,0.4)';

/** Players' signs: full shapes, because thin lines get lost over moving pictures. */
const play = (size: number, fill: string) => {
  // Takes fractions of the side, so one shape serves any size: with a size of 20, `at(0.32, 0.24)`
  // gives `6.4 4.8`.
  const at = (x: number, y: number) => `${size * x} ${size * y}`;
  // With a size of 40 the corners are 12.8 9.6, 30.4 20 and 12.8 30.4: an upright left edge and a
  // tip at half the height.
  const d = `M${at(0.32, 0.24)}L${at(0.76, 0.5)}L${at(0.32, 0.76)}Z`;
  // The stroke has the fill's colour, so it isn't seen as an outline: it rounds the corners and
  // thickens the sign by half its width. With a size of 40 it is 4 wide and reaches 2 beyond the
  // triangle.
  return picture(
    size,
    size,
    path(d, fill, `stroke="${fill}" stroke-width="${size * 0.1}" stroke-linejoin="round"`),
  );
};
/**
 * The bars run from 0.27 to 0.43 and from 0.57 to 0.73 of the width, so they lie evenly about the
 * middle. Whoever moves or widens one has to mirror that in the other.
 */
const pause = (size: number, fill: string) =>
  picture(
    size,
    size,
    rect(size * 0.27, size * 0.22, size * 0.16, size * 0.56, size * 0.06, fill),
    rect(size * 0.57, size * 0.22, size * 0.16, size * 0.56, size * 0.06, fill),
  );
/** Ten seconds of a video, back or on. */
const tenSeconds = (arrow: 'rotate-ccw' | 'rotate-cw', size: number) =>
  picture(
    size,
    size,
    line(arrow, size, white).body,
    letters('10', size / 2, size * 0.51, { size: size * 0.32, fill: white, face: 'number' }),
  );
/**
 * The circle's radius is half the side, so it touches the picture's edges, and the digit stands on
 * its centre. Both the `icon_camera_` and the `count_` entries come from here, so a change shows
 * in both sets.
 */
const countdown = (number: string) =>
  picture(
    100,
    100,
    circle(50, 50, 50, veil),
    letters(number, 50, 50, { size: 58, fill: white, face: 'number' }),
  );
/**
 * Keeps the notification icons at one size, 20. The paint is there for an icon that stands on a
 * coloured ground, where ink would be wrong.
 */
const noti = (name: string, paint: string = ink) => line(name, 20, paint);

/**
 * The order makes the shadow: the dark circle is drawn first and one unit lower, so the white one
 * of the same radius leaves only a thin crescent of it below. That crescent ends at 17 + 13 = 30,
 * inside the 32 of the picture.
 */
const knob = picture(
  32,
  32,
  circle(16, 17, 13, 'rgba(0,0,0,0.12)'),
  circle(16, 16, 13, white, `stroke="${pale}"`),
  circle(16, 16, 6, pink),
);
/**
 * Kept in a constant because `icon_scan` needs two parts of the same gradient: its definition
 * inside `<defs>` and its paint as the fill of the rectangle.
 */
const beam = gradient(90, ['#7fd8ff', 0], ['#7fd8ff', 0.55]);

/**
 * Some names share a drawing, such as `icon_play` in other sizes on discs, but each entry is its
 * own call: changing `icon_40_px_hold` leaves `icon_40_px_hold_2` as it was. Hand-drawn entries
 * are fitted to their edges. The ring of `btn_take_photo` has radius 34 and a stroke of 4, so it
 * ends at 36, half of 72. In `icon_scan` the beam ends at 48 and the bright edge begins at 47, so
 * no gap shows between them. `icon_stroke` runs clockwise from the top to the left and leaves the
 * upper left quarter open.
 */
export const tools: Pictures = {
  icon_search: line('search', 24),
  icon_search_dark: line('search', 24, white),
  icon_ic_20_search: line('search', 20),
  icon_search_cosmetics: line('package-search', 24),
  ic_24_alarm: line('bell', 24),
  ic_24_menu: line('menu', 24),
  ic_24_home: line('house', 24),
  icon_fan_home: line('house', 24),
  icon_home_24_white: line('house', 24, white),
  header_home_dark: line('house', 24, white),
  ic_24_my: line('smile', 24, gray),
  ic_24_etc: line('ellipsis-vertical', 24),
  ic_24_etc_white: line('ellipsis-vertical', 24, white),
  icon_option_24_white: line('ellipsis-vertical', 24, white),
  ic_etc_full_dark: line('maximize', 24, white),
  ic_24_url: line('share-2', 24),
  ic_24_url_dark: line('share-2', 24, white),
  icon_share_more: disc(44, '#f3f3f3', line('ellipsis', 24)),
  shop_cart: line('shopping-cart', 24),
  ic_20_w_cart: line('shopping-cart', 20, white),

  ic_24_photo: line('image', 24),
  ic_24_photo_gray: line('image', 24, quiet),
  ic_24_photo_pink: line('image', 24, pink),
  ic_24_video: line('video', 24),
  ic_24_select: line('list-checks', 24),
  ic_24_select_gray: line('list-checks', 24, quiet),
  ic_24_q: line('message-circle-question-mark', 24),
  ic_24_versus: line('vote', 24),
  icon_mini_vote: line('vote', 20),
  ic_24_folder_move: line('grip-horizontal', 24, gray),
  ic_20_move: line('folder-input', 20, quiet),
  ic_20_move_active: line('folder-input', 20),
  icon_edit_button: line('pencil-line', 20),
  icon_mini_delete: line('trash', 20),
  icon_comm_delete: line('trash', 20),
  ic_20_delete_active: line('trash', 20),
  ic_20_delete_inActive: line('trash', 20, quiet),
  delete_gray: line('trash', 20, quiet),
  ic_20_reset: line('rotate-ccw', 20, quiet),
  ic_20_reset_black: line('rotate-ccw', 20),
  icon_reset_inactive: line('rotate-ccw', 20, quiet),
  icon_reset_active: line('rotate-ccw', 20),
  icon_refresh: line('refresh-cw', 20),
  icon_20_px_refresh: line('rotate-ccw', 20),
  matching_reload: line('refresh-cw', 20, white),
  button_20_bt_20_category: line('layout-grid', 20),
  icon_class_sorting_btn: line('arrow-up-down', 20),
  icon_close_keyboard: line('keyboard-off', 24),
  icon_30_px_change: disc(30, '#fff0ff', line('arrow-left-right', 18, pink)),
  icon_24_px_download_white: line('download', 24, white),
  ic_20_send: disc(28, pink, line('arrow-up', 18, white)),
  icon_reply: line('message-circle', 24),
  icon_reply_dark: line('message-circle', 24, white),
  icon_feed: line('star', 24),
  icon_feed_2: line('notebook-pen', 24),
  icon_feed_gray: line('notebook-pen', 24, quiet),
  icon_feed_dropbox: line('chevrons-up-down', 24),
  icon_tag: line('tag', 24),
  icon_image_more: tile(18, veil, line('copy', 12, white), 5),
  icon_partner: picture(
    12,
    12,
    path(
      'M6 .4l1.5 1.2 1.9-.2.7 1.8 1.7.9-.4 1.9.4 1.9-1.7.9-.7 1.8-1.9-.2L6 11.6l-1.5-1.2-1.9.2-.7-1.8L.2 7.9.6 6 .2 4.1l1.7-.9.7-1.8 1.9.2z',
      color.purple,
    ),
    stroke('M3.9 6.1l1.5 1.5 2.7-3', white, 1.2),
  ),

  ic_24_info: line('info', 24),
  ic_24_info_black: line('info', 24),
  ic_24_info_gray: line('info', 24, gray),
  ic_24_info_blue: line('info', 24, color.primary_skyblue),
  ic_24_info_white: line('info', 24, white),
  ic_etc_info_dark: line('info', 12, white, { width: 1.1 }),
  ic_etc_info_reverse: line('info', 12, gray, { width: 1.1 }),
  ic_24_help_black: line('circle-question-mark', 24),
  ic_20_help: line('circle-question-mark', 20, gray),
  icon_gray24_question: line('circle-question-mark', 24, gray),
  icon_warn_small: line('triangle-exclamation-point', 16, gray),
  warning_sign: picture(48, 48, centred(emoji('warning', 48), 24, 24)),
  exclamation_red: picture(6, 20, rect(1, 0, 4, 13, 2, red), circle(3, 17.5, 2.3, red)),

  ic_14_follow: line('users', 14),
  ic_14_money: line('circle-dollar-sign', 14),
  ic_14_pcolor: line('palette', 14),
  ic_14_qivpoint: line('coins', 14),
  time_ic_12: line('clock', 12, pink),

  icon_40_px_play: disc(40, veil, play(20, white)),
  icon_40_px_hold: disc(40, veil, pause(20, white)),
  icon_40_px_hold_2: disc(40, veil, pause(20, white)),
  icon_play: play(40, white),
  icon_30_px_sound_on: line('volume-2', 30, white, { drawn: 24 }),
  icon_30_px_sound_off: line('volume-x', 30, white, { drawn: 24 }),
  icon_30_px_screen: line('maximize', 30, white, { drawn: 24 }),
  icon_40_px_back: disc(40, veil, tenSeconds('rotate-ccw', 26)),
  icon_40_px_pre: disc(40, veil, tenSeconds('rotate-cw', 26)),
  icon_backward_10s: tenSeconds('rotate-ccw', 24),
  icon_forward_10s: tenSeconds('rotate-cw', 24),
  time_bt_circle_l: disc(32, veil, play(16, white)),
  time_bt_circle_l_pink: disc(32, pink, play(16, white)),
  time_bt_circle_m: disc(28, veil, play(14, white)),
  icon_timejump_pink_circle: disc(32, pink, play(16, white)),
  icon_timeJump_on: disc(16, pink, play(9, white)),

  icon_cameraRotate: line('switch-camera', 30),
  icon_20_camera: disc(24, white, line('camera', 15), pale),
  icon_history_facematching: line('rotate-ccw-clock', 24),
  btn_take_photo: picture(
    72,
    72,
    circle(36, 36, 34, white, `stroke="${pink}" stroke-width="4"`),
    circle(36, 36, 26, pink),
  ),
  icon_camera_1: countdown('1'),
  icon_camera_2: countdown('2'),
  icon_camera_3: countdown('3'),
  count_1: countdown('1'),
  count_2: countdown('2'),
  count_3: countdown('3'),
  icon_slider: knob,
  icon_stroke: picture(30, 30, stroke('M15 1.5A13.5 13.5 0 1 1 1.5 15', pink, 2)),
  icon_scan: picture(
    290,
    50,
    `<defs>${beam.define}</defs>`,
    rect(0, 0, 290, 48, 0, beam.paint),
    rect(0, 47, 290, 3, 1.5, '#7fd8ff'),
  ),
  lightning: picture(16, 16, centred(emoji('high-voltage', 16), 8, 8)),
  icon_notification: emoji('megaphone', 26),

  ic_noti_like: noti('heart'),
  ic_noti_comment: noti('message-circle'),
  ic_noti_user: noti('user-round'),
  ic_noti_event: noti('gift'),
  ic_noti_graph: noti('chart-column'),
  ic_noti_gragh: noti('chart-column'),
  ic_noti_recommend: noti('sparkles'),
  ic_noti_question: noti('message-circle-question-mark'),
  /** Stands on a pink disc. */
  ic_noti_notice: noti('megaphone', white),
};
