/*
 * Lays out a whole matching result as one scrolling page and ties its sections to popups,
 * navigation, sharing and logs. The report is split into its cosmetic, score and ingredient parts,
 * which go down to the sections that draw them, while one log context built from the cosmetic and
 * the event item serves most of the handlers. The scroll hook links the page's scrolling and the
 * registered section heights to the header and the efficacy section. The end of the gauge
 * animation sets a flag that lets the floating event element show. Popups are mounted beside the
 * scroll view and opened through refs.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { LoadingWindow } from '@/components/Loading';
import { DynamicHeightImage } from '@/components/Pictures';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { isStaging } from '@/config/environment';
import { askAbout } from '@/entities/cosmetic/requestEdit';
import { useTargetCosmeticBanner } from '@/entities/cosmetic/targetEvent';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { useOnMount } from '@/store/hooks/timing';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { getSpecialEventImage } from '@/store/urls/media';
import { color, font, unit2x } from '@/theme';
import type { Report } from './analysis';
import { CosmeticMatchingEventCard } from './discount/EventCard';
import { MatchingEventFloating } from './discount/MatchingEventFloating';
import { CosmeticMatchingEfficacyInfo } from './efficacy/EfficacyInfo';
import { CosmeticIngredientInfoPopup } from './ingredients/InfoPopup';
import { IngredientsPopup, type IngredientsPopupHandle } from './ingredients/IngredientsPopup';
import { INGREDIENTS_TAB, type IngredientsTabId } from './ingredients/Tabs';
import type { EfficaciesIngredients } from './load';
import {
  clickGotoSkinMatchingLog,
  clickIngredientPopupLog,
  cosmeticShowLog,
  couponLog,
  toLogContext,
} from './logs';
import { CosmeticMatchingNotice } from './Notice';
import { RecommendList } from './RecommendList';
import { CosmeticMatchingResultHeader, RESULT_HEADER_HEIGHT } from './ResultHeader';
import { CosmeticMatchingResultMain } from './ResultMain';
import { useResultScroll } from './useResultScroll';
import { useResultShare } from './useResultShare';

interface ResultProps {
  report: Report;
  /**
   * While this is undefined the ingredients popup is not mounted, the efficacy section is told to
   * show no check button, and the click handler returns early.
   */
  efficaciesIngredients: EfficaciesIngredients | undefined;
  /**
   * Null leaves out both the event card and the floating element.
   */
  eventItemDetail: MatchingEventItem | null;
  /**
   * Called after a coupon has been issued, since the status held in the event item is then out of
   * date.
   */
  refreshEventStatus: () => void;
  /**
   * True for a result that rests on a guessed skin type; it also reaches the efficacy section as
   * simpleInfo.
   */
  isTempSkinMatchedUser: boolean;
  isAd: boolean;
}

/**
 * The most suggestions taken from each list: of 5 rows the first 3 stay in their order, and a list
 * of 2 stays whole.
 */
const SUGGESTED = 3;

