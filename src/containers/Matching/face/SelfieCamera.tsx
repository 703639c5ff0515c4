/*
 * Shows the live camera with a face guide, a passing hint and an optional event banner, above
 * buttons for the album, the shutter and the facing. State and actions come from `useSelfie`; the
 * screen draws the one and passes presses to the other. The shutter starts a countdown whose
 * number lies over the picture, and while the shot is then taken and handled a spinner covers the
 * view and the three lower buttons are disabled. The hint and the banner leave by their animations
 * alone, without React state.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { logEvent } from '@/api/logging/analytics';
import { checkSelfieEventBanner } from '@/api/rest/matching';
import { HeaderIcon } from '@/components/Header';
import { LoadingSpinner } from '@/components/Loading';
import { CachedImage } from '@/components/Pictures';
import type { ScreenProps } from '@/components/screens';
import { Camera } from '@/platform/camera';
import { showShortToast } from '@/shared/toasts';
import { useOnMount } from '@/store/hooks/timing';
import { useLoad } from '@/store/hooks/useLoad';
import { getCurrentRouteName } from '@/store/navigation';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { contentUrl } from '@/store/urls/address';
import { bottomSpace, color, font, layout, unit, unit2x } from '@/theme';
import { getImage, images } from '@/theme/images';
import { useSelfie } from './useSelfie';

/** Slides out after a while, and fades at the end. */
const leaving = (translateY: number, animationDelay: number) =>
  ({
    animationName: {
      '83%': { opacity: 1, transform: [{ translateY }] },
      to: { opacity: 0, transform: [{ translateY }] },
    },
    animationDuration: 600,
    animationDelay,
    animationFillMode: 'forwards',
  }) as const;
/**
 * Moves the hint up by its own height of 112, out at the top of the view. It waits 3 s, slides for
 * about 0.5 s (83% of 600 ms) and fades in the last 0.1 s; the forwards fill then keeps it hidden.
 */
const closeText = leaving(unit(-112), 3000);
/**
 * The banner's top edge stands 177 above the view's bottom (30 of offset and 147 of height), so
 * 210 downwards takes it fully out. Its 5 s count from its mounting, which waits for both the
 * running camera and the file name.
 */
const closeBanner = leaving(unit(210), 5000);

/**
 * A missing response or an empty list gives undefined, and then no banner is drawn.
 */
const checkEventBanner = async () => (await checkSelfieEventBanner(getUserId())).response?.[0]?.DongFileNm;

/**
 * `params` may be missing; the shot then goes to the analysis, not to the gallery.
 */
export default function SelfieCamera({ route: { params } }: ScreenProps<'SelfieCamera'>) {
  const navigation = useNavigation();
  const { camera, facing, isRunning, newestPhoto, count, isTaking, ...actions } = useSelfie(
    params?.item === 'gallery',
  );
  const banner = useLoad(checkEventBanner).data;
  useOnMount(() =>
    logEvent('facematch_show_main', { place: getCurrentRouteName().prevRouteName, type: params?.type }),
  );

  // What stands under `isRunning` unmounts when the screen loses focus, so the hint and the banner
  // play again on return. The number and the spinner come later in the tree and so lie on top. At
  // a count of 0 no number is drawn, so a countdown from 3 needs just the pictures for 3, 2 and 1.
  return (
    <View style={layout.container}>
      <View style={styles.header}>
        <Pressable
          role="button"
          style={styles.history}
          onPress={() => navigation.navigate('FaceMatchHistory', { from: 'facematchmain' })}
        >
          <Image source={images.icon_history_facematching} style={styles.icon} />
          <Text style={styles.historyText}>{t('btnFaceMatchHistory')}</Text>
        </Pressable>
        <HeaderIcon
          source={images.icon_close_selfie_black}
          label={t('close')}
          onPress={() => navigation.goBack()}
        />
      </View>
      <View style={styles.view}>
        {isRunning && (
          <>
            <Camera
              ref={camera}
              facing={facing}
              style={StyleSheet.absoluteFill}
              onError={() => showShortToast(t('selfie/cameraFailed'))}
            />
            <Image source={images.guide_face} style={styles.guide} />
            <Animated.View style={[styles.hint, closeText]}>
              <Text style={styles.hintText}>{t('cameraHeaderText')}</Text>
            </Animated.View>
            {!!banner && (
              <Animated.View style={[styles.banner, closeBanner]}>
                <CachedImage
                  source={{ uri: contentUrl('event', 'Top_banner', banner) }}
                  style={layout.flex}
                />
              </Animated.View>
            )}
          </>
        )}
        {count > 0 && (
          <Image
            role="img"
            source={getImage(`icon_camera_${count}`)}
            aria-label={String(count)}
            style={styles.count}
          />
        )}
        {isTaking && <LoadingSpinner customStyle={styles.taking} />}
      </View>
      <View style={styles.bar}>
        <Pressable
          role="button"
          aria-label={t('selfie/album')}
          disabled={isTaking}
          style={styles.album}
          onPress={actions.openAlbum}
        >
          {!!newestPhoto && <CachedImage source={{ uri: newestPhoto }} style={layout.flex} />}
        </Pressable>
        <Pressable
          role="button"
          aria-label={t('selfie/shutter')}
          disabled={isTaking}
          onPress={actions.readyForTakePicture}
        >
          <Image source={images.btn_take_photo} style={styles.shutter} />
        </Pressable>
        <Pressable
          role="button"
          aria-label={t('selfie/facing')}
          disabled={isTaking}
          hitSlop={layout.hitSlop}
          style={styles.side}
          onPress={actions.toggleFacing}
        >
          <Image source={images.icon_cameraRotate} style={styles.turn} />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * Equal boxes at both ends of the bar let `space-between` keep the shutter exactly in the middle.
 */
const side = { width: unit2x(46), height: unit2x(46) };

/**
 * `view` has to clip: without its hidden overflow the leaving hint would slide over the header and
 * the banner over the bar.
 */
const styles = StyleSheet.create({
  header: {
    ...layout.flexRow,
    justifyContent: 'space-between',
    height: unit2x(56),
    paddingHorizontal: unit2x(15),
  },
  history: { ...layout.flexRow, gap: unit2x(6) },
  historyText: { ...font.baseM28, color: color.black3 },
  icon: { width: unit2x(24), height: unit2x(24) },
  view: { ...layout.center, flex: 1, overflow: 'hidden', backgroundColor: color.black3 },
  guide: { width: unit2x(360), height: unit2x(360) },
  hint: {
    ...layout.center,
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: unit(112),
    backgroundColor: '#00000099',
  },
  hintText: { ...font.baseM28, color: color.white },
  banner: {
    position: 'absolute',
    bottom: unit(30),
    width: unit(660),
    height: unit(147),
    borderRadius: unit2x(10),
    overflow: 'hidden',
  },
  taking: { ...StyleSheet.absoluteFill, backgroundColor: '#00000099' },
  count: { position: 'absolute', width: unit2x(100), height: unit2x(100) },
  bar: {
    ...layout.flexRow,
    justifyContent: 'space-between',
    height: unit2x(170),
    marginBottom: bottomSpace,
    paddingHorizontal: unit2x(36),
  },
  album: { ...side, borderRadius: unit2x(10), overflow: 'hidden', backgroundColor: color.gray_50 },
  shutter: { width: unit2x(72), height: unit2x(72) },
  side: { ...side, ...layout.center },
  turn: { width: unit2x(30), height: unit2x(30) },
});
