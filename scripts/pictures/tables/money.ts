/*
 * Draws coins of any size, plus a coupon. The coin helper lays a thin ring and a sign on a filled
 * disc, with measures given as shares of the size, so that a coin of 40 is the coin of 30
 * enlarged.
 */
import { color } from '../../../src/theme/colors';
import { circle, emoji, gray, picture, pink, type Pictures } from '../draw';
import { letters } from '../lettering';
import { mark } from '../logo';

/** A coin: points carry the app's sign, money the won. */
function coin(size: number, kind: 'point' | 'money', fill: string, text = '#ffffff') {
  const half = size / 2;
  // The app's sign is centred across: 0.21 + 0.58 + 0.21 = 1. The won is a W with a bar through
  // its middle, at size 30 from 7.8 to 22.2.
  const sign =
    kind === 'point'
      ? `<g transform="translate(${size * 0.21} ${size * 0.22})">${mark(size * 0.58, text).body}</g>`
      : letters('W', half, half, { size: size * 0.42, fill: text, face: 'number' }) +
        `<path d="M${size * 0.26} ${half}H${size * 0.74}" stroke="${text}" stroke-width="${size * 0.05}"/>`;
  // The sign comes last, so it is painted over the disc and ring.
  return picture(
    size,
    size,
    circle(half, half, half, fill),
    circle(
      half,
      half,
      half * 0.82,
      'none',
      `stroke="${text}" stroke-opacity=".45" stroke-width="${size * 0.035}"`,
    ),
    sign,
  );
}

export const money: Pictures = {
  ic_30_coupon: emoji('ticket', 30, 28),
  ic_30_qiv_point: coin(30, 'point', color.purple),
  ic_30_money: coin(30, 'money', '#ffb02e'),
  icon_30_px_point: coin(30, 'point', pink),
  icon_30_px_point_gray: coin(30, 'point', gray),
  icon_30_px_point_match: coin(30, 'point', color.purple),
  icon_30_px_money_pink: coin(30, 'money', pink),
  icon_30_px_money_gray: coin(30, 'money', gray),
  qiv_coin_1: coin(40, 'point', color.purple),
};
