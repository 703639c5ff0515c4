/*
 * Celebrates a finished beauty profile with an animated popup. It leads either to the points
 * screen through its button or back to the page through `onClose`, and it keeps no state of its
 * own: the parent decides when it is shown.
 */
import { StyleSheet, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { CommonCustomPopUp } from '@/components/Popup';
import { VectorAnimation } from '@/components/VectorAnimation';
import { lottieSources } from '@/entities/mission/lottieSources';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useScreen } from '@/store/navigation/screen';
import { c, font, layout, unit2x } from '@/theme';

export function BeautyProfileCompletedPopup({ onClose }: { onClose: () => void }) {
  const screen = useScreen();
  // Debounced, so quick taps open the screen once. `replace` takes the profile screen off the
  // stack, so going back from the points does not return to it, and `onClose` is not needed.
  const openPoints = useDebouncedPress(() => {
    screen.replace('MyQivPoint');
    logEvent('click_popup', { type: 'qivpoint', place: 'BeautyProfile' });
  });

  // The background loops while the figure plays once. The background comes first because later
  // siblings are drawn on top.
  return (
    <CommonCustomPopUp
      headComponent={
        <View style={styles.above}>
          <VectorAnimation source={lottieSources.matchOnboardingBg} autoPlay loop style={styles.ground} />
          <VectorAnimation
            source={lottieSources.matchOnboarding}
            autoPlay
            loop={false}
            style={styles.figure}
          />
        </View>
      }
      mainTitle="beautyProfile/completed/popup/title"
      mainTitleStyle={[font.baseB40, c.primary_pink]}
      subTitle="beautyProfile/completed/popup/desc"
      colorButtonText="beautyProfile/completed/popup/button"
      onClickColorButton={openPoints}
      isVisibleCloseButton
      onClickClose={onClose}
    />
  );
}

/**
 * The negative `top` lifts the art above its parent, and the absolute position keeps it from
 * taking up room in the popup.
 */
const styles = StyleSheet.create({
  above: { ...layout.center, position: 'absolute', top: unit2x(-170), height: unit2x(180) },
  ground: { position: 'absolute', width: unit2x(260), height: unit2x(260) },
  figure: { width: unit2x(160), height: unit2x(160) },
});
