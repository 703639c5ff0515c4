/*
 * Confirms a phone number in two requests: one asks for a code to be sent, the next checks the
 * typed code and then saves the number to the profile. Number, code and stage live in one state
 * object, so an edit to either text sets the matching stage in the same update. Both requests run
 * through `guarded`, which turns a failure into a retry alert and a log entry. The screen is
 * expected to request a code first, since a successful request is what moves the stage on to code
 * entry.
 */
import { useState } from 'react';
import { amplitudeLogger } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { requestPhoneCode, verifyPhoneCode } from '@/api/rest/profile';
import { CODE_SECONDS } from '@/entities/person/phone/useChangePhoneNumber';
import { usePhoneAuth } from '@/entities/person/phone/usePhoneAuth';
import { saveProfile } from '@/entities/person/saveProfile';
import { showIncomingSms } from '@/platform/sms/incoming';
import { showShortToast } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';
import { useTimer } from '@/store/hooks/useTimer';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { alertRetry, alertWithOK } from '@/store/utils/alerts';
import { forceEnterNumber, typedPhone } from '@/store/utils/text';
import { useSaving } from '../parts/saving';

const PHONE_LENGTH = 13;
export const CODE_LENGTH = 4;

/** Each includes those before it. */
export const stages = {
  deActiveVerify: 0,
  activeVerify: 1,
  deActiveSubmit: 2,
  activeSubmit: 3,
  inCorrectCode: 4,
};

/**
 * A new number drops the old code and goes back to the first step. Only a length of exactly 13
 * gives `activeVerify`; 12 or 14 give `deActiveVerify`.
 */
const withPhone = (phone: string) => ({
  phone,
  code: '',
  stage: phone.length === PHONE_LENGTH ? stages.activeVerify : stages.deActiveVerify,
});

function useStage(knownPhone: string) {
  // The initializer runs once, so a later change in the store does not replace what was typed. A
  // known number of another length is dropped, and the field starts empty.
  const [state, setState] = useState(() => withPhone(knownPhone.length === PHONE_LENGTH ? knownPhone : ''));
  return {
    ...state,
    // An unchanged number must return the old object: `withPhone` would wipe the code and put the
    // stage back.
    setPhone: (phone: string) => setState((old) => (phone === old.phone ? old : withPhone(phone))),
    // Three digits give `deActiveSubmit`, four give `activeSubmit`. Any edit therefore also ends
    // `inCorrectCode`.
    setCode: (code: string) =>
      setState((old) => ({
        ...old,
        code,
        stage: code.length === CODE_LENGTH ? stages.activeSubmit : stages.deActiveSubmit,
      })),
    refuseCode: () => setState((old) => ({ ...old, stage: stages.inCorrectCode })),
  };
}

export function useVerification() {
  const { phone, code, stage, setPhone, setCode, refuseCode } = useStage(
    useAppSelector(({ auth }) => auth.phoneNumber ?? ''),
  );
  const [remaining, startTimer] = useTimer(CODE_SECONDS);
  const [isVerified, updateAuthYn] = usePhoneAuth();
  const [isStored, setStored] = useState(false);
  const { isSaving, saving, refuse, whenBack } = useSaving(false, isStored);

  // The catch sits inside `saving`, so the work it is given resolves even after an error. `tell`
  // decides which helper delivers the alert.
  const guarded = (errorTitle: string, work: () => Promise<void>, tell = whenBack) =>
    saving(() =>
      work().catch((error) => {
        tell(alertRetry);
        logError(errorTitle, error);
      }),
    );

  const requestVerifyNo = guarded('contact', async () => {
    const { succ, undeliveredText } = await requestPhoneCode(getUserId(), phone);
    // An answer without `succ` is handled as a failure with a retry alert, while a plain false
    // means the number can't be used and gets its own alert.
    if (succ === undefined) throw new Error('No code was sent');
    if (!succ) {
      whenBack(() => alertWithOK(t('authPhoneNum/alert/existTitle'), t('authPhoneNum/alert/existNote')));
      return;
    }
    // The empty code also moves the stage to `deActiveSubmit`; without this call the form would
    // stay at the first step.
    setCode('');
    startTimer();
    if (undeliveredText) showIncomingSms(undeliveredText);
  });

  const submitVerifyNo = guarded(
    'ERR',
    async () => {
      const { succ } = await verifyPhoneCode(getUserId(), code, phone);
      // Compared with false on purpose: a refused code keeps the typed text and only changes the
      // stage, while a missing answer falls through to the error below.
      if (succ === false) {
        refuseCode();
        return;
      }
      // The number is saved only after the code was accepted. Analytics and the auth state follow
      // only when that save succeeded.
      if (!succ || !(await saveProfile('tel', { phoneNumber: phone })).isSaved)
        throw new Error('The number was not stored');
      amplitudeLogger.setUserProfile({ phone });
      updateAuthYn('Y', phone);
      whenBack(() => showShortToast(t('authPhoneNum/success')));
      setStored(true);
    },
    refuse,
  );

  return {
    phone,
    code,
    stage,
    remaining,
    isVerified,
    isStored,
    loading: isSaving,
    onChangePhone: (text: string) => setPhone(typedPhone(text, phone)),
    onChangeCode: (text: string) => setCode(forceEnterNumber(text)),
    requestVerifyNo,
    submitVerifyNo,
  };
}
