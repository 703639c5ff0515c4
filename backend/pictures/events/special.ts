/*
 * Draws the pictures of the fortune cookie page and of the partner pages for music and fashion. A
 * name is first looked up whole among the single pictures; failing that, its first piece selects a
 * series and the rest says which member to draw. Names come without an extension. The layouts are
 * those of the other event pictures, with tones and words fixed here, while looks and products
 * also draw on the world's rankings, cosmetics and brands.
 */
import { world } from '../../world';
import { lighter } from '../color';
import { pictogram } from '../icons';
import { drawProduct } from '../product';
import { box, Sketch } from '../sketch';
import {
  buttonPicture,
  display,
  headline,
  onGround,
  shine,
  smallPrint,
  steps,
  strip,
  WIDE,
  write,
} from './posters';

/**
 * NIGHT serves both as a dark ground and as ink on the light ones.
 */
const [BLUE, NIGHT, LILAC, CREAM] = ['#0b74c9', '#2d2a3e', '#d9c8ee', '#fff1d6'];
/**
 * Cover grounds by number, from 0; a number beyond the list gets LILAC.
 */
const tones = ['#f6b4ae', '#bcd9ea', '#d9c8ee', '#f7ddb0', '#bfe0cf', '#f5c6dc'];

/**
 * Matched to covers by position: cover_0 is a headphone on the first tone.
 */
const instruments = ['headphone', 'guitar', 'microphone', 'musical-keyboard', 'saxophone'];
/**
 * The breaks are set by hand, since write() starts a new row only at a line break.
 */
const guide = [
  ['mobile-phone', '앱에서\n내 정보를 열어요'],
  ['ticket', '복사한 쿠폰번호를\n붙여 넣어요'],
  ['headphone', '한 달 동안\n마음껏 들어요'],
] as const;
/**
 * A pictogram and the rank category whose two best cosmetics stand beside it.
 */
const looks = [
  ['dress', '2020'],
  ['coat', '4020'],
  ['jeans', '8020'],
  ['handbag', '2010'],
  ['t-shirt', '1040'],
  ['scarf', '4030'],
] as const;

const pictures: Record<string, (() => string) | undefined> = {
  cookie_title: () => headline(340, CREAM, '매일 아침 갓 구운', '오늘의 행운 충전,\n포춘쿠키'),
  // The gradient is laid by hand because it ends in a deeper colour than the ground; shine() would
  // run from a paler tint to the tone itself.
  cookie_table: () =>
    onGround(
      WIDE,
      680,
      CREAM,
      (sketch) =>
        box(
          0,
          0,
          WIDE,
          680,
          0,
          sketch.down([
            [0, CREAM],
            [1, '#f9cf8f'],
          ]),
        ) +
        '<ellipse cx="360" cy="450" rx="270" ry="80" fill="#fff" opacity=".75"/>' +
        pictogram('sparkles', 96, 130, 70) +
        pictogram('four-leaf-clover', 630, 590, 70),
    ),
  // The first box is the shadow, showing 4 to the right of the sheet and 12 below it. The dashed
  // frame keeps 18 from the sheet's edge on all sides.
  cookie_paper: () =>
    new Sketch().svg(
      640,
      480,
      box(8, 14, 628, 466, 20, '#c98a3c', 'opacity=".25"') +
        box(0, 0, 632, 468, 20, '#ffffff') +
        box(18, 18, 596, 432, 12, 'none', 'stroke="#f3d9ab" stroke-width="3" stroke-dasharray="10 8"'),
    ),
  cookie_more: () =>
    strip(220, '#bfe0cf', 'wrapped-gift', '행운이 온 김에 응모도 해 볼까요?', '진행 중인 이벤트 모두 보기'),

  music_top: () => headline(480, BLUE, '쿼벨과 함께 듣는 한 달', '화장하는 동안\n음악은 무료'),
  // The callback adds nothing, so this is a plain blue area.
  music_stage: () => onGround(WIDE, 340, BLUE, () => ''),
  music_lists: () =>
    steps('#dceefb', '준비할 때 듣기 좋은 음악', [
      ['sun', '가볍게 여는 아침', '스킨케어 10분에 딱 맞아요'],
      ['lipstick', '약속 30분 전', '기분을 끌어올리는 20곡'],
      ['crescent-moon', '하루를 지우는 밤', '클렌징하며 듣는 잔잔한 노래'],
    ]),
  music_more: () =>
    strip(220, BLUE, 'musical-notes', '더 많은 혜택이 기다려요', '음악 서비스의 이벤트 보러 가기'),
  music_notice: () =>
    smallPrint([
      '감상권은 한 사람에게 한 장만 드려요.',
      '준비한 수량이 다 나가면 일찍 끝날 수 있어요.',
      '쿠폰번호는 받은 날부터 30일 안에 등록해 주세요.',
    ]),

  fashion_top: () => headline(480, LILAC, '쿼벨 × 옷장상점', '오늘의 룩에\n어울리는 뷰티'),
  fashion_match: () => headline(390, NIGHT, 'STEP 1', '마음에 드는 제품을\n내 피부와 매칭해요'),
  fashion_id: () => headline(394, LILAC, 'STEP 2', '옷장상점 아이디를 남겨요', 100),
  // The default would put the heading at 338, about a third down. Passing 120 keeps it near the
  // top and leaves the area below empty.
  fashion_zone: () => headline(1056, lighter(LILAC, 0.6), 'STEP 3', '쿠폰을 받아 가세요', 120),
  // The dashed frame is 16 inside the coupon on each side: 476 - 32 = 444 and 276 - 32 = 244.
  fashion_coupon: () =>
    new Sketch().svg(
      476,
      276,
      box(0, 0, 476, 276, 24, NIGHT) +
        box(16, 16, 444, 244, 14, 'none', `stroke="${LILAC}" stroke-width="2" stroke-dasharray="8 8"`) +
        write(238, 90, '옷장상점 전 상품', { size: 28, color: LILAC }) +
        write(238, 200, '15% 할인', { size: 80, color: '#ffffff' }),
    ),
  fashion_notice: () =>
    smallPrint([
      '쿠폰은 한 사람에게 한 장만 드려요.',
      '3만 원 이상 주문할 때 쓸 수 있어요.',
      '남긴 아이디는 이벤트가 끝나면 바로 지워요.',
    ]),
  // A radius of 40, half the height, makes the ends fully round. The ink follows the fill: white
  // on NIGHT, dark brown on the white buttons.
  button_id: () => buttonPicture(474, 80, 40, NIGHT, '아이디 남기기'),
  button_copy: () => buttonPicture(474, 80, 40, NIGHT, '쿠폰번호 복사'),
  button_use: () => buttonPicture(474, 80, 40, '#ffffff', '쿠폰 등록하러 가기'),
  button_shop: () => buttonPicture(474, 80, 40, '#ffffff', '옷장상점 구경하기'),
};

