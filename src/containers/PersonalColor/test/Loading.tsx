/*
 * Fills the screen with a white layer holding a picture, a spinner and two texts about the step
 * just finished. The texts and picture are looked up by the count of done steps and spread into
 * the component as props. A timer reports back through a callback; the layer doesn't remove
 * itself, so its parent decides what happens then.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { Announced } from '@/components/Layout';
import { Endless } from '@/components/Loading/Endless';
import { useAfter } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { bottomSpace, color, font, getStatusBarHeight, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { StepsDone } from './Matcher';

/**
 * The keys match `StepsDone` one for one, so a step added to that type needs an entry here too.
 * Both texts are keys, which `Loading` puts through `t`.
 */
export const getLoadingProps = (step: StepsDone) =>
  ({
    1: {
      title: 'personalColor/1stEndLoadingTitle',
      subTitle: 'personalColor/1stEndLoadingSubTitle',
      source: images.personalColorLoading_1,
    },
    2: {
      title: 'personalColor/2ndEndLoadingTitle',
      subTitle: 'personalColor/2ndEndLoadingSubTitle',
      source: images.personalColorLoading_2,
    },
    3: {
      title: 'personalColor/submitTitle',
      subTitle: 'personalColor/submitSubTitle',
      source: images.personalColorLoading_3,
    },
  })[step];

/** Covers the whole screen after each step, which also rests the eyes. */
export function Loading({
  title,
  subTitle,
  source,
  onLoadingEnd,
}: ReturnType<typeof getLoadingProps> & { onLoadingEnd: () => void }) {
  // The parent gives the layer a new `key` for each step, so this delay starts afresh with every
  // one of them.
  useAfter(6500, onLoadingEnd);
  return (
    <View style={styles.layer}>
      <Image source={source} resizeMode="contain" style={styles.picture} />
      <Announced role="status" style={styles.box}>
        <Endless property="rotate" from="0deg" to="360deg" duration={1200}>
          <Image source={images.img_loading} tintColor={color.matching_blue} style={styles.spinner} />
        </Endless>
        <Text style={styles.title}>{t(title)}</Text>
        <Text style={styles.subTitle}>{t(subTitle)}</Text>
      </Announced>
    </View>
  );
}

/**
 * The box keeps its fixed height, while `flexShrink` lets the picture give way on a short screen.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    ...layout.center,
    gap: unit2x(46),
    paddingTop: getStatusBarHeight() + unit2x(30),
    paddingBottom: bottomSpace + unit2x(30),
    backgroundColor: color.white,
  },
  picture: { width: unit2x(360), height: unit2x(240), flexShrink: 1 },
  box: {
    ...layout.center,
    width: unit2x(300),
    height: unit2x(130),
    borderRadius: unit2x(16),
    backgroundColor: '#f3faff',
  },
  spinner: { width: unit2x(34), height: unit2x(34) },
  title: { ...font.baseB32, marginTop: unit2x(12), textAlign: 'center', color: color.black3 },
  subTitle: { ...font.baseR26, marginTop: unit2x(6), textAlign: 'center', color: color.gray_700 },
});
