/*
 * Holds the fixed lists of named shades and assigns them to cosmetic categories by number.
 * shadesOf looks in byCategory first and falls back to the lip shades for numbers from 2000 to
 * 2999. It hands out the lists themselves, not copies, and several categories share one, so a
 * caller that changes its result changes the others too.
 */
import type { ProductKind } from './categories';

/** A shade's name and colour. */
export type Shade = readonly [name: string, rgb: string];

/**
 * Not named in byCategory: these are reached only through the fallback in shadesOf. Colours here
 * and below are six hex digits without a leading '#'.
 */
const lips: Shade[] = [
  ['살구노트', 'e58a74'],
  ['로즈밀크', 'd98b8c'],
  ['무화과잼', '8f3f47'],
  ['석류알', 'b3202f'],
  ['모카로즈', 'a8645a'],
  ['생자몽', 'ee6a55'],
  ['피치크럼블', 'f0a087'],
  ['베리무스', 'a33a5e'],
  ['건장미', 'b06a6c'],
  ['체리콕', '7d1226'],
  ['밤크림', '9c6a55'],
  ['딸기우유', 'ee9dae'],
  ['토마토칩', 'd23c2a'],
  ['라즈베리칠', 'c42a5b'],
  ['누디베이지', 'c98f7a'],
  ['자두절임', '6f2540'],
  ['코랄데이', 'f27e6b'],
  ['핑크솜', 'f3a6b5'],
  ['시나몬롤', 'a4533a'],
  ['매실청', 'c0587a'],
  ['장밋빛오후', 'c65f6a'],
  ['푸시아팝', 'd92a7c'],
  ['단풍잎', 'b4442a'],
  ['라일락베일', 'c58bb0'],
];

const eyes: Shade[] = [
  ['우유거품', 'ecd9c6'],
  ['오트라떼', 'cfae92'],
  ['마른꽃', 'b98477'],
  ['밀크브라운', 'a07a63'],
  ['새벽안개', 'b7a9b5'],
  ['헤이즐넛', '8a6248'],
  ['복숭아물', 'f0b7a0'],
  ['흑설탕', '5c4032'],
  ['라벤더솜', 'bda6cf'],
  ['장미먼지', 'c79a99'],
  ['올리브숲', '7a7350'],
  ['문스톤', 'cfcbd2'],
  ['가을볕', 'c47f4b'],
  ['윤슬펄', 'e6cfb8'],
];

const cheeks: Shade[] = [
  ['첫사랑복숭아', 'f6a892'],
  ['포근핑크', 'f2a3b1'],
  ['말린장미', 'cf8584'],
  ['라벤더밀크', 'd3b0d6'],
  ['살구버터', 'f5b48a'],
  ['딸기샤베트', 'f08a9b'],
  ['누디코코아', 'c6917b'],
  ['자두물', 'bb6b86'],
  ['오렌지차', 'ef9163'],
  ['눈꽃핑크', 'f7c6d0'],
];

/**
 * The order counts, as byCategory cuts ranges out by position: slice(1, 5) gives 17호 to 22호, and
 * slice(3) gives 21호 to 25호.
 */
const skins: Shade[] = [
  ['13호 페어', 'f8e3d4'],
  ['17호 포슬린', 'f5dac6'],
  ['19호 아이보리', 'f1d2bb'],
  ['21호 라이트', 'ecc8ad'],
  ['22호 내추럴', 'e6bea0'],
  ['23호 샌드', 'ddb18f'],
  ['25호 탠', 'cf9d78'],
];

/**
 * Black has to stay first: the slices that begin at 1 leave it out, and slice(0, 3) keeps it.
 */
const lines: Shade[] = [
  ['리얼블랙', '1f1b1c'],
  ['다크초코', '3d2a24'],
  ['내추럴브라운', '6e4f3f'],
  ['애쉬그레이', '76706d'],
  ['라이트브라운', '9a7458'],
  ['버건디브라운', '5b2a2c'],
];

const nails: Shade[] = [
  ['시럽핑크', 'f2a9b8'],
  ['체리레드', 'b71c2e'],
  ['우유베이지', 'ead4c2'],
  ['민트구름', 'a9d6c6'],
  ['새벽하늘', '8fa7cf'],
  ['포도젤리', '6a3f6f'],
  ['은하수', 'b9b7c6'],
];

const highlights: Shade[] = [
  ['샴페인', 'f0d9c0'],
  ['핑크펄', 'f4d3d6'],
  ['문라이트', 'e7e4ea'],
  ['골드베일', 'eccfa0'],
];

const contours: Shade[] = [
  ['쿨토프', 'a68f82'],
  ['웜브라운', 'a8805f'],
  ['라이트토프', 'bda595'],
];

/**
 * No category leads here, so shadesOf doesn't return these; they are used through the export.
 */
export const toneUps: Shade[] = [
  ['핑크', 'f4cdd2'],
  ['라벤더', 'd9cbe6'],
  ['살구', 'f3d3b8'],
];

/**
 * An entry wins over the lip fallback even when it is empty. That is how 2050 stays without shades
 * although it lies between 2000 and 2999; removing its entry would give it the lip shades.
 */
const byCategory: Record<number, Shade[]> = {
  3010: eyes,
  3020: eyes,
  3030: lines,
  3040: lines.slice(0, 3),
  3050: lines.slice(1),
  3060: lines.slice(1, 5),
  3070: highlights,
  2050: [],
  1040: skins,
  1050: skins,
  1060: skins,
  1070: skins.slice(1, 5),
  1080: cheeks,
  1090: contours,
  1100: highlights,
  1110: cheeks,
  6040: skins.slice(3),
  6050: lines.slice(1, 4),
  9120: nails,
};

/** The shades that a category's cosmetics come in; none for what has no colour. */
export const shadesOf = (categoryId: number): Shade[] =>
  byCategory[categoryId] ?? (categoryId >= 2000 && categoryId < 3000 ? lips : []);

/** Palettes mix their colours, so a picture shows them, not one colour. */
export const isMixed = (kind: ProductKind) => kind === 'palette';
