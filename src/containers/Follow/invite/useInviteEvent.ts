/*
 * Loads the settings of the invite event and carries out what its buttons ask for. The screen
 * hands a button's `btnKey` to `run`, which shares an invite link, copies the person's own code or
 * opens their coupons. The loading state of the settings is passed on together with `run`, so one
 * result serves both drawing and pressing.
 */
import { useEffect } from 'react';
import { downloadJson } from '@/api/files';
import { needed } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { copyText } from '@/shared/copyText';
import { shareSystem } from '@/shared/links/share';
import { showShortToast } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import stack from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { Cloudfront } from '@/store/urls/content';
import { makeInviteLink, myInviteCode } from './invitation';

/**
 * `btnKey` must be one that `run` knows: 'share', 'copy' or 'couponBox'. A press with another key
 * does nothing.
 */
interface InviteEventButton {
  image: string;
  isVisible: boolean;
  btnKey: string;
}

/** The operators' file. Its pictures are named by their files. */
interface InviteEventSettings {
  mainImage?: string;
  secondaryImage?: string;
  buttons?: InviteEventButton[];
  eventNoticeImage?: string;
  shareImage?: string;
}

/**
 * Kept outside the hook so that `useLoad` gets the same function on each render.
 */
const loadEvent = () =>
  needed(downloadJson<InviteEventSettings>(`${Cloudfront}/settings/inviteFriendEvent.json`));

export function useInviteEvent() {
  const screen = useScreen();
  const { userId, nickname } = useAppSelector(({ auth }) => auth);
  const event = useLoad(loadEvent);
  // The empty dependency list logs the visit once per mount, not on each render.
  useEffect(() => {
    logEvent('Invite_show_default');
  }, []);

  // Works before the settings have come too: the link is then asked for without a picture. Making
  // the link takes time, so the screen is checked afterwards, and neither the share sheet nor the
  // failure toast appears over another screen.
  const share = useSingleRunCallback(async () => {
    const title = t('inviteEvent/share/title');
    const link = await makeInviteLink(title, event.data?.shareImage);
    if (!screen.isShown()) return;
    if (!link) {
      showShortToast(t('inviteEvent/share/failed'));
      return;
    }
    void shareSystem(title, link);
    // Logged once the share sheet is asked for; whether the person really sends the link is not
    // waited for.
    logEvent('share_all', { shared_user_id: userId, shared_user_name: nickname, type: 'Invite_event' });
  });

  function copy() {
    logEvent('Invite_click_go_invite');
    void copyText(myInviteCode(), t('inviteCode/copy'));
  }

  function openCoupons() {
    logEvent('Invite_click_mycoupon');
    stack.push('MyCoupon');
  }

  const run = useDebouncedPress((btnKey: string) => {
    if (btnKey === 'share') void share();
    else if (btnKey === 'copy') copy();
    else if (btnKey === 'couponBox') openCoupons();
  });

  return { ...event, run };
}
