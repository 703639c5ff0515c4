/*
 * Composes the event, popup, profile and ranking pictures from the mascot, emojis, products and
 * lettering. Pictures made only of things go straight through `scene`; those that also need words
 * take the scene's `body` into a `picture` and add the lettering after it. `card` and `rankTab`
 * return bare markup with positions already in it, not a `Picture`, so they can only be used
 * inside one. Later parts are painted over earlier ones, so the order of arguments matters
 * throughout.
 */
import { color } from '../../../src/theme/colors';
import {
  centred,
  circle,
  ink,
  pale,
  picture,
  pink,
  place,
  rect,
  stroke,
  white,
  type Picture,
  type Pictures,
} from '../draw';
import { letters } from '../lettering';
import { mascot } from '../mascot';
import { cushion, dropper, jar, lipstick, pump, tube } from '../products';
import { grounds, row, scene, things, type Thing } from '../scene';
import { invitation, pill } from '../signs';

const { lilac, rose, sea, cream } = grounds;

/**
 * The width differs because products are taller than wide: at 30 a product stands 45 high in the
 * box of 60, while at 38 it would take 57 and nearly touch the edges.
 */
const small = (thing: string | Picture, colours: [string, string]) =>
  scene(60, 60, [[thing, 30, 30, typeof thing === 'string' ? 38 : 30]], { colours, r: 12 });
/**
 * The mascot is drawn at 120 and scaled down to 66. The thing follows it in the list and so lies
 * over its lower right side.
 */
const stamp = (thing: string) =>
  scene(80, 80, [
    [mascot('proud', 120), 38, 42, 66],
    [thing, 62, 60, 30],
  ]);
/**
 * The coloured band covers the top of the white sheet down to y 23, and the two rings come last so
 * that they cross its upper edge.
 */
const calendar = picture(
  60,
  60,
  rect(6, 10, 48, 44, 9, white),
  `<path d="M6 19c0-5 4-9 9-9h30c5 0 9 4 9 9v4H6z" fill="#ff7b9c"/>`,
  stroke('M19 6v8M41 6v8', ink, 3),
);

/**
 * Four products fill the row in `img_pouch`: their middles stand at 30, 78, 126 and 174, and at 44
 * wide the last one ends at 196 of 204. A fifth would need a wider picture or a smaller gap.
 */
const pouch = [
  pump('#ffa9e6', color.purple),
  tube('#ffd98c', '#ff8a3d'),
  lipstick('#ff5d8f', '#3a2a4d'),
  dropper('#a9d8ff', color.blue1),
];

/**
 * `x` and `y` are the upper left corner; the dot and the words share the middle line. A card at
 * (34, 150) with height 36 has its dot at (52, 168) and its words from x 68. The width is not
 * measured against the words, so longer ones need a wider card.
 */
const card = (x: number, y: number, width: number, height: number, words: string, fill: string) =>
  rect(x, y, width, height, 10, white) +
  circle(x + 18, y + height / 2, 9, fill) +
  letters(words, x + 34, y + height / 2, { size: 12, anchor: 'start' });

/** A tab of the rankings, where it lies below the picture that points at it. */
function rankTab(name: string, thing: string, index: number) {
  // Tabs repeat every 75 units. Index 2 gives 155: its frame runs from 155.5 to 219.5, and the
  // emoji and name are centred on 187.5. The half unit keeps the one-unit line on whole pixels
  // when the picture is shown at its own size.
  const x = 5 + index * 75;
  return (
    rect(x + 0.5, 6.5, 64, 79, 5, white, `stroke="${pale}"`) +
    things([[thing, x + 32.5, 35, 32]]) +
    letters(name, x + 32.5, 67, { size: 12, face: 'regular' })
  );
}

/**
 * Used twice in `personalColor_prologue_title`, first for the white discs and then for the emojis
 * on them, so moving a season here moves both. A square of 46 just fits inside a disc of radius
 * 34, as half its diagonal is about 32.5.
 */
