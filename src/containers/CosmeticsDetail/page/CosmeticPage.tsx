/*
 * Puts together a cosmetic's page and connects its pieces: the header, one long list with the tab
 * bar pinned in it, the bottom bar and the sheets. The chosen option and the open tab live here
 * and go down as props; presses come back through callbacks that set them, log them and scroll.
 * Likes and scrolling are kept by `usePageLikes` and `usePageScroll`, while the option and product
 * sheets are opened through refs, so several buttons can open the same sheet.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components/Sheet';
import { goodsLog, onSelectedOptionLogEvent, optionSelectLogPlace } from '@/entities/cosmetic/options/logs';
import { optionNameOf } from '@/entities/cosmetic/options/rules';
import { shareSystem } from '@/shared/links/share';
import { showShortToast } from '@/shared/toasts';
import { DEFAULT_SELECT_CONTENTS, DEFAULT_TAB, REP_OPTION } from '@/store/constants/cosmetics';
import { useOnMount } from '@/store/hooks/timing';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { color } from '@/theme';
import { NewCosmeticsMainHeader } from '../header/NewCosmeticsMainHeader';
import {
  cosmeticShareLog,
  handleClickReviewWriteButton,
  onClickCosmeticTabLog,
  onCosmeticShowLog,
} from '../model/logs';
import { cosmeticShareInfo } from '../model/share';
import { firstTab, type HeaderSelectContent, type OnClickHeaderContent, type TabKey } from '../model/tabs';
import type { CosmeticsDetailParams } from '../routes';
import { LikeSheets } from '../sheets/LikeSheets';
import { ProductListModal, type ProductListHandle } from '../sheets/ProductListModal';
import { AnimatedTopButtonWithRef, CosmeticsHeader, NewCosmeticsTab } from './chrome';
import { CosmeticsBottomButton } from './CosmeticsBottomButton';
import { DetailList } from './DetailList';
import { NewCosmeticsContentsRenderer } from './NewCosmeticsContentsRenderer';
import type { Detail } from './useNewCosmetics';
import { usePageLikes } from './usePageLikes';
import { usePageScroll } from './usePageScroll';

interface CosmeticPageProps {
  detail: Detail;
  params: CosmeticsDetailParams;
  /**
   * Only the starting value of the option. A later change of this prop has no effect unless the
   * page is mounted anew, which `NewCosmetics` brings about with its key.
   */
  firstOption: number;
}

