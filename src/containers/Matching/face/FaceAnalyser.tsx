/*
 * Shows the chosen photo under a moving scanner while the face analysis runs. The photo arrives
 * through the route, useFaceAnalysis works on it and gives back the dots to draw, and a failure
 * brings up a popup whose closing leads back to the camera. The hook is also told whether the
 * screen has focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { facebookEventLogger, facebookLogEventName } from '@/api/logging/facebook';
import { Looping } from '@/components/Animation/Looping';
import { Button } from '@/components/HomeBlock/Button';
import type { ScreenProps } from '@/components/screens';
import { isProduction } from '@/config/environment';
import { useOwnCopy } from '@/platform/photos';
import { useOnMount } from '@/store/hooks/timing';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { received } from '@/store/navigation/handOver';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { color, font, layout, unit, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { PHOTO_SIDE } from './model';
import { useFaceAnalysis } from './useFaceAnalysis';

/**
 * The shift stands before the scale, so a scale of -1 mirrors the picture in place without turning
 * the direction of the shift.
 */
const at = (y: number, scaleY = 1) => ({ transform: [{ translateY: unit(y) }, { scaleY }] });
const eased = { animationTimingFunction: 'ease-in-out' } as const;
/**
 * It starts and ends at 20, so one run joins the next without a jump.
 */
const bouncing = {
  ...eased,
  animationName: { from: at(20), '60%': at(8), to: at(20) },
  animationDuration: 1000,
};
/**
 * One run takes 6 seconds. The scanner goes from -50 down to 480 in the first 3, is mirrored
 * within the next 6 milliseconds (0.1% of the run), and climbs back to 0 upside down. The
 * near-equal 50% and 50.1% frames are what make the flip look instant; without them it would be
 * squeezed slowly through zero height.
 */
const moveScanner = {
  ...eased,
  animationName: { from: at(-50), '50%': at(480), '50.1%': at(480, -1), to: at(0, -1) },
  animationDuration: 6000,
};

/**
 * The photo itself is shown only outside production and when there is one; otherwise the fail icon
 * takes its place.
 */
function FailPopup({ uri, onClose }: { uri: string | undefined; onClose: () => void }) {
  // The backdrop and the button share this one debounced handler, so a tap on each in quick
  // succession goes through the same debounce.
  const close = useDebouncedPress(onClose);
  return (
    <View style={styles.overlay}>
      <Pressable role="button" aria-label={t('close')} style={StyleSheet.absoluteFill} onPress={close} />
      <View role="alertdialog" aria-label={t('failAnalysis')} style={styles.popup}>
        <Image
          source={isProduction() || !uri ? images.icon_analy_fail_icon : { uri }}
          style={styles.failed}
        />
        <Text style={styles.title}>{t('failAnalysis')}</Text>
        <Text style={styles.message}>{t('failAnalysisMessage')}</Text>
        <Button fill round containerStyle={styles.confirm} textStyle={font.baseB30} onPress={close}>
          {t('confirmed')}
        </Button>
      </View>
    </View>
  );
}

export default function FaceAnalyser({ route }: ScreenProps<'FaceAnalyser'>) {
  // PhotoGallery wraps the address with handOver before navigating, and this is the matching read.
  // It may be undefined, in which case the box shows no photo.
  const uri = received(route.params?.photo);
  useOwnCopy(uri);
  const { dots, showFailPopup, backToCamera } = useFaceAnalysis(uri, useIsFocused());
  // Both events are logged once per mount, whatever the analysis brings.
  useOnMount(() => {
    logEvent('face_match', { user_id: String(getUserId()) });
    facebookEventLogger(facebookLogEventName.viewedContent, { fb_content_type: 'face_match' });
  });

  return (
    <View style={styles.page}>
      <Looping animation={bouncing}>
        <Image source={images.icon_fmatch_mark} style={styles.mark} />
      </Looping>
      <Image role="img" source={images.ai_msg} aria-label={t('selfie/analysing')} style={styles.bubble} />
      <View style={styles.box}>
        {!!uri && <Image source={{ uri }} style={styles.photo} />}
        <Image source={images.section_paper} style={styles.photo} />
        {dots.map(({ x, y }, index) => (
          <View key={index} style={[styles.dot, { left: unit(x), top: unit(y) }]} />
        ))}
        <Looping animation={moveScanner}>
          <Image source={images.icon_scan} style={styles.scan} />
        </Looping>
      </View>
      {showFailPopup && <FailPopup uri={uri} onClose={backToCamera} />}
    </View>
  );
}

/**
 * The photo, the paper over it and the box share this square. The dots are placed in the same
 * units, so their coordinates count from the photo's top left corner. The negative margin of half
 * a dot centers each on its point: x = 100 gives a dot from 92 to 108.
 */
const square = { width: unit(PHOTO_SIDE), height: unit(PHOTO_SIDE) };

const styles = StyleSheet.create({
  page: { ...layout.safeArea, ...layout.center, gap: unit2x(16), paddingBottom: unit2x(60) },
  mark: { width: unit2x(70), height: unit2x(70) },
  bubble: { width: unit2x(220), height: unit2x(44) },
  box: { ...square, borderRadius: unit2x(16), overflow: 'hidden', backgroundColor: color.gray_50 },
  photo: { ...square, position: 'absolute' },
  dot: {
    position: 'absolute',
    width: unit(16),
    height: unit(16),
    margin: unit(-8),
    borderRadius: unit(8),
    borderWidth: 1.5,
    borderColor: color.white,
    backgroundColor: color.primary_pink,
  },
  scan: { width: unit(PHOTO_SIDE), height: unit(100) },
  overlay: { ...StyleSheet.absoluteFill, ...layout.center, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  popup: {
    alignItems: 'center',
    width: unit2x(290),
    padding: unit2x(24),
    gap: unit2x(10),
    borderRadius: unit2x(16),
    backgroundColor: color.white,
  },
  failed: { width: unit2x(120), height: unit2x(120), borderRadius: unit2x(16) },
  title: { ...font.baseB36, marginTop: unit2x(6), color: color.gray_900 },
  message: { ...font.baseR28, lineHeight: unit2x(21), color: color.gray_700, textAlign: 'center' },
  confirm: { alignSelf: 'stretch', height: unit2x(44), marginTop: unit2x(10) },
});
