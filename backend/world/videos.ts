import { DAY, HOUR } from '../time';
import type { BoardSeed } from './comments';
import type { Cosmetic, CosmeticOption } from './cosmetics';
import type { Person } from './people';
import { createRandom, type Random } from './random';
import type { Like } from './reviews';
import { seedUsefulMarks } from './usefulMarks';

/** A channel. The member who runs it, if any, names it in their `partnerId`. */
export type Creator = {
  id: number;
  name: string;
  intro: string;
  /** On the video site. */
  subscribers: number;
  /** `cdId` of rows of code 10034, in the order in which they were chosen. */
  tagIds: string[];
};

/** A moment at which a video shows a cosmetic; `chasu` -1 where nobody knows the option. */
export type Scene = { cosmeticId: string; chasu: number; sec: number };
type Chapter = { code: string; name: string; sec: number };

/** A creator's video and the cosmetics that it shows. */
export type Video = {
  /** `memId` and `movId`, joined by "_". */
  id: string;
  memId: number;
  movId: number;
  /** Its id on the video site. */
  key: string;
  title: string;
  seconds: number;
  views: number;
  tags: string[];
  /** Each cosmetic once, the one of the title first. */
  cosmeticIds: string[];
  scenes: Scene[];
  /** As the editors entered them, in any order. */
  chapters: Chapter[];
  /** Its page names no chapters and no cosmetics yet. */
  isUnedited?: boolean;
  at: number;
};

/** The last time that somebody opened a video, under "userId_videoId". */
type Watch = { id: string; userId: number; videoId: string; at: number };

export type ChannelApplication = {
  id: string;
  userId: number;
  memId: number;
  email: string;
  tel: string;
  desc: string;
};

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
  ['오후의실험실', '퇴근길에 보는 3분 테스트'],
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

const chapterNames = [
  '인트로',
  '제형 보기',
  '바르는 법',
  '발색 비교',
  '지속력',
  '꿀팁',
  '아쉬운 점',
  '추천 대상',
  '총평',
];
const topics = ['데일리/출근', '솔직후기', '비교', '신상', '재구매템'];

const LIPSTICKS = 2010;
const TINTS = 2020;
const FIRST_CREATOR = 10_001;
/** Has no tags and no subscribers yet. */
const NEW_CREATOR = FIRST_CREATOR + creators.length - 1;
/** The browser's stand-in for the video site plays ten minutes. */
const LAST_MARK = 560;

type Sources = { people: Person[]; cosmetics: Cosmetic[]; options: CosmeticOption[] };

