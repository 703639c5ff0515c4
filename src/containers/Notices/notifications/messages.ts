import type { NotificationRecord } from '@/api/endpoints/notices';
import { t } from '@/store/texts';

const categories = {
  like: ['FL', 'RL', 'CL', 'REVIEW'],
  comment: ['FC', 'FCR', 'MCR', 'FC1', 'TCR', 'VCR'],
  graph: ['FV'],
  user: ['IF', 'IM', 'IN', 'FF'],
  event: ['IS', 'IO', 'ICP', 'IC', 'E', 'D'],
  question: ['Q'],
  recommend: ['GD', 'MV'],
  notice: ['R'],
};

/** By category. Rows of other categories are never drawn. */
export const messageType: Record<string, keyof typeof categories | undefined> = Object.fromEntries(
  Object.entries(categories).flatMap(([type, codes]) =>
    codes.map((code) => [code, type as keyof typeof categories]),
  ),
);

export const isBenefit = ({ categ }: NotificationRecord) => ['GD', 'MV', 'E', 'D', 'R'].includes(categ);

export function paramOf({ params }: NotificationRecord, name: string) {
  const value = params?.[name];
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

const wrapWithNote = (key: string, note: string, ...values: (string | number)[]) =>
  `${t(key, ...values)} ${note && `: ${note}`}`.trimEnd();
const getLikeKey = (count: number, key: string) => (count > 1 ? `${key}/count` : key);

export function makeDescriptionText(row: NotificationRecord) {
  const note = row.note ?? '';
  const count = row.cd1 ?? 0;
  const nick = paramOf(row, 'fromNick');
  const liked = (key: string) => () => wrapWithNote(getLikeKey(count, key), note, nick, count);
  const builders: Record<string, (() => string) | undefined> = {
    FL: liked('notification/feed/like'),
    RL: liked('notification/review/like'),
    CL: liked('notification/comment/like'),
    FC: () => wrapWithNote('notification/comment/reply', note, nick),
    FV: () => t('notification/vote/like/count', count, note),
    IF: () => t('notification/invite/inviter', nick),
    IM: () => t('notification/invite/code', nick),
    IS: () => t('notification/invite/skip'),
    IO: () => t('notification/invite/getStamp'),
    ICP: () => t('notification/invite/getCoupon'),
    IC: () => t('notification/invite/challenge', nick),
    IN: () => t('notification/invite/noStamp', nick),
  };
  return builders[row.categ]?.() ?? note;
}

/** A comment's emoticons stand between the head, which ends with the first colon, and the tail. */
export function split(message: string) {
  const cut = message.indexOf(':') + 1;
  return { head: message.slice(0, cut), tail: message.slice(cut) };
}

/**
 * The run that marks the sender's name, and the text around it. A sentence of the server may begin with the name that
 * they had then. Other brackets are part of what people wrote.
 */
export function findNickname(text: string, newest: string) {
  const nickname = /^\[\[([^\]=]+)]]/.exec(text)?.[1] ?? newest;
  const run = `[[${nickname}]]`;
  const start = text.indexOf(run);
  if (start < 0) return undefined;
  return { before: text.slice(0, start), nickname, after: text.slice(start + run.length) };
}

export const isFromMany = (row: NotificationRecord) =>
  (['FL', 'FV'].includes(row.categ) && Number(paramOf(row, 'count')) >= 2) ||
  (row.reason === 'likes' && (row.cd1 ?? 0) > 1);
