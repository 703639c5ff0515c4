/*
 * Draws the layers around the camera: the quality boxes, the face outline with its guidance, the
 * countdown and the cover shown while initialising. None of them keeps state; the props decide
 * what is seen. Animation styles without changing values are built once outside the components, so
 * renders share the same objects.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Endless } from '@/components/Loading/Endless';
import { RichText } from '@/components/RichText/RichText';
import { LazyUnmounter } from '@/components/Tooltip/LazyUnmounter';
import { t } from '@/store/texts';
import { color, font, layout, softTextShadow, unit2x } from '@/theme';
import { getImage, images } from '@/theme/images';
import { fadeIn, once } from '../parts';
import type { Qualities } from './SkincareView';

/**
 * Each name selects both the flag and the text: light at false reads
 * skinMatching/face/camera/light/bad and leaves the box red. The style for a good value comes
 * later in the list, so its colour wins.
 */
export const CaptureQualityPanel = (qualities: Qualities) => (
  <View style={styles.panel}>
    <Text role="heading" style={styles.title}>
      {t('skinMatching/face/title')}
    </Text>
    <View style={styles.boxes}>
      {(['light', 'area', 'angle'] as const).map((name) => (
        <View key={name} style={[styles.box, qualities[name] && styles.good]}>
          <Text style={styles.verdict}>
            {t(`skinMatching/face/camera/${name}/${qualities[name] ? 'good' : 'bad'}`)}
          </Text>
        </View>
      ))}
    </View>
    <RichText text={t('skinMatching/face/notice')} style={styles.notice} />
  </View>
);

const appearing = once(fadeIn, 1000, 300);

/**
 * The outline stays for as long as this is mounted. The warning sign needs both flags, so hiding
 * the text hides the sign as well, while the warning flag alone only swaps the wording.
 */
export const FaceGuide = ({
  isTextVisible,
  isVisibleWarning,
}: {
  isTextVisible: boolean;
  isVisibleWarning: boolean;
}) => (
  <Animated.View style={[styles.cover, appearing]}>
    <Image source={images.skinMatching_guide_face} style={styles.outline} />
    {isTextVisible && isVisibleWarning && <Image source={images.warning_sign} style={styles.sign} />}
    {isTextVisible && (
      <Text style={styles.guide}>
        {t(isVisibleWarning ? 'skinMatching/face/guide/warning' : 'skinMatching/face/guide')}
      </Text>
    )}
  </Animated.View>
);

const zooming = once({ from: { transform: [{ scale: 0 }] }, to: { transform: [{ scale: 1 }] } }, 0, 300);

/**
 * At 0 this yields false, which React draws as nothing. The count as key makes each number a new
 * element, so the zoom plays again; without it only the picture would change. Every number counted
 * needs an image named after it, such as count_3.
 */
export const CountDown = ({ count }: { count: number }) =>
  count > 0 && (
    <Animated.View key={count} style={zooming}>
      <Image role="img" source={getImage(`count_${count}`)} aria-label={String(count)} style={styles.count} />
    </Animated.View>
  );

/**
 * The duration equals the unmounting delay of the cover below. Change both together, or the cover
 * disappears before it has faded out.
 */
const fading = { transitionProperty: 'opacity', transitionDuration: 300 } as const;

/**
 * The flag becomes the opacity, 1 or 0, and the transition runs between the two. Unmounting at
 * once would leave nothing to fade.
 */
export const Initializing = ({ isShown }: { isShown: boolean }) => (
  <LazyUnmounter mounted={isShown} delay={300}>
    <Animated.View style={[styles.cover, styles.grey, fading, { opacity: Number(isShown) }]}>
      <Endless property="rotate" from="0deg" to="360deg" duration={300}>
        <Image source={images.blue_img_loading} style={styles.spinner} />
      </Endless>
      <Text style={styles.notice}>{t('skinMatching/initialize')}</Text>
    </Animated.View>
  </LazyUnmounter>
);

/**
 * The outline is taken out of the flow, so the sign and the guiding text lie over it instead of
 * being pushed below.
 */
const styles = StyleSheet.create({
  panel: { ...layout.center, height: unit2x(200), gap: unit2x(16), backgroundColor: color.white },
  title: { ...font.baseB36, color: color.gray_900 },
  boxes: { flexDirection: 'row', gap: unit2x(8) },
  box: {
    ...layout.center,
    width: unit2x(104),
    height: unit2x(56),
    borderRadius: unit2x(12),
    backgroundColor: '#fb5a5c',
  },
  good: { backgroundColor: color.primary_skyblue },
  verdict: { ...font.baseB26, lineHeight: unit2x(18), color: color.white, textAlign: 'center' },
  notice: { ...font.baseR26, lineHeight: unit2x(19), color: color.gray_700, textAlign: 'center' },
  cover: { ...StyleSheet.absoluteFill, ...layout.center, gap: unit2x(12) },
  grey: { backgroundColor: color.gray_150 },
  outline: { position: 'absolute', width: unit2x(320), height: unit2x(320) },
  sign: { width: unit2x(48), height: unit2x(48) },
  guide: {
    ...font.baseB32,
    ...softTextShadow(4),
    lineHeight: unit2x(23),
    color: color.white,
    textAlign: 'center',
  },
  count: { width: unit2x(100), height: unit2x(100) },
  spinner: { width: unit2x(34), height: unit2x(34) },
});
