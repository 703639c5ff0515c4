import { HOUR } from '../time';
import type { Category } from './categories';
import type { BoardSeed } from './comments';
import { answerTexts, voteTexts } from './commentTexts';
import type { Cosmetic, CosmeticOption } from './cosmetics';
import type { Person } from './people';
import { imageVotes, photoNotes, questions, textVotes } from './postTexts';
import { createRandom } from './random';

export type Post = {
  id: number;
  userId: number;
  /** 0: photo posts. 5: questions and votes. A post may move to another room; its section stays. */
  room: number;
  section: number;
  title: string;
  note: string;
  /** Stored names, such as "17/0.JPG". */
  images: string[];
  imageSizes: number[][];
  /** The labels of a vote's choices. */
  votes: string[];
  /** "shopId_goodsNo_chasu" */
  goods: string[];
  hashtags: string[];
  isOpen: boolean;
  isModified: boolean;
  /** A reserved post waits for its photos. */
  state: 'reserved' | 'published' | 'deleted';
  /** "Y", or the letter of the report that hid it. */
  useYn: string;
  at: number;
};

/** Both are kept under "postId_userId". */
type PostLike = { id: string; postId: number; userId: number };
type Ballot = PostLike & { choice: number };

export const QUESTION_ROOM = 5;
/** Posts count from here, in the order: photos, questions, text votes, image votes, the hidden and the deleted one. */
export const FIRST_POST = 3001;

const sizes = [
  [800, 800],
  [600, 800],
  [800, 800],
  [800, 600],
  [600, 800],
];
const photoTags = ['데일리메이크업', '오늘의화장', '공병템', '신상후기', '꿀팁', '톤추천'];
const questionTags = ['질문있어요', '피부고민', '톤추천', '꿀팁'];

type Sources = { people: Person[]; cosmetics: Cosmetic[]; options: CosmeticOption[]; categories: Category[] };

export function seedPosts({ people, cosmetics, options, categories }: Sources, start: number) {
  const random = createRandom(18);
  const [member, friend] = people as [Person, Person];
  const writers = people.filter(({ email }) => email.startsWith('sample'));
  const posts: Post[] = [];

  function tag(category: string, count: number) {
    const categoryId = categories.find(({ name }) => name === category)?.id;
    return random
      .some(
        cosmetics.filter((cosmetic) => cosmetic.categoryId === categoryId),
        count,
      )
      .map(({ id }) => {
        const shades = options.filter(({ cosmeticId, rgb }) => cosmeticId === id && rgb);
        return `${id}_${shades.length > 0 ? random.pick(shades).chasu : 0}`;
      });
  }

  /** Of each kind, the second post is the long-time member's and the third their friend's. */
  function add(place: number, room: number, photos: number, post: Partial<Post>) {
    const id = FIRST_POST + posts.length;
    const size = random.pick(sizes);
    posts.push({
      id,
      userId: ([undefined, member, friend][place % 16] ?? random.pick(writers)).id,
      room,
      section: room,
      title: '',
      note: '',
      images: Array.from({ length: photos }, (_, index) => `${id}/${index}.JPG`),
      imageSizes: Array.from({ length: photos }, () => size),
      votes: [],
      goods: [],
      hashtags: random.some(room === 0 ? photoTags : questionTags, random.whole(1, 2)),
      isOpen: true,
      isModified: random.chance(0.1),
      state: 'published',
      useYn: 'Y',
      at: start - (room === 0 ? 0.2 + place * 0.7 : 9 + place * 6) * HOUR - random.whole(0, 1_800_000),
      ...post,
    });
  }

  for (const [place, [category, note]] of [...photoNotes, ...random.some(photoNotes, 24)].entries())
    add(place, 0, [3, 1, 1, 2][place % 4]!, { note, goods: tag(category, [2, 1, 1, 0, 1][place % 5]!) });
  for (const [place, [category, note]] of questions.entries())
    add(place, QUESTION_ROOM, category && place % 4 === 3 ? 3 : 0, {
      note,
      goods: tag(category, 1 + (place % 3)),
    });
  for (const [place, [note, votes]] of textVotes.entries())
    add(place, QUESTION_ROOM, 0, { note, votes, isOpen: place % 4 !== 3 });
  for (const [place, [category, note]] of imageVotes.entries())
    add(place, QUESTION_ROOM, 2, {
      note,
      votes: ['왼쪽', '오른쪽'],
      goods: tag(category, 2),
      isOpen: place !== 3,
    });
  add(17, 0, 1, { note: '안 쓰는 틴트 나눔해요', useYn: 'A' });
  add(18, 0, 1, { note: '잘못 올렸어요', state: 'deleted' });

  const pair = (postId: number, userId: number) => ({ id: `${postId}_${userId}`, postId, userId });
  const postLikes: PostLike[] = posts.flatMap(({ id, room }) =>
    random
      .some(writers, room === 0 ? random.whole(3, 28) : random.whole(0, 9))
      .map((person) => pair(id, person.id)),
  );
  const ballots: Ballot[] = posts.flatMap(({ id, votes }) =>
    random
      .some(writers, votes.length > 0 ? random.whole(9, 30) : 0)
      .map((person) => ({ ...pair(id, person.id), choice: Math.floor(random.next() ** 1.5 * votes.length) })),
  );
  return { posts, postLikes, ballots };
}

/** The first post is talked about for three pages, every fifth one not at all. */
export const postBoards = (posts: Post[]) =>
  posts.map(({ id, userId, at, section, votes }, index): BoardSeed => ({
    category: 163,
    bbsId: id,
    since: at,
    roots: index === 0 ? 70 : (index * 2) % 5,
    ownerId: userId,
    ...(section !== 0 && { texts: votes.length ? voteTexts : answerTexts }),
  }));

const banner = (id: number, image: string, link: object, position?: number) => ({
  id,
  image: `${image}.jpg`,
  link,
  position,
  showType: 'all',
  showOsType: 'all',
});

/** Between the popular posts. One shares its number with a post; one has no place and never shows. */
export const feedBanners = [
  banner(1, 'full_lasting_tint', { link: 'rank' }, 0),
  banner(FIRST_POST, 'full_skin_matching', { link: 'skinMatching' }, 59),
  banner(3, 'full_welcome', { link: 'commerceHome' }, 60),
  banner(4, 'full_welcome', { link: 'rank' }),
];
