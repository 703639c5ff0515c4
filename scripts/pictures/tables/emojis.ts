/*
 * Maps picture names to emoji drawings, with line icons for unselected ratings and two drawn
 * products among the categories. `stand` fits a tall product into a square: in a box of 40 it is
 * 25.6 wide and 38.4 high, with equal room left and right.
 */
import { emoji, line, picture, place, type Picture, type Pictures } from '../draw';
import { dropper, jar } from '../products';

/**
 * The large emojis share this one setting, so a change here reaches the loading pictures as well.
 */
const big = (name: string) => emoji(name, 100, 92);
const small = (name: string) => emoji(name, 20);
/** A product in a square box. */
const stand = (product: Picture, size: number) =>
  picture(size, size, place(product, size * 0.18, size * 0.02, size * 0.64));

/**
 * Keys here are only the ends of names; the table below puts two prefixes before each.
 */
const taste = {
  skintype: big('droplet'),
  color: big('artist-palette'),
  favproduct: big('lotion-bottle'),
  baby: big('baby'),
  complex: big('thinking-face'),
};

/**
 * The spread turns `baby` into `emo_100_baby` and `loading_baby`, both holding the same drawing.
 * It comes first, so an entry written out below with the same name would replace it.
 */
export const emojis: Pictures = {
  ...Object.fromEntries(
    Object.entries(taste).flatMap(([name, drawing]) => [
      [`emo_100_${name}`, drawing],
      [`loading_${name}`, drawing],
    ]),
  ),
  emo_100_boy: big('boy'),
  emo_100_girl: big('girl'),
  emo_100_face_sweat: big('grinning-face-with-sweat'),
  emo_100_folder: big('file-folder'),
  emo_100_hotcoffee: big('hot-beverage'),
  emo_100_lipstick: big('lipstick'),
  emo_100_palette: big('artist-palette'),
  emo_100_partying: big('partying-face'),
  emo_100_pencil: big('pencil'),
  emo_100_shyface: big('smiling-face-with-smiling-eyes'),
  emo_handshake: big('handshake'),
  emoticon_100_fire: big('fire'),
  emoticon_100_thumbsup: big('thumbs-up'),
  fire_on_big: big('fire'),
  reaction_on_big: big('thumbs-up'),
  emoji_20_emo_20_congrats: small('party-popper'),
  emoji_20_emo_20_cry: small('crying-face'),
  emoji_20_emo_20_delivery: small('delivery-truck'),
  emoji_20_emo_20_delivery_fin: small('package'),
  emoji_20_emo_20_writing: small('writing-hand'),

  icon_category_eye: emoji('eye', 40, 34),
  icon_category_lip: emoji('lipstick', 40, 34),
  icon_category_face: emoji('woman', 40, 34),
  icon_category_skincare: stand(dropper('#ffb9ef', '#7d5bd6'), 40),
  icon_category_cleansing: emoji('bubbles', 40, 34),
  icon_category_suncare: emoji('sun', 40, 34),
  icon_category_man: emoji('man', 40, 34),
  icon_category_prop: emoji('paintbrush', 40, 34),
  category_body: emoji('bathtub', 40, 34),
  quick_beauty: stand(jar('#c9b3ff', '#8a6be0'), 40),
  quick_event: emoji('wrapped-gift', 40, 34),

  icon_rozoza_review_bad_unselect: line('frown', 40, '#cccccc'),
  icon_rozoza_review_bad_select: emoji('disappointed-face', 40),
  icon_rozoza_review_normal_unselect: line('meh', 40, '#cccccc'),
  icon_rozoza_review_normal_select: emoji('neutral-face', 40),
  icon_graphic_feel_good_line: line('smile', 40, '#cccccc'),
  icon_graphic_feel_good: emoji('smiling-face-with-hearts', 40),
};
