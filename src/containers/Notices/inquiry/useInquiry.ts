import { useRef, useState } from 'react';
import { showAlert } from '@/platform/alert';
import { showShortToast, toastRefusal } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { yieldFor } from '@/store/utils/wait';
import { checkEmail } from './rules';

const CLOSE_AFTER = 200;

/** How a send ended, and the text key that says so. */
type Outcome = { isSent: boolean; toast: string };

export const notSent: Outcome = { isSent: false, toast: 'question/sendFailed' };
export const outcomeOf = (isSent: boolean): Outcome =>
  isSent ? { isSent, toast: 'submitSuccess' } : notSent;

/** Who writes, and where they want the reply. */
export function useWriter() {
  const { userId, nickname, email: signInEmail } = useAppSelector((state) => state.auth);
  const [email, setEmail] = useState(() => checkEmail(signInEmail));
  return { userId: Number(userId), nickname: nickname ?? '', email, setEmail };
}

/** Sends a form once and closes it; it is busy until then. After a failure the form stays and can be sent again. */
export function useSend(isBegun: boolean, submit: () => Promise<Outcome>, onClosed?: () => void) {
  const screen = useScreen();
  const isTaken = useRef(false);
  const [isBusy, setBusy] = useState(false);

  async function send() {
    if (isTaken.current) return;
    isTaken.current = true;
    setBusy(true);
    const { isSent, toast } = await submit().catch(() => notSent);
    if (!isSent) {
      isTaken.current = false;
      setBusy(false);
      toastRefusal(t(toast));
      return;
    }
    const isBack = await screen.finish();
    showShortToast(t(toast));
    if (!isBack) return;
    await yieldFor(CLOSE_AFTER);
    if (!(await screen.finish())) return;
    screen.goBack();
    onClosed?.();
  }
  useLeaveGuard(isBegun, { isSending: isBusy });
  return [isBusy, send] as const;
}

const emailCheckAlert = (send: () => void, email: string) =>
  showAlert('', t('question/alert/desc', email), [
    { text: t('ok'), onPress: send },
    { text: t('cancel'), style: 'cancel' },
  ]);

interface Inquiry {
  isBegun: boolean;
  problem: string | undefined;
  email: string;
  submit: () => Promise<Outcome>;
  onClosed?: () => void;
}

/** The header's part of an inquiry: its button says what is missing, or has the reply address confirmed and sends. */
export function useInquiry({ isBegun, problem, email, submit, onClosed }: Inquiry) {
  const [isBusy, send] = useSend(isBegun, submit, onClosed);
  const onSubmit = useDebouncedPress(() =>
    problem ? showShortToast(t(problem)) : emailCheckAlert(() => void send(), email),
  );
  return { isActive: !problem, isBusy, onSubmit };
}