/** The frame of a cosmetic's page: it holds the option and the tab, which all its pieces follow. */
export function CosmeticPage({ detail, params, firstOption }: CosmeticPageProps) {
  const { cosmetics, options } = detail;
  const { isPossibleCosmeticMatching } = detail.cosmeticOptionStates;
  const screen = useScreen();
  const optionSheet = useRef<SheetHandle>(null);
  const productSheet = useRef<ProductListHandle>(null);
  const [selectOptionChasu, setSelectOptionChasu] = useState(firstOption);
  const [currentTab, setCurrentTab] = useState(firstTab(params.cosmeticTab, isPossibleCosmeticMatching));
  // A link to a single review starts with that review as the selected content; without a
  // `reviewId` nothing is selected for it.
  const [headerSelectContent, setHeaderSelectContent] = useState<HeaderSelectContent>({
    ...DEFAULT_SELECT_CONTENTS,
    rozozaReview: params.reviewId ? { reviewId: params.reviewId } : null,
  });
  const { list, header, topButton, ...scroll } = usePageScroll(currentTab !== DEFAULT_TAB);
  const likes = usePageLikes(detail);
  // The buy button of the bottom bar and the product press inside the contents share this
  // callback. Before the sheet is mounted the ref is null and nothing opens.
  const [isBuying, buy] = useBusyCallback(async () => productSheet.current?.open());
  // Built anew on each render, so logs and contents follow the option that is chosen at that
  // moment.
  const subject = {
    cosmetic: cosmetics,
    chasu: selectOptionChasu,
    optionName: optionNameOf(options, selectOptionChasu),
  };
  useOnMount(() => onCosmeticShowLog(subject, params));

  // Starts from the defaults each time, so what was selected for another tab is dropped. After a
  // review was opened from the header, a plain press on a tab clears it, as `handleClickTab`
  // passes no content.
  function showTab(tab: TabKey, selected?: Partial<HeaderSelectContent>) {
    setHeaderSelectContent({ ...DEFAULT_SELECT_CONTENTS, ...selected });
    setCurrentTab(tab);
    scroll.scrollToTabs();
  }
  // Files the content under the pressed tab's own key. Unlike `handleClickTab`, it writes no tab
  // log.
  const handleClickHeaderItem: OnClickHeaderContent = (tab, content) => showTab(tab, { [tab]: content });
  function handleClickTab(tab: TabKey) {
    showTab(tab);
    onClickCosmeticTabLog(tab, cosmetics);
  }
  // Takes the place first, so one function serves the header and the popup with different log
  // places. Going back to `REP_OPTION` is not logged, since no single option was selected. With
  // option 3 chosen, `toggleAt` turns another press on 3 into `REP_OPTION`, while `chooseAt` used
  // directly keeps 3.
  const chooseAt = (place: string) => (chasu: number) => {
    setSelectOptionChasu(chasu);
    if (chasu !== REP_OPTION) onSelectedOptionLogEvent(place, chasu, cosmetics, options);
  };
  /** The chosen option, chosen again, gives way to the cosmetic as a whole. */
  const toggleAt = (place: string) => (chasu: number) =>
    chooseAt(place)(chasu === selectOptionChasu ? REP_OPTION : chasu);

  const share = useSingleRunCallback(async () => {
    const { uri, goodsName, preview } = await cosmeticShareInfo(cosmetics, selectOptionChasu, options);
    // The person may have left while the share information was on its way; then neither the share
    // dialog nor the error toast should appear over another screen.
    if (!screen.isShown()) return;
    if (uri) {
      // Logged before the system dialog opens, so the log counts attempts and not finished shares.
      cosmeticShareLog(subject);
      await shareSystem(goodsName, uri, preview);
    } else showShortToast(t('alertError'));
  });

  // Looks for exactly the current option. For `REP_OPTION` it is true only if `REP_OPTION` itself
  // is in the list, not when just single shades are liked.
  const isLikeOption = likes.likeOptions.includes(selectOptionChasu);
  const hasLikeOption = likes.likeOptions.length > 0;
  // Say only shades 2 and 5 are liked. With the whole cosmetic chosen, a press opens the option
  // sheet; with shade 2 chosen, it sends the request for shade 2. If nothing is liked, the request
  // goes out for `REP_OPTION`.
  function pressBarHeart() {
    // The heart is on for shades that were liked one by one, and only their list can say which is to go.
    if (selectOptionChasu === REP_OPTION && hasLikeOption && !isLikeOption) optionSheet.current?.open();
    else likes.onFetchLikeCosmeticOption(selectOptionChasu);
  }

  // `pinned={[1]}` means the tab bar by its position in `above`, so a piece put before it must
  // move that number too. The bottom bar, the top button and the sheets stand outside the list and
  // do not scroll with it.
  return (
    <View style={styles.page}>
      <CosmeticsHeader ref={header} onClickShare={() => void share()} />
      <DetailList
        ref={list}
        onScroll={scroll.onScroll}
        pinned={[1]}
        above={[
          <View key="head" onLayout={scroll.measureHead}>
            <NewCosmeticsMainHeader
              detail={detail}
              selectOptionChasu={selectOptionChasu}
              isLikeOption={isLikeOption}
              handleClickLikeOption={likes.onFetchLikeCosmeticOption}
              handleClickHeaderItem={handleClickHeaderItem}
              handleClickColorChip={toggleAt(optionSelectLogPlace.default)}
            />
          </View>,
          <View key="tab">
            <NewCosmeticsTab
              currentTab={currentTab}
              isPossibleCosmeticMatching={isPossibleCosmeticMatching}
              totalReviews={cosmetics.reviews ?? 0}
              totalVideoCount={cosmetics.rCnt}
              onClickTab={handleClickTab}
            />
          </View>,
          <View key="contents">
            <NewCosmeticsContentsRenderer
              currentTab={currentTab}
              detail={detail}
              subject={subject}
              reviewSortType={params.reviewSortType}
              headerSelectContent={headerSelectContent}
              linkedReviewId={params.reviewId}
              onFilterChanged={scroll.scrollToTabs}
              onClickCosmeticInfoItem={handleClickTab}
              onClickPopupColor={chooseAt(optionSelectLogPlace.popup)}
              onClickColorOptionsPopup={() => optionSheet.current?.open()}
              onClickProductModal={() => void buy()}
            />
          </View>,
        ]}
      />
      <AnimatedTopButtonWithRef ref={topButton} onScrollToTop={scroll.scrollToTop} />
      <CosmeticsBottomButton
        detail={detail}
        currentOptionId={selectOptionChasu}
        isLikeOption={isLikeOption}
        hasLikeOption={hasLikeOption}
        onClickLog={handleClickReviewWriteButton(subject)}
        onClickLikeOption={pressBarHeart}
        isBuying={isBuying}
        onClickBuyCosmetics={() => void buy()}
      />
      <LikeSheets
        optionSheet={optionSheet}
        detail={detail}
        likes={likes}
        selectedOption={selectOptionChasu}
        onClickOptionTitle={toggleAt(optionSelectLogPlace.popup)}
      />
      <ProductListModal
        ref={productSheet}
        productIds={detail.products}
        readProducts={detail.readProducts}
        log={goodsLog(cosmetics)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', backgroundColor: color.white } });
