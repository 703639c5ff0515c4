/*
 * Shows the full report on one personal colour: a header with a picture, a scrolling column of
 * sections over it, and floating buttons on top. The sections draw on matchingResult, while the
 * recommended cosmetics are loaded separately by the colour's code. Presses in the sections go to
 * the handlers from useReportActions. The scroll view writes its offset into scrollY, which the
 * header and the floating buttons read, so scrolling needs no new render of the report.
 */
import { useRef, useState } from 'react';
import { Animated, StyleSheet, View, type ScrollView } from 'react-native';
import { facebookEventLogger, facebookLogEventName } from '@/api/logging/facebook';
import { AdBanners } from '@/components/AdBanners';
import { onMatchOnboardingCheckMission } from '@/entities/mission/matchOnboarding';
import { MatchOnboardingCompletedPopup } from '@/entities/mission/onboarding/MatchOnboardingCompletedPopup';
import { actionTypes } from '@/entities/mission/stickers';
import { PersonalColorTheme } from '@/entities/personalColor/theme';
import { PERSONAL_COLOR } from '@/store/constants/ads';
import { NEW_USER_CHECK_PERSONAL_COLOR } from '@/store/constants/app';
import { useOnMount } from '@/store/hooks/timing';
import { useLoad } from '@/store/hooks/useLoad';
import { getNickname, reserveNewUserPopup } from '@/store/session';
import { color } from '@/theme';
import { FloatingButtons } from './FloatingButtons';
import { personalColorResultLog } from './logs';
import { IMAGE_HEIGHT, PersonalColorResultHeader } from './PersonalColorResultHeader';
import { loadCosmetics } from './recommendations';
import type { PersonalColorMatchingResult } from './result';
import { BCRecommend } from './sections/BCRecommend';
import { PersonalColorNotice, SearchLandingSection } from './sections/closing';
import { RecommendCosmetics } from './sections/RecommendCosmetics';
import { RelativePersonalColors } from './sections/RelativePersonalColors';
import { FashionHairTips, MakeupTip } from './sections/tips';
import { VideoSection } from './sections/VideoSection';
import { ResultSummary } from './summary/ResultSummary';
import { useReportActions } from './useReportActions';

/**
 * Runs only for a fresh result. Opening an old report from the history mustn't count as another
 * test for the mission or reserve the popup again.
 */
function tellOfNewResult() {
  facebookEventLogger(facebookLogEventName.matchingPersonalColor);
  onMatchOnboardingCheckMission('personalcolormatch', actionTypes.PERSONAL_COLOR_MATCH);
  reserveNewUserPopup(NEW_USER_CHECK_PERSONAL_COLOR);
}

/**
 * Has a height but no background, so the picture drawn before the scroll view stays visible
 * through it until the content is scrolled over it.
 */
const TransparentViewToShowBackgroundImage = () => <View style={styles.overPicture} />;

/** The report. Only one that was opened from a history has an `id`. */
export function PersonalColorMatchResult({
  matchingResult: result,
  id,
}: {
  matchingResult: PersonalColorMatchingResult;
  /**
   * Tested against undefined, so an id of 0 would still count as coming from a history.
   */
  id?: number;
}) {
  const { personalColorCode, personalColorName } = result;
  const actions = useReportActions(result, id);
  // The empty default lets the report appear at once; the cosmetics fill in when they arrive.
  const { data: recommendedCosmetics = [] } = useLoad(() => loadCosmetics(personalColorCode));
  // Used to scroll back to the start when the top button is pressed.
  const scroller = useRef<ScrollView>(null);
  // Kept in state for its initialiser, which makes the value once. A new value on each render
  // would cut the scroll view off from those who listen to the old one.
  const [scrollY] = useState(() => new Animated.Value(0));

  // Entering is logged for old and new reports alike; only the other effects depend on the missing
  // id.
  useOnMount(() => {
    if (id === undefined) tellOfNewResult();
    personalColorResultLog.enterScreen(personalColorName);
  });

  // For the three sections that take both code and name; others are given the name alone.
  const named = { personalColorCode, personalColorName };
  // The header and the floating buttons stand outside the scroll view, so they stay in place while
  // the sections move. The offset is written by the native driver, which needs the Animated
  // version of the scroll view, and is reported about once per frame at 16 ms. A colorCate that
  // the theme table doesn't know gives undefined, which isn't 'dark', so the header's buttons take
  // their other look. Header and summary share one share action, while the bar has its own.
  return (
    <View style={styles.screen}>
      <PersonalColorResultHeader
        personalColorCode={personalColorCode}
        animatedScrollValue={scrollY}
        isDarkHeaderButton={PersonalColorTheme[result.colorCate]?.theme === 'dark'}
        onClickShareButton={actions.share}
        onClickClose={actions.close}
      />
      <Animated.ScrollView
        ref={scroller}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
          useNativeDriver: true,
        })}
      >
        <TransparentViewToShowBackgroundImage />
        <ResultSummary
          matchResults={result.ranges}
          userNickName={getNickname()}
          personalColorName={personalColorName}
          character={result.personalColorCharacter}
          onClickSaveButton={actions.keep}
          onClickShareButton={actions.share}
        />
        <View style={styles.sections}>
          <MakeupTip
            {...named}
            tip={result.makeupTip}
            palette={result.colorPalette}
            tipGoods={result.makeupTipGoods}
            onClickImage={actions.openTipGoods}
          />
          <FashionHairTips
            {...named}
            fashionTip={result.fashionTip}
            hairTip={result.hairTip}
            palette={result.colorPalette}
          />
          <RecommendCosmetics
            {...named}
            recommendedCosmetics={recommendedCosmetics}
            onClickItem={actions.openCard}
            onClickStarButton={actions.openReviews}
            onClickRankButton={actions.openRank}
          />
          <RelativePersonalColors
            personalColorCodes={result.relativePersonalColors}
            onClickItem={actions.openRank}
          />
          <BCRecommend
            personalColorName={personalColorName}
            creatorInfos={result.relativeCreators}
            onClickCreator={actions.openCreator}
          />
          <VideoSection
            personalColorName={personalColorName}
            videos={result.videos}
            onClickVideo={actions.openVideo}
          />
          <SearchLandingSection onClickButton={actions.openSearch} />
          <AdBanners
            location={PERSONAL_COLOR}
            personalColorName={personalColorName}
            topInset={40}
            bottomInset={0}
            customStyle={styles.ads}
          />
          <PersonalColorNotice onClickTest={actions.testAgain} />
        </View>
      </Animated.ScrollView>
      <FloatingButtons
        scrollY={scrollY}
        onClickShare={actions.shareFromBar}
        onClickTopButton={() => scroller.current?.scrollTo({ y: 0 })}
      />
      <MatchOnboardingCompletedPopup matchType="personalColorMatch" />
    </View>
  );
}

/**
 * The hidden overflow cuts off the share bar while it waits below the lower edge. The white ground
 * of the sections covers the picture as they are scrolled over it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: color.white },
  overPicture: { height: IMAGE_HEIGHT },
  sections: { backgroundColor: color.white },
  ads: { alignItems: 'center' },
});
