import { useState } from 'react';
import { logEvent, type EventParams } from '@/api/logging/analytics';
import { CommonCustomPopUp } from '@/components/Popup/CommonCustomPopUp';
import { toastForPress, toastRefusal } from '@/shared/toasts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { follows, followUser, unfollowUser } from './follow';

interface FollowOptions {
  userId: number;
  /** As the record said when it was loaded. */
  isFollowing: boolean;
  record?: object;
  nickname?: string | null;
  /** For the toast and the event, where it differs from the nickname. */
  name?: string | null;
  /** Where it happened, for the events, and what "Follow" carries besides. Without a place none is sent. */
  place?: string;
  followLog?: EventParams;
}

/** All of a follow button but its look. Following takes one press; unfollowing asks first, in `popup`. */
export function useFollow({
  userId,
  nickname,
  name = nickname,
  place,
  followLog,
  record,
  ...loaded
}: FollowOptions) {
  const isFollowing = follows.use({ userId, isFollowing: loaded.isFollowing, record });
  const [isAsking, setAsking] = useState(false);

  const follow = useSingleRunCallback(async () => {
    const toast = toastForPress();
    if (!(await followUser(userId))) {
      toastRefusal();
      return;
    }
    toast(t('toast/follow', name || t('noNickname')));
    if (place) logEvent('Follow', { other_id: userId, other_name: name, ...followLog, place });
  });

  const unfollow = useSingleRunCallback(async () => {
    if (!(await unfollowUser(userId))) {
      toastRefusal();
      return;
    }
    if (place) logEvent('Unfollow', { follow_id: userId, place });
    setAsking(false);
  });

  return {
    isFollowing,
    press: useDebouncedPress(() => (isFollowing ? setAsking(true) : void follow())),
    popup: isAsking && (
      <CommonCustomPopUp
        isMainTitleKey={false}
        mainTitle={t('popup/unfollow/mainTitle', nickname || t('noNickname'))}
        colorButtonText="popup/unfollow/unfollowButton"
        onClickColorButton={() => void unfollow()}
        bottomButtonText="cancel"
        onClickTextButton={() => setAsking(false)}
        onDismiss={() => setAsking(false)}
      />
    ),
  };
}
