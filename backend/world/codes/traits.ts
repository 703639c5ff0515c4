import type { CodeRow } from './rows';
import { codeList, named, type RowInput } from './rows';

/** Personal colours, with their season's place in the rankings. */
export const personalColors = [
  { id: '4120', code: 'WST', sample: '#f08a6c', season: '봄 웜톤', tone: '트루/선명하고 맑은' },
  { id: '4121', code: 'WSL', sample: '#f9b9a4', season: '봄 웜톤', tone: '라이트/밝고 화사한' },
  { id: '4122', code: 'WSB', sample: '#f2694a', season: '봄 웜톤', tone: '브라이트/생기 있는' },
  { id: '4220', code: 'CST', sample: '#e0879f', season: '여름 쿨톤', tone: '트루/맑고 시원한' },
  { id: '4221', code: 'CSL', sample: '#f0b4c8', season: '여름 쿨톤', tone: '라이트/밝고 부드러운' },
  { id: '4223', code: 'CSM', sample: '#b98a9c', season: '여름 쿨톤', tone: '뮤트/차분하고 은은한' },
  { id: '4140', code: 'WAT', sample: '#b4572f', season: '가을 웜톤', tone: '트루/깊고 따뜻한' },
  { id: '4143', code: 'WAM', sample: '#a8796a', season: '가을 웜톤', tone: '뮤트/차분하고 포근한' },
  { id: '4144', code: 'WAD', sample: '#7a3a28', season: '가을 웜톤', tone: '딥/짙고 그윽한' },
  { id: '4240', code: 'CWT', sample: '#b01c48', season: '겨울 쿨톤', tone: '트루/또렷하고 차가운' },
  { id: '4242', code: 'CWB', sample: '#d0165e', season: '겨울 쿨톤', tone: '브라이트/선명하고 강한' },
  { id: '4244', code: 'CWD', sample: '#5f1a3c', season: '겨울 쿨톤', tone: '딥/짙고 세련된' },
];

const colorName = ({ season, tone }: (typeof personalColors)[number]) => `${season} ${tone.split('/')[0]}`;

export const colorNameOf = (code: string) => colorName(personalColors.find((color) => color.code === code)!);

/** The eight base types, in the order of their three upper bits: oily, sensitive, dehydrated. The app groups them by their third letter. */
export const skinTypes: [name: string, logName: string][] = [
  ['튼튼건성', 'dry'],
  ['수부건성', 'dry_dehydrated'],
  ['민감건성', 'dry_sensitive'],
  ['민감건성 속건조', 'dry_sensitive_dehydrated'],
  ['튼튼지성', 'oily'],
  ['수부지성', 'oily_dehydrated'],
  ['민감지성', 'oily_sensitive'],
  ['민감지성 속건조', 'oily_sensitive_dehydrated'],
];

/** Screens ask for the ranking of a base type by two digits: those of its first skin type. */
export const baseTypeId = (skinType: number) => String((skinType >> 3) << 3).padStart(2, '0');

const skinTypeRows = Array.from({ length: 64 }, (_, skinType): RowInput => {
  const [name, logName] = skinTypes[skinType >> 3]!;
  return { cdId: skinType, cdNm: name, cdEtc2: name, cdEtc3: logName, ord: skinType };
});

const swatch = (name: string) => `/image/signup/${name}.png`;

const signUpOptions: RowInput[] = [
  ...['건성', '중성', '지성', '복합성', '수부지', '민감성'].map((cdNm) => ({ cdNm, cdEtc2: '피부타입' })),
  ...['트러블', '잡티', '주름·탄력', '모공', '속건조', '홍조', '각질', '다크서클'].map((cdNm) => ({
    cdNm,
    cdEtc2: '고민',
  })),
  ...Object.entries({
    코랄: 'f27e6b',
    핑크: 'f3a6b5',
    레드: 'c8283a',
    오렌지: 'ee8a52',
    브라운: '9c6a55',
    베이지: 'd9b59a',
    로즈: 'c65f6a',
    퍼플: 'a887c0',
    버건디: '7d1226',
  }).map(([cdNm, color]) => ({ cdNm, cdEtc2: '컬러', cdEtc3: swatch(color) })),
].map((row, index) => ({ cdId: 701 + index, ...row }));

/** What people are like: skin, colours, eyes. */
export const traitCodes = (): CodeRow[] => [
  ...codeList(10132, skinTypeRows),
  // Their ids are numbers on the wire.
  ...codeList(
    10069,
    personalColors.map((color) => ({
      cdId: color.id,
      cdNm: colorName(color),
      cdNote: colorName(color),
      cdEtc1: color.code,
    })),
  ).map((row) => ({ ...row, cdId: Number(row.cdId) })),
  ...codeList(
    10120,
    personalColors.map((color) => ({ cdId: color.code, cdNm: colorName(color) })),
  ),
  ...codeList(10068, named(['건성', '중성', '지성', '복합성', '수부지', '민감성'])),
  ...codeList(10070, named(['쌍꺼풀', '속쌍꺼풀', '무쌍', '짝눈'])),
  ...codeList(10113, signUpOptions),
  // The averages of the seven skin scores.
  ...codeList(10134, [{ cdId: 1, cdNm: '평균', cdNote: '48,41,52,37,34,29,45' }]),
];
