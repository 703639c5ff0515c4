/*
 * Claims the money for one stamp as its prize appears, and returns the handler for the prize's
 * button. The outcome of the claim is kept in a ref shared by both, because a shopping money
 * button leads on only after a grant. The other prize types ignore that outcome.
 */
import { useRef } from 'react';
import { isOpenChallenge } from '@/entities/mission/schedule';
import { useOpenLink } from '@/shared/links/useOpenLink';
import { openOutside } from '@/shared/openOutside';
import { useOnMount } from '@/store/hooks/timing';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { claimMoney, FAILED, GRANTED } from './prizes';
import { registerAlarm } from './registerAlarm';
import { hasLink } from './rules';
import type { AttendanceEventMeta, PrizeButton } from './settings';

/** Tells when a stamp's shopping money could not be had, and gives what follows its prize's button. */
export function usePrize(eventId: AttendanceEventMeta['id'], stamp: number, prize: PrizeButton = {}) {
  const { type, link, nextAlarmInfo } = prize;
  const openLink = useOpenLink('OnBoardingEventPage');
  const screen = useScreen();
  // A ref and not state, so the handler reads the newest outcome at the moment of the press. Until
  // the first claim settles it is undefined, and a shopping money button does nothing.
  const code = useRef<number>(undefined);

  async function claim() {
    code.current = await claimMoney(eventId, stamp, prize);
    // Only FAILED offers another try; any other code is kept without a message.
    if (code.current !== FAILED) return;
    const again = { text: t('system/retry'), onPress: () => void claim() };
    // Shown through whenBack, and its button calls claim again, so repeated failures lead to
    // repeated alerts.
    screen.whenBack(() => alertWithOK(t('error'), '', [again]));
  }
  useOnMount(() => void claim());

  return () => {
    if (!hasLink(link)) return;
    const leadsOn = type === 'link' || (type === 'shoppingMoney' && code.current === GRANTED);
    // The type of link decides along with the prize type: objects go to openLink here, plain
    // strings go outside below.
    if (leadsOn && typeof link === 'object') openLink(link);
    if (type === 'eventChallenge' && isOpenChallenge()) openLink({ link: 'eventChallenge' });
    if (type === 'outLinking' && typeof link === 'string') void openOutside(link);
    if (type === 'alarm' && nextAlarmInfo) void registerAlarm(nextAlarmInfo);
  };
}
