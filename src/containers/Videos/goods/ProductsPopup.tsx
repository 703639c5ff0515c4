/*
 * Shows one cosmetic in a panel under the player for as long as the store's slice says so and this
 * page has the focus. Opening copies the slice into local state, and the sheet draws from that
 * copy, so the content outlives the slice being emptied. The close button, the back handler and
 * the effect's clean-up all end in `close`, which dispatches only while the slice is still open,
 * so they may follow one another without closing twice.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { useBackHandler } from '@/components/Animation';
import { showProductsPopup } from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore } from '@/store/rootStore';
import type { ProductsPopupState } from '@/store/slices/videos';
import { t } from '@/store/texts';
import { makeGoodsDefaultRepImage } from '@/store/urls/media';
import { movKey, type VideoId } from '../detail/model';
import { PanelHeader } from '../PanelHeader';
import { SlideView } from '../SlideView';
import type { ShownGoods } from './likeProduct';
import { ProductSheet } from './ProductSheet';

/**
 * A brand id that is missing, zero or not a number becomes undefined, while a missing `chasu` or
 * `me` becomes 0.
 */
const toGoods = (popup: ProductsPopupState): ShownGoods => ({
  shopId: Number(popup.shopId),
  goodsNo: Number(popup.goodsNo),
  chasu: popup.chasu ?? 0,
  me: popup.me ?? 0,
  goodsName: popup.goodsName ?? '',
  goodsBrand: popup.goodsBrand ?? '',
  goodsBrandId: Number(popup.goodsBrandId) || undefined,
  goodsAmt: Number(popup.goodsPrice),
  endYn: popup.endYn,
  GOODS_CHASU_IMG: popup.chasuImg,
  OPTION_NM: popup.optionName,
});

/** More about one cosmetic of the video, in a panel under the player. It follows the slice `isOpenProductsPopup`. */
export function ProductsPopup({ video, slideModalHeight }: { video: VideoId; slideModalHeight: number }) {
  const popup = useAppSelector((state) => state.isOpenProductsPopup);
  // Video pages may lie on each other; the slice means the one in front.
  const isOpen = useIsFocused() && !!popup.isOpen;
  // Closing empties the slice, while the panel still slides away with what it showed.
  const [shown, setShown] = useState<{ popup: ProductsPopupState; opening: number }>();
  // Set during render, so React renders again before anything is shown. The comparison with
  // `popup` stops the loop. Each new slice object raises `opening`, say from 1 to 2, and as the
  // sheet's key that number mounts it afresh.
  if (isOpen && shown?.popup !== popup) setShown({ popup, opening: (shown?.opening ?? 0) + 1 });

  function close() {
    const { isOpen: wasOpen, shopId = '', goodsNo = '', goodsName, goodsBrand, goodsPrice, userId } = popup;
    if (!wasOpen) return;
    const picture = makeGoodsDefaultRepImage(shopId, goodsNo);
    dispatchStore(
      showProductsPopup(false, picture, goodsName, goodsBrand, goodsPrice, shopId, goodsNo, userId),
    );
  }

  const onOpened = useEffectEvent(() =>
    logEvent('show_cosmetics_popup', {
      user_id: String(popup.userId),
      goods_id: `${popup.shopId}${popup.goodsNo}_${popup.chasu}`,
      mov_id: movKey(video),
      goods_name: popup.goodsName,
    }),
  );
  const onLeft = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return undefined;
    onOpened();
    // Also runs when the page loses focus or unmounts with the popup open, which is when `close`
    // still has something to do.
    return () => onLeft();
  }, [isOpen]);
  useBackHandler(() => {
    close();
    return true;
  }, isOpen);

  if (!shown) return null;
  return (
    <SlideView toHeight={slideModalHeight} isVisible={isOpen} aria-label={t('videoDetail/goodsInfo')}>
      <PanelHeader title={t('videoDetail/goodsInfo')} onClose={close} />
      <ProductSheet key={shown.opening} goods={toGoods(shown.popup)} video={video} />
    </SlideView>
  );
}
