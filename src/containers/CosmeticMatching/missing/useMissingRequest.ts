/*
 * Runs the request page: it sends the request, has a phone number verified, and turns the outcomes
 * into events for the state machine. The machine starts according to whether the store has a phone
 * number. Sending and verifying are separate paths that meet only in that machine, and the page
 * closes once it reaches an end state. Errors of the phone form are kept as text keys for the
 * screen to translate.
 */
import { useState } from 'react';
import { logEvent, type EventParams } from '@/api/logging/analytics';
import { isDone, submitQuestion } from '@/api/rest';
import { useChangePhoneNumber } from '@/entities/person/phone/useChangePhoneNumber';
import { tellDone, tellRefusal } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';
import { useAfter } from '@/store/hooks/timing';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import type { NamedCosmetic } from '../params';
import { useStateMachine } from './stateMachine';

/** The request to make a cosmetic matchable, and the phone number that goes with it. */
export function useMissingRequest({ shopId, goodsNo }: NamedCosmetic, logParams: EventParams | undefined) {
  const screen = useScreen();
  const { nickname = '', email = '', phoneNumber: ownNumber = '' } = useAppSelector(({ auth }) => auth);
  const { state, hasEnded, triggerEvent } = useStateMachine(
    ownNumber ? 'startWithContact' : 'startWithoutContact',
  );
  // Starts as the stored number and then follows the typing; ownNumber stays what the store says.
  const [phoneNumber, setPhoneNumber] = useState(ownNumber);
  const [verifyCode, setVerifyCode] = useState('');
  const [errorKey, setErrorKey] = useState('');
  const phone = useChangePhoneNumber(undefined, () => setErrorKey('authPhoneNum/expiredTimer'));

  const close = () => screen.goBack();
  // Tied to hasEnded, so it concerns just the states without a way out.
  useAfter(1000, close, hasEnded);

  const [isSending, submit] = useBusyCallback(async () => {
    // A rejected call becomes undefined, so it is handled below like any other answer. The number
    // sent is the stored one, not the text in the form.
    const answer = await submitQuestion(
      getUserId(),
      nickname,
      email,
      'S',
      '제품매칭',
      '',
      shopId,
      goodsNo,
      ownNumber,
    ).catch(() => undefined);
    // Without a first row this is Number(undefined), which is NaN and so never equals -1. Both -1
    // and '-1' count as already registered.
    const isKnown = Number(answer?.response?.[0]?.C01) === -1;
    const isSent = !isKnown && isDone(answer);
    if (isSent) logEvent('complete_cosmetics_request', logParams);
    if (!isKnown && !isSent) {
      tellRefusal(screen, t('error/share'));
      return;
    }
    // An already registered request gets its own text and closes the page, while a new one moves
    // the machine on with 'request'. Only a new one was logged above.
    const outcome = t(
      isKnown ? 'cosmeticsMatchingMissing/alreadyRegisters' : 'cosmeticsMatchingMissing/complete/alert',
    );
    await tellDone(screen.isBack(), outcome, () =>
      oneButtonAlert(outcome, '', t('ok'), () => (isKnown ? close() : triggerEvent('request'))),
    );
  });

  function handleChangeVerifyCode(text: string) {
    setErrorKey('');
    setVerifyCode(text);
  }

  const handleSubmitVerifyCode = useSingleRunCallback(async () => {
    // The result has more than two cases: true completes the contact step, exactly false shows the
    // wrong-code error, and anything else just clears the error.
    const isVerified = await phone.verifyPhoneCode(verifyCode);
    if (isVerified) triggerEvent('completeContact');
    setErrorKey(isVerified === false ? 'authPhoneNum/inCorrectCode' : '');
  });

  return {
    state,
    triggerEvent,
    errorKey,
    close,
    isSending,
    handleSubmit: () => void submit(),
    form: {
      phoneNumber,
      verifyCode,
      remainTime: phone.phoneCodeRemainTime,
      onChangePhoneNumber: setPhoneNumber,
      onChangeVerifyCode: handleChangeVerifyCode,
      // Clears the old error first, then asks for a code for the number as typed.
      onClickRequest: () => {
        setErrorKey('');
        void phone.requestPhoneCode(phoneNumber);
      },
      onClickVerify: () => void handleSubmitVerifyCode(),
    },
  };
}
