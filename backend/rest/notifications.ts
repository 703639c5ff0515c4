/*
 * Lists a member's notifications by tab and marks single ones as read. The `groups` table serves
 * twice: it gives each record its category and decides in which of the two tabs it appears.
 */
import { Hono } from 'hono';
import { notices } from '../../src/api/endpoints/notices';
import { answerMember } from '../answer';
import { stamp, world } from '../world';
import type { Notification } from '../world/notifications';
import { hasBlocked } from '../world/relations';

export const notificationRoutes = new Hono();

/** Suggestions and event notices; all else is activity. */
const groups: Record<string, string | undefined> = { GD: 'S', MV: 'S', E: 'M', D: 'M', R: 'M' };

/**
 * `columns` is spread first, so the named fields win where both have the same key.
 */
const toRecord = ({
  id,
  categ,
  note,
  link,
  columns,
  count,
  reason,
  bbsImage,
  fromId,
  at,
  isRead,
}: Notification) => ({
  ...columns,
  id,
  categ,
  category: groups[categ] ?? 'A',
  mark: isRead ? 'Y' : 'N',
  updDatm: stamp(at),
  fromId,
  note,
  cd1: count,
  reason,
  bbsImage: bbsImage ?? undefined,
  params: link && { ...link, count, fromNick: world.people.get(fromId ?? 0)?.nickname },
});

// Tab 'st2' holds the categories found in `groups` and 'st1' the rest; another code matches
// nothing. Blocked senders are removed before the cut, so pages stay full. Pages count from 1:
// page 2 of size 20 starts at the 21st.
answerMember(notificationRoutes, notices.getNotificationPlainList, ({ page, size, alarmCode }, me) => ({
  result: true,
  response: world.notifications
    .where('userId', me.id)
    .filter(({ categ }) => alarmCode === (groups[categ] ? 'st2' : 'st1'))
    .filter(({ fromId = 0 }) => !hasBlocked(me.id, fromId))
    .sort((a, b) => b.at - a.at)
    .slice((page - 1) * size, page * size)
    .map(toRecord),
}));

// An unknown id has no owner and is refused like somebody else's. Success is answered with null.
answerMember(notificationRoutes, notices.markNotification, ({ id }, me) => {
  const isOwn = world.notifications.get(Number(id))?.userId === me.id;
  if (!isOwn) return { result: false };
  world.notifications.update(Number(id), { isRead: true });
  return null;
});
