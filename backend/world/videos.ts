import { createRandom } from './random';
import type { Person } from './people';
import type { BoardSeed } from './comments';
import type { Cosmetic } from './cosmetics';

export type Creator = { id: number; name: string; intro: string };

/** A creator's video and the cosmetics that it shows. */
export type Video = {
  /** `memId` and `movId`, joined by "_". */
  id: string;
  memId: number;
  movId: number;
  title: string;
  seconds: number;
  cosmeticIds: string[];
  at: number;
};

const DAY = 24 * 3_600_000;

const creators: [name: string, intro: string][] = [
  ['솔솔언니', '건성 피부 동지들 모여요'],
  ['온유한톤', '톤별 색조 비교'],
  ['새벽메이크업', '출근 전 10분 화장'],
  ['결이네화장대', '한 통 다 쓰고 말하는 후기'],
  ['민트라떼뷰티', '여름 쿨톤의 기록'],
  ['하루세안', '순한 것만 골라 쓰기'],
  ['두리번뷰티', '신상은 제가 먼저 써 볼게요'],
  ['파우치털이범', '남의 파우치가 궁금해'],
  ['립립클럽', '틴트 300개 발색 도전'],
  ['맨즈그루밍랩', '형들도 선크림은 발라요'],
  ['은채의서랍', '브이로그 같은 리뷰'],
  ['복숭아필터', '자연광 발색 전문'],
];

const titles = [
  '요즘 매일 쓰는 {} 솔직 후기',
  '{} 한 달 써 봤어요',
  '이거 하나로 끝! {} 루틴',
  '{} 비교, 결국 남은 건?',
  '자연광에서 본 {}',
  '재구매한 {} 모음',
  '처음 사는 분께 추천하는 {}',
];

export function seedVideos(cosmetics: Cosmetic[], start: number): { creators: Creator[]; videos: Video[] } {
  const random = createRandom(6);
  const videos = Array.from({ length: 220 }, (_, index): Video => {
    const main = random.pick(cosmetics);
    const alike = cosmetics.filter(({ categoryId }) => categoryId === main.categoryId);
    const shown = new Set([main, ...random.some(alike, random.whole(0, 4)), ...random.some(cosmetics, 1)]);
    const memId = 10_001 + random.whole(0, creators.length - 1);
    const movId = 501 + index;
    return {
      id: `${memId}_${movId}`,
      memId,
      movId,
      title: random.pick(titles).replace('{}', main.name),
      seconds: random.whole(45, 900),
      cosmeticIds: [...shown].map(({ id }) => id),
      at: start - random.whole(1, 700) * DAY,
    };
  });
  return { creators: creators.map(([name, intro], index) => ({ id: 10_001 + index, name, intro })), videos };
}

/** The first video is talked about for three pages, every fifth one not at all. */
export const videoBoards = (videos: Video[], people: Person[]) =>
  videos.map(({ id, memId, at }, index): BoardSeed => ({
    category: 161,
    bbsId: id,
    since: at,
    roots: index === 0 ? 70 : (index * 2) % 5,
    ownerId: people.find(({ partnerId }) => partnerId === memId)?.id,
  }));
