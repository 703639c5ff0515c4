/*
 * Holds the state of a return form and sends it. Lines and reason live in useClaimForm; address
 * and photo live here, and send joins the two when the form submits. Its boolean result decides
 * what follows: true lets useClaimForm go on to the completed page, false leaves the form as it
 * is. The handlers turn sheet choices and field edits into state.
 */
import { useState } from 'react';
import { openImgPicker } from '@/api/media/pickers';
import type { ReturnAddress } from '@/api/shop';
import type { FoundAddress } from '@/entities/order/AddressFields';
import { registerRefundClaimImage } from '@/entities/order/service';
import { tellRefusal } from '@/shared/toasts';
import { REVIEW_CROP_SIZE } from '@/store/constants/app';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import type { ClaimDraft } from '../draft';
import { useClaimForm } from '../useClaimForm';
import { requestRefundOrder, toRefundBody, type RefundOrderInfos } from './service';

export function useOrderRefund(
  { products, claimReasonTypes: claimReasonList, returnAddress }: RefundOrderInfos,
  orderOptionNo?: number,
) {
  const screen = useScreen();
  const [address, setAddress] = useState(returnAddress);
  const [claimImage, setClaimImage] = useState<string>();
  const change = (part: Partial<ReturnAddress>) => setAddress((old) => ({ ...old, ...part }));

  async function send(draft: ClaimDraft) {
    // The photo is uploaded only now, on submitting. If that gives no imageUrl, no return is
    // requested.
    const upload = claimImage ? await registerRefundClaimImage(claimImage) : undefined;
    const imageUrl = upload?.isOk() ? upload.value().imageUrl : undefined;
    if (!claimImage || imageUrl) return requestRefundOrder(toRefundBody(draft, address, imageUrl));
    tellRefusal(screen, t('order/refund/photoFailed'), () =>
      alertWithOK(t('order/refund/photoFailed'), t('order/refund/photoFailed/desc')),
    );
    return false;
  }
  // Compared by identity: change makes a new object each time, so text typed and then deleted
  // still counts as entered for the leave guard.
  const hasMore = claimImage !== undefined || address !== returnAddress;
  const form = useClaimForm({ claimType: 'refund', products, orderOptionNo, hasMore, send });

  return {
    form,
    address,
    claimImage,
    claimReasonList,
    // Both sheets have their way out in the first place.
    handleClickReasonType: (index: number) => form.setReason(claimReasonList[index - 1]),
    handleClickAddPhotoSheet: async (index: number) => {
      if (index !== 1) return;
      // Without a path from the picker, the photo chosen before stays.
      const path = await openImgPicker({ croppingSize: REVIEW_CROP_SIZE, limitImageSize: true, maxFiles: 1 });
      if (path) setClaimImage(path);
    },
    handleClickDeletePhoto: () => setClaimImage(undefined),
    // Replaces the four fields together, so no old detail line stays beside a new address.
    onChangeAddress: (found: FoundAddress) =>
      change({
        receiverZipCd: found.zipCode,
        receiverAddress: found.address,
        receiverJibunAddress: found.jibunAddress,
        receiverDetailAddress: found.detailAddress,
      }),
    // Serves the name and phone fields too.
    onChangeDetailAddress: (
      field: 'receiverName' | 'receiverContact1' | 'receiverDetailAddress',
      text: string,
    ) => change({ [field]: text }),
  };
}

export type RefundForm = ReturnType<typeof useOrderRefund>;
