import { useRef } from 'react';
import { isDone } from '@/api/rest/isDone';
import * as profile from '@/api/rest/profile';
import { showIncomingSms } from '@/platform/sms/incoming';
import { tellDone, tellRefusal } from '@/shared/toasts';
import { convertSecToMinute } from '@/store/dates';
import { useAppSelector } from '@/store/hooks/state';
import { useCountdownTimer } from '@/store/hooks/useCountdownTimer';
import useSingleRun from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { dispatchStore } from '@/store/rootStore';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { autoHyphenPhone, isSamePhone, withoutCountryCode } from '@/store/utils/text';
import { profileChanged } from '../changes';
import { usePhoneAuth } from './usePhoneAuth';

/** How long a code holds. */
export const CODE_SECONDS = 180;

export const formatRemainTime = convertSecToMinute;

/** Proves a phone number by a code that is sent to it, and makes it the account's. */
export function useChangePhoneNumber(successToastText?: string | null, onExpire?: () => void) {
  const verifiedNumber = useAppSelector((state) => state.auth.phoneNumber);
  const [, updateAuthYn] = usePhoneAuth();
  const { count, start, stop } = useCountdownTimer(1000, 0, onExpire);
  // A code belongs to the number that asked for it, whatever a field holds by now.
  const requested = useRef('');
  const { withSingleRun } = useSingleRun();
  const screen = useScreen();

  const alert = (title: string, note: string) => screen.whenBack(() => alertWithOK(t(title), t(note)));
  const alertFailure = () => alert('authPhoneNum/alert/failed', 'authPhoneNum/alert/retry');

  async function request(typed: string) {
    // Friends are found by this form of the number.
    const phoneNumber = autoHyphenPhone(withoutCountryCode(typed));
    const answer = await profile.requestPhoneCode(getUserId(), phoneNumber).catch(() => undefined);
    if (answer?.succ) {
      requested.current = phoneNumber;
      start(CODE_SECONDS);
      if (answer.undeliveredText) showIncomingSms(answer.undeliveredText);
    } else if (answer?.succ === false) {
      alert('authPhoneNum/alert/existTitle', 'authPhoneNum/alert/existNote');
    } else {
      alertFailure();
    }
    return Boolean(answer?.succ);
  }

  async function verify(code: string) {
    const phoneNumber = requested.current;
    if (!phoneNumber || count <= 0) return false;
    const answer = await profile.verifyPhoneCode(getUserId(), code, phoneNumber).catch(() => undefined);
    if (answer?.succ === false) return false;
    if (
      !answer?.succ ||
      !isDone(await dispatchStore(profile.updatePhone(phoneNumber)).catch(() => undefined))
    ) {
      tellRefusal(screen, t('authPhoneNum/alert/failed'), alertFailure);
      return undefined;
    }
    profileChanged({ phoneNumber });
    updateAuthYn('Y', phoneNumber);
    stop();
    void tellDone(screen.isBack(), successToastText ?? t('authPhoneNum/success'));
    return true;
  }

  return {
    phoneCodeRemainTime: count,
    /** True when a code is on its way. */
    requestPhoneCode: (phoneNumber: string) => withSingleRun(request)(phoneNumber),
    /** True once the number is stored. False for a wrong code, which is the caller's to tell; nothing after a failure. */
    verifyPhoneCode: (code: string) => withSingleRun(verify)(code),
    isVerifiedPhoneNumber: (phoneNumber?: string) => isSamePhone(verifiedNumber, phoneNumber),
  };
}
