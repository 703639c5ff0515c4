/*
 * Loads the notifications of one alarm code page by page and handles a press on a row. The raw
 * pages are stripped of repeated ids and of categories without a message type. Rows marked as read
 * during this visit are then overlaid from local state, so the red dot goes without loading the
 * list again.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { NotificationRecord } from '@/api/endpoints/notices';
import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { getNotificationPlainList, markNotification, rowsOf } from '@/api/rest';
import { openNotificationLink } from '@/shared/links/openLink';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { uniqueBy } from '@/store/utils/lists';
import { navigateByLegacyPacket } from './legacy';
import { messageType, paramOf } from './messages';

const PAGE_SIZE = 50;
/**
 * Looked up by `category`, which is a different field from the `categ` that picks texts and icons.
 */
const groupNames: Record<string, string | undefined> = { A: 'activity', S: 'suggest', M: 'event_notice' };

async function loadUserNotifications(page: number, alarmCode: string) {
  try {
    const response = await rowsOf(getNotificationPlainList(page, PAGE_SIZE, alarmCode));
    // The count is taken before any row is filtered out, or a page with hidden rows would pass for
    // the last one. 49 rows end the list; exactly 50 lead to one more request.
    return { response, isEnd: response.length < PAGE_SIZE };
  } catch (error) {
    logError('notification Error : ', error);
    // Thrown again after logging, so that the query learns of the failure.
    throw error;
  }
}

const handleClickItemLog = (row: NotificationRecord) =>
  logEvent('Notification_click_message', {
    noti_type: groupNames[row.category] ?? '',
    link: paramOf(row, 'link'),
  });

export function useNotifications(alarmCode: string) {
  const navigation = useNavigation();
  const auth = useAppSelector((state) => state.auth);
  const [markedIds, setMarkedIds] = useState<NotificationRecord['id'][]>([]);

  const pages = usePaginationQuery((page) => loadUserNotifications(page, alarmCode));

  async function markedNotification({ id, mark }: NotificationRecord) {
    // Only unread rows are sent, and the id is kept only after a truthy answer. The updater
    // function keeps ids from calls that overlap.
    if (mark === 'N' && (await markNotification(id))) setMarkedIds((ids) => [...ids, id]);
  }

  const handleClickNotificationItem = useDebouncedPress((row: NotificationRecord) => {
    handleClickItemLog(row);
    // Not awaited, so the row opens without waiting for the server.
    void markedNotification(row);
    if (row.params) openNotificationLink(auth, row.params, 'Notification', navigation);
    else navigateByLegacyPacket(row);
  });

  // News that arrives between two pages pushes a row onto the next one.
  const rows = uniqueBy(pages.data ?? [], ({ id }) => id)
    .filter(({ categ }) => messageType[categ])
    .map((row) => (markedIds.includes(row.id) ? { ...row, mark: 'Y' } : row));
  return { pages, rows, handleClickNotificationItem };
}
