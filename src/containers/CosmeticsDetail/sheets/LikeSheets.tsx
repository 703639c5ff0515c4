/*
 * Shows a suggestion banner after a like and leads from it to a sheet of suggested cosmetics,
 * beside the sheet that lists the options. The same banner is drawn twice from one set of props:
 * over the page, and at the top of the option sheet, where the page's copy would be covered.
 * Opening and closing the option sheet flips a flag that decides whether the page's copy may show.
 * Likes taken in the option list go to the shared `likes` object, whose `showsBanner` drives both
 * copies.
 */
import { useRef, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { OptionPopup } from '@/entities/cosmetic/options/OptionPopup';
import { t } from '@/store/texts';
import { bottomSpace, unit2x } from '@/theme';
import type { Detail } from '../page/useNewCosmetics';
import type { PageLikes } from '../page/usePageLikes';
import { CosmeticSuggestPopup } from './CosmeticSuggestPopup';
import {
  SuggestPopupBanner,
  SuggestPopupBannerHeight,
  SuggestPopupBannerMarginBottom,
} from './SuggestPopupBanner';

interface LikeSheetsProps {
  /**
   * The ref belongs to the caller, so the page can open this sheet while the code here closes it.
   */
  optionSheet: RefObject<SheetHandle | null>;
  detail: Detail;
  likes: PageLikes;
  selectedOption: number;
  onClickOptionTitle: (chasu: number) => void;
}

/** The sheet of options, and what a like there or on the page suggests. */
export function LikeSheets({
  optionSheet,
  detail,
  likes,
  selectedOption,
  onClickOptionTitle,
}: LikeSheetsProps) {
  const { cosmetics, options, suggestPopUpItems } = detail;
  const suggestSheet = useRef<SheetHandle>(null);
  // True from the moment the option sheet has opened until it has closed; the page's banner stays
  // hidden meanwhile, so the two copies don't show together.
  const [isOverOptions, setOverOptions] = useState(false);
  const closeOptions = () => optionSheet.current?.close();
  const [first] = suggestPopUpItems;
  // With no suggestions `first` is undefined, the image is too, and the banner is drawn without a
  // picture.
  const banner = {
    suggestImage: first && getGoodsRepImage(first.shopId, first.goodsNo, first.goodsChasuImg),
    message: t('cosmetics/suggest/banner'),
    // The option sheet is closed before the suggestions open, so that one sheet doesn't stack on
    // the other. Closing goes through optional chaining and does nothing when the press came from
    // the page's banner and no sheet is mounted.
    onShownPress: () => {
      likes.hideBanner();
      closeOptions();
      suggestSheet.current?.open();
    },
  };

  return (
    <>
      <View style={styles.overBar}>
        <SuggestPopupBanner {...banner} isShown={likes.showsBanner && !isOverOptions} />
      </View>
      <CustomModalize
        ref={optionSheet}
        aria-label={t('searchText20')}
        modalStyle={styles.clear}
        handleStyle={styles.handle}
        panGestureEnabled={options.length <= 6}
        onOpened={() => setOverOptions(true)}
        onClosed={() => setOverOptions(false)}
      >
        <SuggestPopupBanner {...banner} isShown={likes.showsBanner} onHiddenPress={closeOptions} />
        <OptionPopup
          cosmeticsDetailPage
          cosmetic={cosmetics}
          optionList={options}
          selectedOption={selectedOption}
          likes={likes}
          showOptionColorChip={detail.cosmeticOptionStates.showOptionColor}
          onChangedOptionChasu={(action) => likes.onTaken(action === 'add')}
          onClickOptionTitle={(chasu) => {
            // The caller learns of the chosen option first, then the sheet closes to reveal the
            // page.
            onClickOptionTitle(chasu);
            closeOptions();
          }}
        />
      </CustomModalize>
      <CustomModalize ref={suggestSheet} aria-label={t('cosmetics/suggest/title')}>
        <CosmeticSuggestPopup
          popupTitle={t('cosmetics/suggest/title')}
          popupItems={suggestPopUpItems}
          logTitle="related"
          origin={cosmetics}
          onCloseSuggestPopup={() => suggestSheet.current?.close()}
        />
      </CustomModalize>
    </>
  );
}

/**
 * `box-none` lets touches beside the banner reach the page below. The sheet's own background is
 * clear so that the banner seems to float above the list, and the handle is moved down by the
 * banner's height and margin, 70 + 20 = 90 units, to sit at the list's edge.
 */
const styles = StyleSheet.create({
  overBar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: unit2x(56) + bottomSpace,
    pointerEvents: 'box-none',
  },
  clear: { backgroundColor: 'transparent', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  handle: { transform: [{ translateY: SuggestPopupBannerHeight + SuggestPopupBannerMarginBottom }] },
});