export function seedVideos({ people, cosmetics, options }: Sources, start: number) {
  const random = createRandom(6);
  const editor = createRandom(21);
  const shades = new Map(options.map(({ cosmeticId, chasu }) => [cosmeticId, chasu]));

  const videos = Array.from({ length: 220 }, (_, index): Video => {
    const main = random.pick(cosmetics);
    const alike = cosmetics.filter(({ categoryId }) => categoryId === main.categoryId);
    const shown = new Set([main, ...random.some(alike, random.whole(0, 4)), ...random.some(cosmetics, 1)]);
    const owner = FIRST_CREATOR + random.whole(0, creators.length - 1);
    const isFirst = index === 0;
    const memId = isFirst ? FIRST_CREATOR : owner;
    const movId = 501 + index;
    const title = random.pick(titles).replace('{}', main.name);
    const seconds = Math.max(random.whole(45, 900), isFirst ? 600 : 0);
    const cosmeticIds = [...shown].map(({ id }) => id);
    const second = (place: number, of: number) =>
      Math.round((Math.min(seconds, LAST_MARK) * (place + 1)) / (of + 1));

    // The first video comes back to its first cosmetic, and has more chapters than fit beside each other.
    const order = isFirst ? [...cosmeticIds, main.id] : cosmeticIds;
    const scenes = order.map((cosmeticId, place) => ({
      cosmeticId,
      chasu: isFirst && place === 1 ? -1 : Math.min(shades.get(cosmeticId) ?? 0, 1 + (index % 3)),
      sec: second(place, order.length),
    }));
    const names = chapterNames.filter((_name, place) => isFirst || place === 0 || editor.chance(0.45));
    const chapters = names.map((name, place) => ({
      code: `C${chapterNames.indexOf(name)}`,
      name,
      sec: second(place, names.length) - 3,
    }));

    return {
      id: `${memId}_${movId}`,
      memId,
      movId,
      key: `sample-${movId}`,
      title,
      seconds,
      views: 300 + Math.round(editor.next() ** 3 * 900_000),
      tags: memId === NEW_CREATOR ? [] : editor.some(topics, 2),
      cosmeticIds,
      scenes,
      chapters: editor.some(chapters, chapters.length),
      at: start - random.whole(1, 700) * DAY,
    };
  });

  // Everybody has tried the first tint, so that its videos fill more than a page.
  const tint = cosmetics.find(({ categoryId, isDiscontinued }) => categoryId === TINTS && !isDiscontinued)!;
  const lips = new Set(
    cosmetics.filter(({ categoryId }) => [LIPSTICKS, TINTS].includes(categoryId)).map(({ id }) => id),
  );
  for (const [index, video] of videos
    .filter(({ cosmeticIds }) => lips.has(cosmeticIds[0]!) && !cosmeticIds.includes(tint.id))
    .slice(-12)
    .entries()) {
    video.cosmeticIds.push(tint.id);
    video.scenes.push({
      cosmeticId: tint.id,
      chasu: 1 + (index % 3),
      sec: Math.min(video.seconds, LAST_MARK) - 5,
    });
  }

  const newest = videos.findLast(({ memId }) => memId === NEW_CREATOR);
  if (newest) newest.isUnedited = true;

  const channels = creators.map(([name, intro], index): Creator => {
    const id = FIRST_CREATOR + index;
    const groups = id === NEW_CREATOR ? [] : [1, 2, 3, 4, 5].slice(0, 5 - (index % 3));
    return {
      id,
      name,
      intro,
      subscribers: id === NEW_CREATOR ? 0 : editor.whole(8, 4200) * 100,
      tagIds: groups.map((group) => String(group * 100 + editor.whole(0, 1))),
    };
  });

  return {
    creators: [...channels, ...sprouts()],
    videos,
    usefulMarks: seedUsefulMarks(videos, people),
    channelApplications: [] as ChannelApplication[],
    ...seedViewers(editor, people, channels, videos, start),
  };
}

const sproutNames = ['도란', '모래', '보리', '소담', '여울', '자두', '초롱', '포근', '해솔'].flatMap((name) =>
  ['뷰티', '화장대', '서랍', '메이크업', '노트'].map((ending) => name + ending),
);

/** Channels without a video yet. "새싹" finds all 45 and "첫 영상" 40 of them, which is two full pages. */
const sprouts = () =>
  sproutNames.map((name, index): Creator => ({
    id: NEW_CREATOR + 1 + index,
    name,
    intro: index < 40 ? '첫 영상을 준비하는 새싹 채널이에요' : '이제 막 문을 연 새싹 채널이에요',
    subscribers: 0,
    tagIds: [],
  }));

/** Nobody of the sample accounts has liked the first video or its channel yet. */
function seedViewers(random: Random, people: Person[], channels: Creator[], videos: Video[], start: number) {
  const viewers = people.filter(({ email }) => /^(sample|member|friend)/.test(email));
  const like = (userId: number, kind: string, id1: number, id2: number): Like => ({
    id: [userId, kind, id1, id2, 0].join('_'),
    userId,
    kind,
    id1,
    id2,
    extra: 0,
    at: start - random.whole(1, 20) * HOUR,
  });
  const likes = viewers.flatMap(({ id, email }) => {
    const from = email.startsWith('sample') ? 0 : 1;
    return [
      ...random
        .some(videos.slice(from), email.startsWith('friend') ? 31 : 9)
        .map(({ memId, movId }) => like(id, 'A', memId, movId)),
      ...random.some(channels.slice(from), 3).map((creator) => like(id, 'B', creator.id, 0)),
    ];
  });
  const watches = viewers.slice(0, 2).flatMap(({ id: userId }) =>
    random.some(videos, 12).map(({ id }, place): Watch => ({
      id: `${userId}_${id}`,
      userId,
      videoId: id,
      at: start - ((place + 1) * DAY) / 4,
    })),
  );
  return { likes, watches };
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