/** Pictures of which there are several, by the start of their names. */
const series: Record<string, ((which: string) => string | undefined) | undefined> = {
  cover: (place) =>
    new Sketch().svg(
      200,
      200,
      box(0, 0, 200, 200, 20, tones[Number(place)] ?? LILAC) +
        pictogram(instruments[Number(place)] ?? '', 100, 100, 120),
    ),
  // Numbers count from 0, while the printed step counts from 1. An unknown number shows the first
  // step's icon and words.
  guide(place) {
    const [icon, words] = guide[Number(place)] ?? guide[0];
    return new Sketch().svg(
      400,
      672,
      box(0, 0, 400, 672, 28, '#dceefb') +
        write(200, 100, `STEP ${Number(place) + 1}`, { size: 28, color: BLUE }) +
        pictogram(icon, 200, 290, 190) +
        write(200, 510, words, { size: 36, color: NIGHT }),
    );
  },
  look(place) {
    // An unknown number falls back to the first look, so a look is drawn for any name in this
    // series.
    const [icon, shows] = looks[Number(place)] ?? looks[0];
    return onGround(WIDE, 700, LILAC, (sketch) => display(sketch, 330, 560, 1.45, { icon, shows }));
  },
  // Unlike the numbered series, this has no fallback: an id without a cosmetic yields undefined.
  product(id) {
    const cosmetic = world.cosmetics.get(id);
    if (!cosmetic) return undefined;
    const style = { size: 21, color: NIGHT, width: 180 };
    // The first word gets a row of its own and the others share the second, so "A B C" becomes "A"
    // over "B C". A name of one word leaves the second row blank.
    const [first = '', ...rest] = cosmetic.name.split(' ');
    // Scaled by 0.7 and shifted by -40, the product's middle at 200 lands on 100, the middle of
    // this narrow picture.
    return onGround(
      200,
      480,
      LILAC,
      (sketch) =>
        shine(sketch, 200, 480, lighter(LILAC, 0.5)) +
        `<g transform="translate(-40 0) scale(.7)">${drawProduct(sketch, cosmetic)}</g>` +
        write(100, 296, world.brands.get(cosmetic.brandId)?.name ?? '', style) +
        write(100, 330, `${first}\n${rest.join(' ')}`, { ...style, weight: 400 }) +
        box(16, 406, 168, 56, 28, NIGHT) +
        write(100, 442, '매칭하기', { size: 23, color: '#ffffff' }),
    );
  },
};

/** The fortune cookie's page and those of the partners, who are made up. */
export function drawSpecialFile(name: string) {
  // Rejoining the rest with underscores keeps an id that contains some: "product_a_b" asks for
  // "a_b".
  const [kind = '', ...which] = name.split('_');
  return pictures[name]?.() ?? series[kind]?.(which.join('_'));
}
