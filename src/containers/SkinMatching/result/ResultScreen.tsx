/*
 * Shows the outcome of a skin test as one long scrolling report, or a loading or error screen
 * while there is nothing to show. The route's parameters go to a hook that hands back a result or
 * an error, and the report passes that one result down to its sections. A single shared scroll
 * offset links the parts: the list writes it, the header reads it to fold, and a reaction on it
 * tells the skin type section that its animation may start. Sharing, closing and the guide are
 * created once and handed to the sections and header that need them.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { ScreenProps } from '@/components/screens';
import { MatchOnboardingCompletedPopup } from '@/entities/mission/onboarding/MatchOnboardingCompletedPopup';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import stack from '@/store/navigation';
import { bottomSpace, layout, unit2x, windowH } from '@/theme';
import type { SectionProps } from './data';
import { SkinMatchingResultConcern } from './sections/Concern';
import { CosmeticsSection } from './sections/Cosmetics';
import { HEADER_HEIGHT, SkinMatchingResultHeader } from './sections/Header';
import { SkinMatchingResultManagement } from './sections/Management';
import { MatchingBanner } from './sections/MatchingBanner';
import { SkinMatchingResultNext } from './sections/Next';
import { SkinMatchingResultNotice } from './sections/Notice';
import { SkinMatchingResultSkinType } from './sections/SkinType';
import { VideoSection } from './sections/Videos';
import { useResultShare, useSkinMatchingResult } from './useSkinMatchingResult';
import { SkinMatchingErrorScreen, SkinMatchingLoadingScreen } from './waiting';

/**
 * The header comes after the scroll view in the tree, so it is drawn over the list, and the top
 * padding of the list makes room for it.
 */
function Report({ result, onClose }: SectionProps & { onClose: () => void }) {
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));
  const [hasScrolled, setScrolled] = useState(false);
  // A third of the window is the mark the reader must pass. With a height of 900, an offset of 300
  // is not yet past it and 301 is.
  const STANDARD_HEIGHT = windowH() / 3;
  useAnimatedReaction(
    () => offset.get() > STANDARD_HEIGHT,
    (isPast, wasPast) => {
      // The comparison with the earlier value lets this hop to the React side happen at the
      // crossing and not on every scrolled frame. Nothing sets the flag back, so scrolling up
      // again leaves the animation started.
      if (isPast && !wasPast) scheduleOnRN(setScrolled, true);
    },
  );
  const share = useResultShare(result);
  const openGuide = useDebouncedPress(() => stack.push('SkinTypeGuide'));

  return (
    <View style={layout.safeArea}>
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.report}
      >
        <SkinMatchingResultSkinType result={result} onStartAnimation={hasScrolled} />
        <SkinMatchingResultConcern result={result} onClickOtherSkinType={openGuide} />
        <SkinMatchingResultManagement result={result} />
        <View>
          {result.suggestGoods.map((section) => (
            <CosmeticsSection key={section.titleKey} result={result} section={section} />
          ))}
          <MatchingBanner skinType={result.skinType} />
        </View>
        {result.suggestVideos.length > 0 && <VideoSection result={result} />}
        <SkinMatchingResultNext />
        <SkinMatchingResultNotice onClickShareReport={share} />
      </Animated.ScrollView>
      <SkinMatchingResultHeader
        skinType={result.skinType}
        animatedValue={offset}
        onClickInfo={openGuide}
        onClickShare={share}
        onClickClose={onClose}
      />
      <MatchOnboardingCompletedPopup matchType="skinMatch" />
    </View>
  );
}

export default function SkinMatchingResult({ route }: ScreenProps<'SkinMatchingResult'>) {
  const navigation = useNavigation();
  const { result, error } = useSkinMatchingResult(route.params);
  const close = useDebouncedPress(() => navigation.goBack());
  // A result wins over an error, and having neither means it is still loading. All three screens
  // get the same close handler, so the user can leave while waiting too.
  if (result) return <Report result={result} onClose={close} />;
  return error ? (
    <SkinMatchingErrorScreen onClickClose={close} />
  ) : (
    <SkinMatchingLoadingScreen onClickClose={close} />
  );
}

const styles = StyleSheet.create({
  report: { gap: unit2x(48), paddingTop: unit2x(HEADER_HEIGHT), paddingBottom: unit2x(40) + bottomSpace },
});
