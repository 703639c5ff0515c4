import { useRef } from 'react';
import { shopEventMoney } from '@/api/rest/orders';
import { isOpenChallenge } from '@/entities/mission/schedule';
import type { PrizeButton } from '@/entities/mission/settings/attendance';
import { opener } from '@/platform/opener';
import { useOpenLink } from '@/shared/links/useOpenLink';
import { useOnMount } from '@/store/hooks/timing';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { registerAlarm } from './registerAlarm';
import { hasLink } from './rules';

const GRANTED = 1;
const FAILED = -1;

/** Asks for a stamp's shopping money at once, and gives what follows its prize's button. */
export function usePrize(
  eventKey: string,
  { type, link, shoppingMoneyInfo, nextAlarmInfo }: PrizeButton = {},
) {
  const openLink = useOpenLink('OnBoardingEventPage');
  const screen = useScreen();
  const code = useRef<number>(undefined);

  useOnMount(async () => {
    if (type !== 'shoppingMoney' || !shoppingMoneyInfo) return;
    const { value, message } = shoppingMoneyInfo;
    const answer = await shopEventMoney(eventKey, value, message || undefined).catch(() => undefined);
    code.current = Number(answer?.code ?? FAILED);
    if (code.current === FAILED) screen.whenBack(() => alertWithOK(t('error')));
  });

  return () => {
    if (!hasLink(link)) return;
    const leadsOn = type === 'link' || (type === 'shoppingMoney' && code.current === GRANTED);
    if (leadsOn && typeof link === 'object') openLink(link);
    if (type === 'eventChallenge' && isOpenChallenge()) openLink({ link: 'eventChallenge' });
    if (type === 'outLinking' && typeof link === 'string') void opener.open(link);
    if (type === 'alarm' && nextAlarmInfo) void registerAlarm(nextAlarmInfo);
  };
}
