/*
 * Keeps what is typed into the product request, checks it and sends it as an inquiry, then leaves
 * the screen once that has succeeded.
 */
import { useState } from 'react';
import { submitQuestionHelp } from '@/api/rest';
import { showShortToast } from '@/shared/toasts';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { getCurrentRouteName } from '@/store/navigation';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { yieldFor } from '@/store/utils/wait';
import { isValidEmail } from '@/store/validators';
import { confirmInquiry, getSender } from '../model/sender';

/** The thanks show over the form for a moment. */
const LINGER = 500;

export function useProductRequest(keyword: string) {
  const screen = useScreen();
  const [description, setDescription] = useState('');
  // Filled from the sender on the first render only, so later renders keep what was typed.
  const [email, setEmail] = useState(() => getSender().email);
  const [isSending, setSending] = useState(false);
  const isComplete = description !== '' && email !== '';

  function send() {
    const { userId, nickname } = getSender();
    // The screen before this one decides type and title: 'S' after MatchingSearch, otherwise 'G'.
    // Keyword "cushion" and description "shade 21" are sent as "[cushion] shade 21".
    const isForMatching = getCurrentRouteName().prevRouteName === 'MatchingSearch';
    const [type, title] = isForMatching ? ['S', t('product/request/new')] : ['G', t('product/request')];
    return submitQuestionHelp(userId, nickname, email, type, title, `[${keyword}] ${description}`);
  }

  const submit = useSingleRunCallback(async () => {
    if (!isComplete) return;
    if (!isValidEmail(email)) {
      showShortToast(t('errorEmail'));
      return;
    }
    // Stays true after a success, so the cover remains until the screen goes. Otherwise it is
    // lifted and the texts are still there for another try.
    setSending(true);
    if (await confirmInquiry(send(), t('submitSuccess'))) {
      await yieldFor(LINGER);
      if (await screen.finish()) screen.goBack();
    } else setSending(false);
  });

  // Only a typed description counts as something to lose, not the email.
  useLeaveGuard(description !== '', { isSending });

  return { description, setDescription, email, setEmail, isComplete, isSending, submit };
}
