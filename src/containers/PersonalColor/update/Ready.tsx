/*
 * Draws a full waiting screen: an icon and a heading, a carousel that turns through the tips by
 * itself, and at the foot a loading line with a progress bar. It holds no state of its own. The
 * parent's `progress` sets both the width of the bar and the value given to assistive technology,
 * while the carousel and the moving dots run at their own pace and say nothing about real
 * progress.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { BackButton } from '@/components/Header';
import { t } from '@/store/texts';
import { color, font, getStatusBarHeight, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { sharedStyles } from '../sharedStyles';
import { TextLengthAnimation } from './TextLengthAnimation';

/**
 * Keys of texts, not the texts: `personalColor/ready/content1` to `content4`. They are translated
 * only when a tip is drawn, so a further tip needs both its number here and a text under that key.
 */
const tips = [1, 2, 3, 4].map((place) => `personalColor/ready/content${place}`);

/**
 * Stands outside the component, as `tips` does, so a change of `progress` hands the carousel the
 * same function and the same list.
 */
const renderTip = ({ item }: { item: string }) => (
  <View style={styles.tip}>
    <Text style={styles.tipText}>{t(item)}</Text>
  </View>
);

/** What people read while the test is being prepared. `progress` goes from 0 to 1. */
export const Ready = ({ progress }: { progress: number }) => (
  <View style={styles.screen}>
    <Image source={images.personalColor_updating_icon} style={styles.icon} />
    <Text role="heading" style={styles.title}>
      {t('personalColor/ready/title')}
    </Text>
    <Carousel
      vertical
      loop
      scrollEnabled={false}
      autoplayInterval={4000}
      data={tips}
      renderItem={renderTip}
      width={unit2x(320)}
      height={unit2x(50)}
    />
    <View style={styles.foot}>
      <View style={styles.row}>
        <Text style={styles.loading}>{t('personalColor/ready/loadingTitle')}</Text>
        <TextLengthAnimation text=" ..." duration={500} style={styles.loading} />
      </View>
      <View
        role="progressbar"
        aria-label={t('personalColor/ready/loadingTitle')}
        aria-valuenow={Math.round(progress * 100)}
        style={styles.track}
      >
        <View style={[styles.fill, { width: `${progress * 100}%` }]} />
      </View>
      <Text style={styles.notice}>{t('personalColor/ready/notice')}</Text>
    </View>
    <View style={sharedStyles.absolutePositionedBackButtonRight}>
      <BackButton source={images.icon_close_black} />
    </View>
  </View>
);

/**
 * The height of `tip` repeats the `height` given to the carousel, so the two have to change
 * together. `overflow` on `track` cuts the fill to the rounded corners.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    paddingTop: getStatusBarHeight() + unit2x(160),
    backgroundColor: color.white,
  },
  icon: { width: unit2x(99), height: unit2x(99) },
  title: {
    ...font.baseB36,
    marginTop: unit2x(24),
    marginBottom: unit2x(12),
    textAlign: 'center',
    color: color.black3,
  },
  tip: { height: unit2x(50), justifyContent: 'center' },
  tipText: { ...font.baseR28, lineHeight: unit2x(20), textAlign: 'center', color: color.gray_700 },
  foot: { position: 'absolute', bottom: unit2x(60), alignItems: 'center', rowGap: unit2x(12) },
  row: { flexDirection: 'row' },
  loading: { ...font.baseM28, color: color.black3 },
  track: {
    width: unit2x(260),
    height: unit2x(10),
    borderRadius: unit2x(2),
    overflow: 'hidden',
    backgroundColor: color.gray_50,
  },
  fill: { height: '100%', backgroundColor: color.primary_skyblue },
  notice: { ...font.baseR24, textAlign: 'center', color: color.gray_400 },
});
