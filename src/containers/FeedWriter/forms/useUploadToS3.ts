import { StackActions, useNavigation } from '@react-navigation/native';
import { logEvent, type EventParams } from '@/api/logging/analytics';
import { stickerAction } from '@/entities/mission/stickers';
import type { FeedsRegister } from '@/entities/post/FeedsRegister';
import { showShortToast } from '@/shared/toasts';
import { contentRefresh } from '@/store/buses/refresh';
import { t } from '@/store/texts';
import { useSending } from '../useSending';

/** Sends a question or a vote, and leads on: to the new post, or back to the edited one. */
export function useUploadToS3() {
  const navigation = useNavigation();
  const [isUploading, askAndSend] = useSending();

  function uploadToS3(register: FeedsRegister, log: EventParams) {
    const isEdit = Boolean(register.feedId);
    askAndSend(
      isEdit ? 'feed/edit/submit/alert' : 'alert/feedWriter/trySubmit',
      register,
      (feedId, isInFront) => {
        contentRefresh.refresh('generalFeedAll', true);
        if (isInFront)
          navigation.dispatch(isEdit ? StackActions.pop() : StackActions.replace('FeedDetail', { feedId }));
        logEvent(isEdit ? 'Feed_edit_post' : 'Feed_write_post', { feed_id: feedId, ...log });
        showShortToast(t('alert/feedWriter/successSubmit'));
        if (register.hashtags?.length) void stickerAction('feeds_hashtag');
      },
    );
  }

  return [isUploading, uploadToS3] as const;
}
