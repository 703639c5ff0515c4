/*
 * Holds the state of the one-to-one inquiry form and sends it. What the user typed is laid over
 * defaults from the account, and the resulting draft is both what the form shows and what is sent.
 * Sending checks the phone, uploads the photo, updates the account's email and then registers the
 * inquiry, and stops at the first step that fails.
 */
import { useState } from 'react';
import * as shop from '@/api/shop';
import { registerRefundClaimImage } from '@/entities/order/service';
import { showShortToast, tellRefusal } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useLoad } from '@/store/hooks/useLoad';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { outdate } from '@/store/queryCache';
import { t } from '@/store/texts';
import { isSamePhone } from '@/store/utils/text';
import { inquiriesKey } from '../history/useMyInquiries';
import { extractInquiryTag } from '../inquiryTag';
import { validate, type InquiryDraft, type InquiryType } from './model';

/** The shop names its types at the sign-in, which a link to this form can overtake. */
export async function getInquiryTypes(): Promise<InquiryType[]> {
  await shop.checkShopAuth();
  return (shop.getMallMeta()?.inquiryType ?? []).map(({ inquiryTypeNo, inquiryTypeName }) => {
    const { tags, text } = extractInquiryTag(inquiryTypeName);
    return { id: inquiryTypeNo, name: text, tags };
  });
}

async function getEmail() {
  const result = await shop.getUserProfile();
  // A failed call and a profile without an email both give an empty string, so the form starts
  // with a blank field.
  return (result.isOk() && result.value().email) || '';
}

const setEmail = async (email: string) => (await shop.setUserProfile({ email })).isOk();

async function uploadPhoto(path: string) {
  const result = await registerRefundClaimImage(path);
  return (result.isOk() && result.value().imageUrl) || undefined;
}

export function useOneToOneInquiry(orderId?: string) {
  const screen = useScreen();
  const { data: knownEmail } = useLoad(getEmail);
  const knownPhone = useAppSelector((state) => state.auth.phoneNumber);
  // Only the fields that were changed are kept here. An email that loads late therefore still
  // fills its field, unless the user has typed one by then.
  const [typed, setTyped] = useState<Partial<InquiryDraft>>({});

  const draft: InquiryDraft = {
    order: { orderId },
    title: '',
    content: '',
    byEmail: true,
    email: knownEmail ?? '',
    bySms: false,
    phone: knownPhone ?? '',
    ...typed,
  };

  // Gives false so that register can show the reason and stop in one return.
  function refuse(key: string) {
    tellRefusal(screen, t(key));
    return false;
  }

  async function register({
    type,
    order,
    title,
    content,
    photo,
    byEmail,
    email,
    bySms,
    phone,
  }: InquiryDraft) {
    if (!type) return false;
    // The shop writes to the account's number, whatever the field holds.
    if (bySms && !isSamePhone(phone, knownPhone)) return refuse('oneToOneInquiry/phone/unverified');
    // The upload waits until the phone has passed, so a draft refused for its number uploads
    // nothing. Without a photo the address stays empty and the next check lets it through.
    const address = photo && (await uploadPhoto(photo));
    if (photo && !address) return refuse('oneToOneInquiry/photo/failed');
    // The account is changed only when a reply by email is wanted and the address differs from the
    // loaded one.
    if (byEmail && email !== knownEmail && !(await setEmail(email))) return false;
    return (
      await shop.registerOneToOneInquiry(
        content,
        type.id,
        byEmail,
        bySms,
        title,
        order.orderId,
        order.productId,
        address,
      )
    ).isOk();
  }

  // A failed register ends here and leaves the form with its draft. After a success, leaving waits
  // for finish, while the refresh of the inquiry lists runs on unawaited.
  const [isBusy, send] = useBusyCallback(async () => {
    if (!(await register(draft))) return;
    void outdate(inquiriesKey);
    await screen.finish();
    showShortToast(t('oneToOneInquiry/sent'));
    screen.replace('MyInquiryHistory', { tab: 'order' });
  });

  // A field counts as touched once it has been changed, even if it was set back to its default.
  useLeaveGuard(Object.keys(typed).length > 0, { isSending: isBusy });

  // Merges into the latest state, so two changes made in a row both stay.
  const change = (changes: Partial<InquiryDraft>) => setTyped((old) => ({ ...old, ...changes }));
  return { draft, change, isValid: validate(draft).isValid, isBusy, send };
}
