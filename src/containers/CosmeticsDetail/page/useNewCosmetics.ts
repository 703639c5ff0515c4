/*
 * Loads what the cosmetics page needs and shapes it into one `detail` object. The main request
 * comes first; review meta and suggestions wait for it and may fail without taking the page down.
 * Until the main data is there the hook returns no `detail`, and a problem with it shows an alert
 * that leaves the screen.
 */
import { useEffect, useMemo, useState } from 'react';
import { goodsDetail } from '@/api/graphql/goods';
import { logError } from '@/api/logging/errors';
import { cosmeticKey } from '@/entities/cosmetic/keys';
import { onCosmeticSortOptions, type GoodsKey } from '@/entities/cosmetic/options/rules';
import { contentCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { useLoad } from '@/store/hooks/useLoad';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertAndClose } from '@/store/utils/alerts';
import { csvToArray } from '@/store/utils/parse';
import { makePersonalColorOptions } from '../model/options';
import { getCosmeticSuggestGoods, getProductIds, readReviewMeta } from '../model/requests';
import { getCosmeticOptionStates } from '../model/states';

/** Null for one that was deleted. */
async function loadCosmetic({ shopId, goodsNo }: GoodsKey) {
  const reply = await goodsDetail(shopId, goodsNo);
  // An undefined reply and a reply without product info are logged under different titles, but
  // both throw, so that the loader reports a failure.
  if (!reply?.detail?.info) {
    const title = reply === undefined ? 'cosmetics_Error' : 'cosmetics_response_Error';
    // `JSON.stringify(undefined)` gives undefined and not a string, hence the fallback text.
    logError(title, `${shopId}${goodsNo}_${JSON.stringify(reply) ?? 'no answer'}`);
    throw new Error(title);
  }
  const { info, options, ranks } = reply.detail;
  if (info.useYn === 'X') return null;
  // `goodsImg` arrives as a comma-separated list and is cut to its first entry, or to an empty
  // string if there is none.
  return {
    cosmetics: { ...info, goodsImg: csvToArray(info.goodsImg)[0] ?? '' },
    options: onCosmeticSortOptions(options),
    receivedOptions: options,
    ranks,
    likes: reply.likes,
    efficacy: reply.efficacy,
    products: await getProductIds(info),
  };
}

/** Loads a cosmetic's page, or says why it can't and leaves. */
export function useNewCosmetics(shopId: number, goodsNo: number, selectedOpt: number) {
  const screen = useScreen();
  const categories = useCodeRows(contentCode.cosmeticCategoryInfo);
  const goods = { shopId, goodsNo };
  // One number above 0 is enough. With both at 0 nothing is requested and the alert below follows.
  const isNamed = shopId > 0 || goodsNo > 0;
  const { data: loaded, hasFailed } = useLoad(() => loadCosmetic(goods), isNamed, cosmeticKey(goods, 'page'));
  const meta = useLoad(() => readReviewMeta(goods), !!loaded, cosmeticKey(goods, 'reviewMeta'));
  const suggested = useLoad(
    async () => loaded && getCosmeticSuggestGoods(loaded.cosmetics),
    !!loaded,
    cosmeticKey(goods, 'suggestions'),
  );
  // Fills in for product ids that were missing from the first load; ids that came with the page
  // take precedence.
  const [laterProducts, setLaterProducts] = useState<readonly number[] | null>(null);
  const colorOptions = useMemo(
    () => makePersonalColorOptions(loaded?.receivedOptions ?? [], selectedOpt),
    [loaded?.receivedOptions, selectedOpt],
  );

  // The first match wins. `loaded` must be compared with null exactly: undefined means that
  // nothing has arrived yet, which is no problem to report.
  const problem =
    (!isNamed && 'alert/claim/error') ||
    (hasFailed && 'alertError') ||
    (loaded === null && 'cosmetics/duplicationDelete');
  useEffect(() => {
    if (problem) alertAndClose(screen, t(problem));
  }, [problem, screen]);

  // `hasFailed` is false here while the page is still loading, and true once there is a problem.
  if (!loaded) return { hasFailed: !!problem };
  return {
    detail: {
      ...loaded,
      products: loaded.products ?? laterProducts,
      /** For a press that needs them, when they could not be read with the page. */
      readProducts: async () => {
        // The ids are returned as well as stored, because the caller's `detail` still holds the
        // old value until the next render.
        const products = await getProductIds(loaded.cosmetics);
        setLaterProducts(products);
        return products;
      },
      colorOptions,
      cosmeticOptionStates: getCosmeticOptionStates(loaded.cosmetics, loaded.efficacy, categories),
      /** Missing when it could not be read: that is no rating of 0. */
      reviewMeta: meta.data,
      retryReviewMeta: meta.retry,
      suggestPopUpItems: suggested.data ?? [],
      extraDataLoading: [meta, suggested].some(({ data, hasFailed }) => !data && !hasFailed),
    },
  };
}

export type Detail = NonNullable<ReturnType<typeof useNewCosmetics>['detail']>;
