import type { Cosmetic } from './cosmetics';
import { createRandom } from './random';

type Ingredient = {
  id: number;
  name: string;
  /** A row of code 10129. */
  efficacy?: number;
  /** A row of code 10133. */
  warning?: number;
};

/** What a cosmetic is made of, most first, and the tests that it has passed (code 10128). */
type Formula = { ingredients: Ingredient[]; clinical: number[] };

/** By efficacy: the words of a name that promise it, and the ingredients that bring it. */
const actives: [efficacy: number, promises: string, ingredients: string][] = [
  [1, '수분 보습 워터풀 윤기 영양', '소듐하이알루로네이트 베타인 트레할로스 스쿠알란 자작나무수액 대나무수'],
  [2, '진정 카밍 수딩 쿨링 저자극 밸런싱', '병풀추출물 약모밀추출물 알란토인 마데카소사이드 쑥잎추출물'],
  [3, '잡티 톤업 브라이트닝 광채 결광', '나이아신아마이드 알부틴 아스코빌글루코사이드 유자추출물 쌀겨추출물'],
  [4, '리프팅 퍼스트', '아데노신 바쿠치올 레티닐팔미테이트 효모발효여과물'],
  [5, '탄력 리프팅', '하이드롤라이즈드콜라겐 팔미토일트라이펩타이드-5 엘라스틴 동백나무씨오일'],
  [6, '모공', '녹차추출물 버지니아풍년화추출물 감잎추출물'],
  [7, '모공 밸런싱', '징크피씨에이 카올린 실리카'],
  [8, '스팟 어성초', '티트리잎추출물 프로폴리스추출물 살리실릭애씨드'],
  [9, '결케어 약산성', '글루코노락톤 락틱애씨드 무화과추출물'],
  [10, '장벽 리페어', '세라마이드엔피 판테놀 콜레스테롤 피토스핑고신'],
  [11, '', '징크옥사이드 티타늄디옥사이드 에칠헥실트리아존'],
  [12, '', '카프릴릴글라이콜 토코페롤 알지닌'],
];

const SUN_PROTECTION = 11;

const warned: [warning: number, ingredients: string][] = [
  [1, '리모넨 리날룰 제라니올'],
  [2, '페녹시에탄올 피이지-100스테아레이트'],
  [3, '향료'],
  [4, '레티놀'],
  [5, '에탄올'],
  [6, '황색4호'],
];

const bases = '정제수 부틸렌글라이콜 글리세린 다이프로필렌글라이콜 1,2-헥산다이올';
const helpers =
  '프로판다이올 세테아릴알코올 카보머 잔탄검 트로메타민 다이소듐이디티에이 시트릭애씨드 에틸헥실글리세린';

const named = (names: string, traits: Pick<Ingredient, 'efficacy' | 'warning'> = {}) =>
  names.split(' ').map((name) => ({ name, ...traits }));

const all: Ingredient[] = [
  ...named(bases),
  ...named(helpers),
  ...actives.flatMap(([efficacy, , names]) => named(names, { efficacy })),
  ...warned.flatMap(([warning, names]) => named(names, { warning })),
].map((ingredient, index) => ({ id: index + 1, ...ingredient }));

const among = (names: string) => all.filter(({ name }) => names.split(' ').includes(name));
const bringing = (efficacy: number) => all.filter((ingredient) => ingredient.efficacy === efficacy);

const isSunCare = ({ categoryId }: Cosmetic) => categoryId === 8010 || categoryId === 8020;

/** Two toners were released for matching before anybody had typed their ingredients in. */
const isUnread = ({ goodsNo }: Cosmetic) => goodsNo === 10005;

function mix(cosmetic: Cosmetic): Formula {
  if (cosmetic.flags === 0 || isUnread(cosmetic)) return { ingredients: [], clinical: [] };
  const random = createRandom(cosmetic.goodsNo * 31 + cosmetic.shopId);
  const promised = actives.filter(([, words]) =>
    words.split(' ').some((word) => word && cosmetic.name.includes(word)),
  );
  const main = [...(isSunCare(cosmetic) ? [SUN_PROTECTION] : []), ...promised.map(([efficacy]) => efficacy)];
  const beside = actives
    .map(([efficacy]) => efficacy)
    .filter((efficacy) => efficacy !== SUN_PROTECTION && !main.includes(efficacy));
  return {
    ingredients: [
      ...among(bases),
      ...main.flatMap((efficacy) => random.some(bringing(efficacy), random.whole(3, 5))),
      ...random
        .some(beside, random.whole(2, 6))
        .flatMap((efficacy) => random.some(bringing(efficacy), random.whole(1, 3))),
      ...random.some(among(helpers), random.whole(4, 7)),
      ...random.some(
        all.filter(({ warning }) => warning),
        random.chance(0.45) ? random.whole(1, 4) : 0,
      ),
    ],
    clinical: random.some([1, 2, 3, 4], random.whole(0, 3)).sort((a, b) => a - b),
  };
}

// The cosmetics are the same after every reset, so what is mixed once can stay.
const formulas = new Map<string, Formula>();

/** Empty for a cosmetic whose ingredients are not known. */
export function formulaOf(cosmetic: Cosmetic): Formula {
  const formula = formulas.get(cosmetic.id) ?? mix(cosmetic);
  formulas.set(cosmetic.id, formula);
  return formula;
}

/** A cosmetic's efficacies, the strongest first; the strength is the number of ingredients that bring it. */
export function efficaciesOf(cosmetic: Cosmetic) {
  const strengths = new Map<number, number>();
  for (const { efficacy } of formulaOf(cosmetic).ingredients) {
    if (efficacy) strengths.set(efficacy, (strengths.get(efficacy) ?? 0) + 1);
  }
  return [...strengths]
    .map(([efficacy, strength]) => ({ efficacy, strength }))
    .sort((a, b) => b.strength - a.strength);
}
