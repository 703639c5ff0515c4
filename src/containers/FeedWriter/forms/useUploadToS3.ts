/*
 * Hands a filled register to `useSending` and decides what follows by whether it already carries a
 * feed id. The id picks the question, the logged event and the way out. Work that belongs to a
 * stored post sits in `onStored`, apart from `leave`, which only moves between screens.
 */
import { logEvent, type EventParams } from '@/api/logging/analytics';
import { stickerAction } from '@/entities/mission/stickers';
import { postsChanged } from '@/entities/post/changes';
import type { FeedsRegister } from '@/entities/post/FeedsRegister';
import { useScreen } from '@/store/navigation/screen';
import { useSending } from '../useSending';

/** Sends a question or a vote, and leads on: to the new post, or back to the edited one. */
export function useUploadToS3(isEmpty: boolean) {
  const screen = useScreen();
  const [isUploading, askAndSend] = useSending(undefined, isEmpty);

  function uploadToS3(register: FeedsRegister, log: EventParams) {
    const isEdit = Boolean(register.feedId);
    askAndSend(isEdit ? 'feed/edit/submit/alert' : 'alert/feedWriter/trySubmit', register, {
      done: 'alert/feedWriter/successSubmit',
      onStored(feedId) {
        postsChanged({ isWritten: true });
        logEvent(isEdit ? 'Feed_edit_post' : 'Feed_write_post', { feed_id: feedId, ...log });
        if (register.hashtags?.length) void stickerAction('feeds_hashtag');
      },
      // Without a feed id there is no post to open, so a new post then goes back as an edit does.
      leave: (feedId) => (isEdit || !feedId ? screen.goBack() : screen.replace('FeedDetail', { feedId })),
    });
  }

  return [isUploading, uploadToS3] as const;
}
