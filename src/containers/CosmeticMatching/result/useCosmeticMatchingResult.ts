import { useEffect, useMemo, useState } from 'react';
import { facebookEventLogger, facebookLogEventName } from '@/api/logging/facebook';
import { onMatchOnboardingCheckMission } from '@/entities/mission/matchOnboarding';
import { actionTypes } from '@/entities/mission/stickers';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { findEventProduct, loadOneEventItem } from '@/entities/product/matchingEvents';
import { NEW_USER_CHECK_COSMETIC_MATCHING } from '@/store/constants/app';
import { contentCode } from '@/store/constants/codes';
import { useOnMount } from '@/store/hooks/timing';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { useLoad } from '@/store/hooks/useLoad';
import { useScreen } from '@/store/navigation/screen';
import { reserveNewUserPopup } from '@/store/session/newUser';
import { t } from '@/store/texts';
import { alertAndClose } from '@/store/utils/alerts';
import type { CosmeticMatchingResultParams } from '../params';
import { toReport } from './analysis';
import { loadIngredients, onExtractorCosmeticMatchingData, type EfficaciesIngredients } from './load';

/** The matching itself doesn't wait long for its discount, and may have come without it. */
const productOf = async ({ id, cosmetic, productId }: CosmeticMatchingResultParams) =>
  productId ?? (id || !cosmetic ? undefined : findEventProduct(`${cosmetic.shopId}_${cosmetic.goodsNo}`));

/** Reads a result once. Its ingredients may come later, and its discount is read again after a coupon. */
export function useCosmeticMatchingResult(
  params: CosmeticMatchingResultParams | undefined,
  isGuess: boolean,
) {
  const screen = useScreen();
  const [efficaciesIngredients, setIngredients] = useState<EfficaciesIngredients>();
  // The result only waits for a discount that is known to exist.
  const [eventItemDetail, setEventItem] = useState<MatchingEventItem | null | undefined>(
    params?.productId ? undefined : null,
  );

  const readEvent = async () => loadOneEventItem(!isGuess, params && (await productOf(params)));
  // What was known stays when it can't be read again: a coupon that was just issued is shown with it.
  const refreshEventStatus = () =>
    void readEvent()
      // People came for its coupon, and can't ask for it here.
      .catch(readEvent)
      .then(setEventItem, () => setEventItem((known) => known ?? null));

  useOnMount(() => {
    if (params && !params.id) facebookEventLogger(facebookLogEventName.matchingCosmetic);
    reserveNewUserPopup(NEW_USER_CHECK_COSMETIC_MATCHING);
    refreshEventStatus();
  });

  const { data: loaded, hasFailed } = useLoad(async () => {
    if (!params) return null;
    const data = await onExtractorCosmeticMatchingData(params);
    if (data) {
      void loadIngredients(data.cosmetic).then(setIngredients);
      if (!params.id) onMatchOnboardingCheckMission('cosmeticsmatch', actionTypes.GOODS_MATCH);
    }
    return data;
  });
  const isMissing = hasFailed || loaded === null;
  useEffect(() => {
    if (!isMissing) return;
    alertAndClose(screen, t('alert/exceptionTitle'));
  }, [isMissing, screen]);

  const skinTypes = useCodeRows(contentCode.skinType);
  const warnings = useCodeRows(contentCode.warningEfficacy);
  const clinicalTests = useCodeRows(contentCode.cosmeticClinicalTest);
  const report = useMemo(
    () => loaded && toReport(loaded.cosmetic, loaded.matchResult, { skinTypes, warnings, clinicalTests }),
    [loaded, skinTypes, warnings, clinicalTests],
  );

  return {
    dataLoading: !report || eventItemDetail === undefined,
    error: isMissing,
    report,
    efficaciesIngredients,
    eventItemDetail: eventItemDetail ?? null,
    refreshEventStatus,
  };
}
