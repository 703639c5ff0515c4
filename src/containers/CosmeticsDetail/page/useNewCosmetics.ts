import { useNavigation } from '@react-navigation/native';
import { useEffect, useReducer } from 'react';
import { goodsDetail } from '@/api/graphql/goods';
import { logError } from '@/api/logging/errors';
import { useIsShown } from '@/components/screens/shown';
import { contentCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { useLoad } from '@/store/hooks/useLoad';
import { useRefresh } from '@/store/hooks/useRefresh';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { csvToArray } from '@/store/utils/parse';
import { onCosmeticSortOptions } from '@/entities/cosmetic/options/rules';
import { makePersonalColorOptions } from '../model/options';
import { fetchSuggestCosmetic, getProductIds } from '../model/requests';
import { getCosmeticOptionStates } from '../model/states';

/** The cosmetic, or the text key of why there is none to show. */
async function loadCosmetic(shopId: number, goodsNo: number, selectedOpt: number) {
  if (!shopId && !goodsNo) return 'alert/claim/error';
  const reply = await goodsDetail(shopId, goodsNo);
  if (!reply?.detail?.info) {
    const title = reply === undefined ? 'cosmetics_Error' : 'cosmetics_response_Error';
    logError(title, `${shopId}${goodsNo}_${JSON.stringify(reply) ?? 'no answer'}`);
    return 'alertError';
  }
  const { info, options, ranks } = reply.detail;
  if (info.useYn === 'X') return 'cosmetics/duplicationDelete';
  return {
    cosmetics: { ...info, goodsImg: csvToArray(info.goodsImg)[0] ?? '' },
    options: onCosmeticSortOptions(options),
    colorOptions: makePersonalColorOptions(options, selectedOpt),
    ranks,
    likes: reply.likes,
    efficacy: reply.efficacy,
    products: await getProductIds(info),
  };
}

/** Loads a cosmetic's page, or says why it can't and leaves. Counts are read anew when a review comes or goes. */
export function useNewCosmetics(shopId: number, goodsNo: number, selectedOpt: number) {
  const navigation = useNavigation();
  const isFocused = useIsShown();
  const categories = useCodeRows(contentCode.cosmeticCategoryInfo);
  const [revision, refresh] = useReducer((count: number) => count + 1, 0);
  useRefresh('rozozaReviewAll', refresh);

  const first = useLoad(() => loadCosmetic(shopId, goodsNo, selectedOpt));
  const later = useLoad(() => loadCosmetic(shopId, goodsNo, selectedOpt), revision > 0 && String(revision));
  const outcome =
    typeof later.latest === 'object' ? later.latest : first.hasFailed ? 'alertError' : first.data;
  const loaded = typeof outcome === 'object' ? outcome : undefined;
  const extra = useLoad(
    async () => loaded && fetchSuggestCosmetic(loaded.cosmetics),
    !!loaded && String(revision),
  );

  useEffect(() => {
    if (typeof outcome === 'string' && isFocused && navigation.isFocused())
      oneButtonAlert(t(outcome), '', t('ok'), () => navigation.goBack());
  }, [outcome, isFocused, navigation]);

  if (!loaded) return { hasFailed: outcome !== undefined };
  return {
    detail: {
      ...loaded,
      cosmeticOptionStates: getCosmeticOptionStates(loaded.cosmetics, loaded.efficacy, categories),
      reviewMeta: extra.latest?.reviewMeta,
      suggestPopUpItems: extra.latest?.suggestPopUpItems ?? [],
      extraDataLoading: extra.isLoading && !extra.latest,
      refresh,
    },
  };
}

export type Detail = NonNullable<ReturnType<typeof useNewCosmetics>['detail']>;