/** The score, its reasons, other cosmetics and the notice, under a header that floats. */
export function Result({
  report,
  efficaciesIngredients,
  eventItemDetail: item,
  refreshEventStatus,
  ...origin
}: ResultProps) {
  const { info, matchingAnalysis, ingredientAnalysis, resultMessage } = report;
  const { cosmetic } = info;
  const { score } = matchingAnalysis;
  const { userSkinType, suggestCosmetics: suggested } = ingredientAnalysis;
  const context = toLogContext(cosmetic, item);
  const ingredients = useRef<IngredientsPopupHandle>(null);
  const explanation = useRef<SheetHandle>(null);
  // Goes from false to true and never back, because the gauge's callback can only pass true. A new
  // score remounts the gauge, but the floating element keeps its permission to show.
  const [hasGaugeEnded, setGaugeEnded] = useState(false);
  // Heights are registered by index. The main panel takes index 0 below, and the efficacy section
  // gets the same function for its own parts.
  const { onScroll, isHeaderShown, startAnimation, handleRegisterViewHeight } = useResultScroll();
  // The pictured ref sits on the view around the main panel alone, so the tester text next to it
  // stays outside. That view has collapsable set to false because Android may otherwise flatten it
  // away and leave the ref without a native view.
  const { pictured, isSharing, onClickResultShare } = useResultShare(cosmetic, score);
  const { showBanner, eventInfo, handleClickBanner } = useTargetCosmeticBanner(
    cosmetic.shopId,
    cosmetic.goodsNo,
    false,
  );
  // The rest object origin holds the props not named in the parameter list, here
  // isTempSkinMatchedUser and isAd. A prop added to ResultProps but not named there would end up
  // in this log too.
  useOnMount(() => cosmeticShowLog(report, context, origin));

  // Serves two buttons: the warning cell of the main panel, which asks for the warning tab, and
  // the check button of the efficacy section, which passes a tab itself.
  function handleClickIngredientButton(tab: IngredientsTabId) {
    // The popup exists only along with this data, so without it there is nothing to open, and the
    // click is not logged either.
    if (!efficaciesIngredients) return;
    ingredients.current?.open(tab);
    clickIngredientPopupLog(context);
  }
  const handleClickInfoIcon = () => explanation.current?.open();

  // The item comes from the render in which the coupon was issued, so the log describes the event
  // as it stood before the refresh.
  function handleSuccessCouponIssue(issued: MatchingEventItem) {
    refreshEventStatus();
    couponLog(issued, score);
  }

  // A push keeps this result in the stack under the introduction. If a guessed result is on show
  // and the person has a skin type of their own on coming back, ResultScreen replaces it.
  const onClickShortcut = useDebouncedPress(() => {
    navigation.push('SkinMatchingIntroduction', { skipInformation: true });
    clickGotoSkinMatchingLog(context);
  });
  const onClickRequestCosmeticMatching = useDebouncedPress(() =>
    askAbout(cosmetic, t('cosmetic/matching/result/opinion')),
  );

  // Header, popups and floating element are siblings of the scroll view, not children, so they
  // stay in place while the list moves.
  return (
    <>
      <CosmeticMatchingResultHeader cosmetic={cosmetic} logContext={context} isShown={isHeaderShown} />
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.list}
        showsVerticalScrollIndicator={false}
      >
        <View onLayout={({ nativeEvent }) => handleRegisterViewHeight(0, nativeEvent.layout.height)}>
          <View ref={pictured} collapsable={false}>
            <CosmeticMatchingResultMain
              {...matchingAnalysis}
              resultScore={score}
              cosmeticTypeTitle={info.cosmeticTypeTitle}
              openIngredientsPopupWithWarningTab={() =>
                handleClickIngredientButton(INGREDIENTS_TAB.WARN_INGREDIENTS)
              }
              onFinishGaugeAnimation={setGaugeEnded}
            />
          </View>
          {isStaging() && resultMessage ? (
            <Text style={styles.forTesters}>{`QA용 화면\n${resultMessage}`}</Text>
          ) : null}
        </View>
        {showBanner && eventInfo && (
          <Pressable
            role="link"
            aria-label={t('see/contents')}
            onPress={() => handleClickBanner(eventInfo.link)}
          >
            <DynamicHeightImage uri={getSpecialEventImage(eventInfo.imageUrl)} />
          </Pressable>
        )}
        <CosmeticMatchingEfficacyInfo
          cosmeticInfo={info}
          ingredientAnalysis={ingredientAnalysis}
          eventCard={item && <CosmeticMatchingEventCard item={item} logContext={context} />}
          startAnimation={startAnimation}
          showIngredientCheckButton={Boolean(efficaciesIngredients)}
          simpleInfo={origin.isTempSkinMatchedUser}
          onClickInfoIcon={handleClickInfoIcon}
          onClickIngredientCheckButton={handleClickIngredientButton}
          onRegisterViewHeight={handleRegisterViewHeight}
          onClickShortcut={onClickShortcut}
        />
        <RecommendList
          title={t(
            'cosmeticMatching/suggest/matching/user/title',
            t('cosmetic/matching/result/check/userType', userSkinType),
            suggested.userSuggestCategoryText,
          )}
          subTitle={t('cosmeticMatching/suggest/matching/second/title', suggested.otherSuggestTitle)}
          recommendItems={suggested.userSuggest.slice(0, SUGGESTED)}
          subRecommendItems={suggested.otherSuggest.slice(0, SUGGESTED)}
          eventItemDetail={item}
        />
        <CosmeticMatchingNotice
          onClickResultShare={onClickResultShare}
          onClickRequestCosmeticMatching={onClickRequestCosmeticMatching}
        />
      </Animated.ScrollView>
      {efficaciesIngredients && (
        <IngredientsPopup
          ref={ingredients}
          efficaciesIngredients={efficaciesIngredients}
          productInfoChangeRequestParams={cosmetic}
        />
      )}
      <CustomModalize ref={explanation} aria-label={t('cosmeticsDetail/popup/ingredient/efficacy')}>
        <CosmeticIngredientInfoPopup />
      </CustomModalize>
      {item && (
        <MatchingEventFloating
          item={item}
          score={score}
          show={hasGaugeEnded}
          logContext={context}
          onSuccessIssueCoupon={() => handleSuccessCouponIssue(item)}
        />
      )}
      {isSharing && <LoadingWindow />}
    </>
  );
}

/**
 * The header is positioned absolutely and takes no room in the layout, so the list starts with a
 * padding of the header's full height; without it the main panel would begin underneath. The
 * tester text is absolute as well and so adds nothing to the height measured for the main panel.
 */
const styles = StyleSheet.create({
  list: { paddingTop: RESULT_HEADER_HEIGHT },
  forTesters: {
    ...font.baseR22,
    position: 'absolute',
    padding: unit2x(6),
    color: color.white,
    backgroundColor: '#00000099',
  },
});
