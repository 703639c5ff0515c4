import { circle, line, path, picture, rect, white, type Pictures } from '../draw';
import { letters } from '../lettering';
import { tile } from '../shapes';

/** Somebody without a photo: head and shoulders, cut off by the circle. */
const somebody = (size: number, ground = '#ece6f7', figure = '#c9bce4') =>
  picture(
    size,
    size,
    `<clipPath id="c"><circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}"/></clipPath>`,
    `<g clip-path="url(#c)">${rect(0, 0, size, size, 0, ground)}${circle(size / 2, size * 0.4, size * 0.18, figure)}${circle(size / 2, size * 0.98, size * 0.34, figure)}</g>`,
  );
/** A product that is still on its way: a quiet bottle on grey. */
const waiting = (width: number, height: number) => {
  // The bottle is drawn around this middle at a fixed 32 by 43. Another canvas size changes only
  // the grey around it, so a canvas smaller than the bottle would cut it off.
  const [x, y] = [width / 2, height / 2];
  return picture(
    width,
    height,
    rect(0, 0, width, height, 0, '#f3f3f3'),
    path(
      `M${x - 6} ${y - 22}h12v10h-12zM${x - 8} ${y - 10}h16c5 0 8 4 8 9v16c0 4-2 6-6 6h-20c-4 0-6-2-6-6v-16c0-5 3-9 8-9z`,
      '#dddddd',
    ),
  );
};

/**
 * The video picture has the same size and grey as the review skeleton, so one can follow the other
 * without a jump. Its icon is centred by hand: 54 + 36 + 54 = 144.
 */
export const profiles: Pictures = {
  default_profile: somebody(80),
  icon_default_profile_img: somebody(80),
  no_profile: somebody(26),
  icon_review_skeleton: waiting(144, 160),
  icon_review_video_loading: picture(
    144,
    160,
    rect(0, 0, 144, 160, 0, '#f3f3f3'),
    `<g transform="translate(54 48)">${line('clapperboard', 36, '#b8b8b8').body}</g>`,
    letters('영상을 준비하고 있어요', 72, 104, { size: 11, fill: '#929292', face: 'medium' }),
  ),
  image_default_white: picture(12, 12, circle(6, 6, 5.5, white, 'stroke="#dddddd"')),
  icon_option_noimg: picture(
    44,
    44,
    circle(22, 22, 22, '#f3f3f3'),
    path(
      'M20 12h4v5h-4zM19 18.5h6c2 0 3.5 1.5 3.5 3.5v8c0 1.5-1 2.5-2.5 2.5h-8c-1.5 0-2.5-1-2.5-2.5v-8c0-2 1.5-3.5 3.5-3.5z',
      '#cccccc',
    ),
  ),
  icon_blank_type: picture(
    20,
    20,
    circle(10, 10, 10, '#ffffff'),
    path('M10 6v8M6 10h8', 'none', 'stroke="#929292" stroke-width="1.4" stroke-linecap="round"'),
  ),
  icon_best_goods: tile(24, '#fff0ff', line('sparkles', 16, '#f917f9')),
};
