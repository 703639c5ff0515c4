import { MINUTE } from '../time';
import { cosmeticComments, commentTexts, replyTexts } from './commentTexts';
import type { Cosmetic } from './cosmetics';
import type { Person } from './people';
import { createRandom } from './random';

/** Where comments stand: 161 under a video, 162 an event page, 163 a post, 164 a trend. */
export interface Board {
  category: number;
  bbsId: string;
  /** The page that shows it, as notifications lead there. */
  link: Record<string, unknown>;
  /** Whose page it is: they hear of every comment. */
  ownerId?: number;
}

/** What a family says of each of its boards to have it filled. */
export interface BoardSeed {
  category: number;
  bbsId: string | number;
  /** When the page appeared. */
  since: number;
  /** How many root comments; some get replies. */
  roots: number;
  /** Answers some of them. */
  ownerId?: number;
  /** What people say there, in place of the common small talk. */
  texts?: readonly string[];
}

export type Comment = {
  id: number;
  /** `boardKey(category, bbsId)` */
  board: string;
  userId: number;
  /** The comment that it answers, and the root of its thread; both 0 for a root comment. */
  parentId: number;
  rootId: number;
  text: string;
  /** JSON text of the attachments. */
  image: string | null;
  /** Removed by its writer "N", by an administrator "X", after reports "R". */
  useYn: 'Y' | 'N' | 'X' | 'R';
  likedBy: number[];
  claimedBy: number[];
  at: number;
};

export const boardKey = (category: number, bbsId: string | number) => `${category}/${bbsId}`;

/** Stands for the content network in sample attachments: its address is known only when somebody asks. */
export const CONTENT = '{content}';

/** Boards longer than a page show every kind of removed comment, at these places from the top. */
const removals: Record<number, Comment['useYn'] | undefined> = { 6: 'N', 13: 'X', 21: 'R' };

type Sources = { people: Person[]; cosmetics: Cosmetic[] };

export function seedComments(boards: BoardSeed[], { people, cosmetics }: Sources, start: number) {
  const random = createRandom(20);
  const writers = people.filter(
    ({ useYn, nickname, registeredAt, tokenCheck }) =>
      useYn === 'Y' && nickname && !tokenCheck && start - registeredAt > 1440 * MINUTE,
  );
  const admirers = writers.slice(2).map(({ id }) => id);
  const comments: Comment[] = [];

  function add(comment: Pick<Comment, 'board' | 'userId' | 'text' | 'at'> & Partial<Comment>) {
    const likedBy = random.chance(0.5) ? random.some(admirers, random.whole(1, 9)) : [];
    const id = comments.length + 1;
    comments.push({
      id,
      parentId: 0,
      rootId: 0,
      image: null,
      useYn: 'Y',
      likedBy,
      claimedBy: [],
      ...comment,
    });
    return id;
  }

  /** Neighbours don't say the same. */
  function pickFresh(texts: readonly string[]) {
    const recent = comments.slice(-Math.ceil(texts.length / 2));
    const from = texts.indexOf(random.pick(texts));
    const inTurn = [...texts.slice(from), ...texts.slice(0, from)];
    return inTurn.find((text) => !recent.some((said) => said.text.endsWith(text))) ?? inTurn[0]!;
  }

  function say(texts: readonly string[]): Pick<Comment, 'text' | 'image'> {
    const luck = random.next();
    const attach = (entry: unknown[], text = pickFresh(texts)) => ({
      text,
      image: JSON.stringify([entry]),
    });
    if (luck < 0.08) return attach(['E', random.whole(1, 2), random.whole(1, 12)]);
    if (luck < 0.11)
      return attach(['P', `sample-${random.whole(1, 20)}/0.jpg`, 400, 400], '제 화장대도 자랑해 봐요');
    if (luck > 0.16) return { text: pickFresh(texts), image: null };
    const { shopId, goodsNo, name } = random.pick(cosmetics);
    // Older apps joined addresses with one more "/".
    const folder = `${CONTENT}/${goodsNo % 2 === 0 ? '/' : ''}prodimg`;
    const card = { type: 'C', imageUri: `${folder}/${shopId}${goodsNo}_0.jpg`, title: name };
    return attach(
      ['I', { link: 'product', shopId, goodsNo, selectedOpt: 0 }, card],
      random.pick(cosmeticComments),
    );
  }

  for (const { category, bbsId, since, roots, ownerId, texts = commentTexts } of boards) {
    const board = boardKey(category, bbsId);
    const step = (start - since) / (roots + 1);
    for (let place = roots - 1; place >= 0; place -= 1) {
      const writer = random.pick(writers);
      const at = Math.round(start - step * (place + 0.5 + random.next() / 2));
      const useYn = (roots > 30 && removals[place]) || 'Y';
      const rootId = add({ board, userId: writer.id, at, useYn, ...say(texts) });
      const replies = place === 1 || random.chance(0.18) ? random.whole(1, 3) : 0;
      for (let reply = 1; reply <= replies; reply += 1) {
        add({
          board,
          userId: (reply === 1 && ownerId) || random.pick(writers).id,
          parentId: rootId,
          rootId,
          text: `@${writer.nickname} ${pickFresh(replyTexts)}`,
          at: at + Math.round(Math.min(step / 10, 90 * MINUTE) * reply),
        });
      }
    }
  }
  return comments;
}