const seasons: Thing[] = [
  ['cherry-blossom', 35, 94, 46],
  ['sun', 103, 54, 46],
  ['maple-leaf', 180, 54, 46],
  ['snowflake', 248, 94, 46],
];

/**
 * Neighbouring parts depend on each other's numbers. In `img_beautyProfile` the mascot ends at y
 * 147 and the first cards start at 150; in `past_deal_banner` the products begin at x 179, which
 * limits how long the words on the left can be. `rankTutorial_1` draws its frame a second time,
 * unfilled and last, so that the tabs do not cover the pink line.
 */
export const events: Pictures = {
  img_event_coupon: small('ticket', rose),
  img_event_daily: small('tear-off-calendar', sea),
  img_event_new: small('wrapped-gift', lilac),
  img_check_event: small('tear-off-calendar', cream),
  img_trend: small(pump('#ffa9e6', color.purple), rose),
  img_trend_survey: small('memo', sea),
  mission_img_small_2: calendar,
  img_check_event_skinMatch: stamp('droplet'),
  img_check_event_cosmeticMatch: stamp('lipstick'),
  img_check_event_personalColor: stamp('artist-palette'),
  img_check_event_faceMatch: stamp('woman'),

  img_onBoarding_completed: scene(310, 160, [
    [mascot('proud', 120), 155, 84, 140],
    ['party-popper', 62, 98, 58],
    ['wrapped-gift', 250, 102, 56],
    ['sparkles', 226, 34, 34],
  ]),
  newUser_image_popup: scene(
    310,
    222,
    [
      [mascot('happy', 120), 155, 122, 150],
      ['wrapped-gift', 62, 160, 60],
      ['ticket', 252, 156, 58, 12],
      ['sparkles', 246, 52, 42],
    ],
    { colours: rose, lights: [[155, 116, 96]] },
  ),
  past_deal_banner: picture(
    330,
    150,
    scene(
      330,
      150,
      [
        ...row(
          [dropper('#a9d8ff', color.blue1), jar('#c9b3ff', '#8a6be0'), tube('#ffd98c', '#ff8a3d')],
          84,
          204,
          46,
          50,
        ),
      ],
      { colours: lilac, r: 14 },
    ).body,
    letters('지난 딜도 다시 보고', 22, 58, { size: 16, anchor: 'start' }),
    letters('앙코르를 신청해요', 22, 82, { size: 16, anchor: 'start' }),
  ),
  popup_quest_complete: picture(
    220,
    400,
    rect(0, 40, 220, 320, 18, white),
    things([
      [mascot('proud', 120), 110, 128, 140],
      ['trophy', 160, 178, 54],
    ]),
    letters('오늘의 미션 완료!', 110, 232, { size: 19 }),
    letters('참 잘했어요. 쇼핑머니를 드렸어요', 110, 260, { size: 12, fill: '#777777', face: 'regular' }),
    place(invitation(180, 44, '경품 응모하러 가기', 14), 20, 294),
  ),
  img_kakao_channel: picture(
    360,
    116,
    rect(0, 0, 360, 116, 0, '#fde400'),
    letters('채널 친구 맺고', 24, 46, { size: 16, fill: '#3c1e1e', anchor: 'start' }),
    letters('소식을 가장 먼저 받아요', 24, 70, { size: 16, fill: '#3c1e1e', anchor: 'start' }),
    centred(mascot('happy', 84), 300, 58, 84),
  ),
  img_pouch: scene(204, 75, [...row(pouch, 38, 30, 48, 44)]),
  img_contacts_access_modal: scene(
    240,
    112,
    [
      ['speech-balloon', 62, 40, 48],
      [mascot('happy', 120), 120, 62, 90],
      ['handshake', 190, 70, 50],
    ],
    { colours: sea, r: 14 },
  ),
  img_beautyProfile: picture(
    310,
    244,
    scene(310, 244, [[mascot('happy', 120), 155, 82, 130]], { colours: lilac, r: 20 }).body,
    card(34, 150, 112, 36, '복합성 피부', '#7fd0ff'),
    card(160, 150, 118, 36, '봄 웜 라이트', '#ffb78a'),
    card(84, 194, 142, 36, '고민은 수분과 모공', pink),
  ),
  id_img: picture(
    207,
    126,
    rect(1, 1, 205, 124, 12, '#f7f4ff', `stroke="${color.purple}" stroke-opacity=".35"`),
    letters('신분증', 20, 24, { size: 13, anchor: 'start' }),
    ...[44, 60, 76].map((y, index) => rect(20, y, [84, 100, 64][index] as number, 7, 3.5, '#dcd3f2')),
    rect(138, 38, 50, 60, 6, '#e6dcfa'),
    circle(163, 60, 11, '#c9bce4'),
    `<path d="M145 98c0-13 8-21 18-21s18 8 18 21z" fill="#c9bce4"/>`,
  ),
  popup_cosmeticInfo: picture(
    330,
    122,
    rect(0, 0, 330, 122, 12, '#f8f8f8'),
    ...[
      ['보습', '#6fb7ff', 0.8],
      ['진정', '#7fd6a4', 0.6],
      ['미백', '#a98bff', 0.4],
    ].map(([name, fill, share], index) => {
      // The rows lie at 30, 61 and 92, which leaves 30 above the first and below the last in a
      // picture 122 high.
      const y = 30 + index * 31;
      // The coloured bar starts where the grey one does and takes its share of 240: 0.8 gives 192,
      // 0.4 gives 96. `String` and `Number` are needed because the mixed rows give each value the
      // type `string | number`.
      return (
        letters(String(name), 20, y, { size: 13, anchor: 'start' }) +
        rect(66, y - 5, 240, 10, 5, '#e6e6e6') +
        rect(66, y - 5, 240 * Number(share), 10, 5, String(fill))
      );
    }),
  ),
  img_emo_index: scene(24, 24, [['backhand-index-pointing-down', 12, 12, 22]]),

  personalColorLoading_1: scene(160, 160, [
    [mascot('curious', 120), 80, 84, 120],
    ['artist-palette', 124, 124, 50],
  ]),
  personalColorLoading_2: scene(160, 160, [
    [mascot('happy', 120), 80, 84, 120],
    ['rainbow', 120, 124, 56],
  ]),
  personalColorLoading_3: scene(160, 160, [
    [mascot('proud', 120), 80, 84, 120],
    ['sparkles', 126, 120, 50],
  ]),
  personalColor_prologue_title: picture(
    283,
    146,
    ...seasons.map(([, x, y]) => circle(x, y, 34, white)),
    things(seasons),
  ),

  rankPersonalColor: picture(
    270,
    117,
    rect(0, 0, 270, 117, 14, '#f7f4ff'),
    things(
      row(
        [
          lipstick('#ff7f6e', '#3a2a4d'),
          cushion('#ffd0c2', '#ff9f8a'),
          lipstick('#d94f9a', '#3a2a4d'),
          jar('#ffb9a8', '#f0826b'),
        ],
        60,
        48,
        58,
        50,
      ),
    ),
  ),
  rankPersonalColorSticker_1: pill(64, 37, '봄 웜', { fill: '#ffb78a', size: 15 }),
  rankPersonalColorSticker_2: pill(64, 37, '겨울 쿨', { fill: '#7f8cff', size: 14 }),
  rankTutorial_1: picture(
    340,
    94,
    rect(1, 1, 338, 92, 10, white),
    rankTab('픽', 'trophy', 0),
    rankTab('카테고리', 'lotion-bottle', 1),
    rankTab('피부타입', 'droplet', 2),
    rankTab('퍼스널컬러', 'artist-palette', 3),
    rankTab('고민케어', 'adhesive-bandage', 4),
    rect(1, 1, 338, 92, 10, 'none', `stroke="${pink}" stroke-width="2"`),
  ),
  rankTutorial_2: picture(
    75,
    94,
    rect(1, 1, 73, 92, 10, white, `stroke="${pink}" stroke-width="2"`),
    rankTab('픽', 'trophy', 0),
  ),
};
