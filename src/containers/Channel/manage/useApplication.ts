/*
 * Holds the state of the application form, decides when it may be sent and sends it. What people
 * typed is laid over defaults from the signed-in account; the email, the bare phone number and the
 * submit condition are worked out anew from that on each render. submitAlert asks first, and only
 * its OK starts the request.
 */
import { useState } from 'react';
import { channelApply } from '@/api/rest';
import { saveProfile } from '@/entities/person/saveProfile';
import { showAlert } from '@/platform/alert';
import { showShortToast, toastRefusal } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { hasChanges } from '@/store/utils/changes';
import { autoHyphenPhone, forceEnterNumber } from '@/store/utils/text';
import { isValidEmail } from '@/store/validators';
import type { BCInfo } from '../model';

/** The choice of the domain list that lets people type their own. */
export const TYPED_DOMAIN = 'direct';

const refusals: Record<number, string | undefined> = { [-2]: 'partner/appliedBefore', [-3]: 'partner/taken' };

/** A member's application to run a channel. */
export function useApplication(creator: BCInfo) {
  const screen = useScreen();
  const auth = useAppSelector((state) => state.auth);
  const first = {
    name: auth.userNm ?? '',
    phone: autoHyphenPhone(auth.phoneNumber ?? ''),
    emailId: '',
    domain: '',
    typedDomain: '',
    desc: '',
    isAgreed: false,
  };
  // Only edited fields are stored, so the untouched ones still follow the account if its name or
  // number arrives later.
  const [typed, setTyped] = useState<Partial<typeof first>>({});
  const form = { ...first, ...typed };
  const email = `${form.emailId.trim()}@${(form.domain === TYPED_DOMAIN ? form.typedDomain : form.domain).trim()}`;
  const tel = forceEnterNumber(form.phone);

  const [isSending, onSubmit] = useBusyCallback(async () => {
    // The application stands without the name.
    void saveProfile('usernm', { userNm: form.name.trim() });
    // A failed request and an answer without ret both count as 0, which has no entry in refusals
    // and so gets the general message; -2 tells of an earlier application.
    const { ret = 0 } = await channelApply(creator.bcId, email, tel, form.desc.trim()).catch(() => ({
      ret: 0,
    }));
    if (ret <= 0) {
      toastRefusal(t(refusals[ret] ?? 'partner/refused'));
      return;
    }
    await screen.finish();
    screen.goBack();
    showShortToast(t('partner/accepted'));
  });
  useLeaveGuard(hasChanges(form, first), { isSending });

  return {
    form,
    isSending,
    // Builds on the latest state, so two changes in one render don't overwrite each other.
    change: (fields: typeof typed) => setTyped((old) => ({ ...old, ...fields })),
    showSubmitButton:
      form.isAgreed && !!form.name.trim() && !!form.desc.trim() && tel.length >= 10 && isValidEmail(email),
    submitAlert: () =>
      showAlert(t('register/creator', creator.name), '', [
        { text: t('cancel'), style: 'cancel' },
        { text: t('ok'), onPress: () => void onSubmit() },
      ]),
  };
}
