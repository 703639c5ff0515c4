/*
 * Holds the small parts from which sections of search results are put together: title rows, bands,
 * spinners and a replacement for a section that failed. They keep no state and get their texts and
 * handlers as props. A section places a title first, then its content, then a band, and
 * MissingSection follows the same order so that it fits in the same place.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AnimatedTopButton } from '@/components/Header';
import { Blank } from '@/components/Layout';
import { ActivitySpinner, BottomSpinner, RetryButton } from '@/components/Loading';
import { t } from '@/store/texts';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Tap } from '../parts/Tap';

/** Ends a section. */
export const Band = () => <View style={styles.band} />;

/**
 * The second style wins over the first, so the top margin is 15 units here instead of 20; height
 * and colour still come from the band.
 */
export const BoldItemSeparator = () => <View style={[styles.band, styles.betweenItems]} />;

export const NextArrow = () => <Image source={images.ic_8_next_right} style={styles.arrow} />;

interface TitleProps {
  title: string;
  /** With a link to more of its kind. */
  showShowMoreIcon?: boolean;
  /**
   * Whether the link appears depends on showShowMoreIcon alone. With the link shown and this left
   * out, a press does nothing.
   */
  onPressShowMore?: () => void;
}

/**
 * The link's label for screen readers includes the title, since several links with the same
 * visible text can stand on one screen.
 */
export const ShoppingSectionTitle = ({ title, showShowMoreIcon = false, onPressShowMore }: TitleProps) => (
  <View style={styles.titleRow}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {showShowMoreIcon && (
      <Tap
        aria-label={`${title} ${t('seeMore')}`}
        hitSlop={getHitslop(10, 10, 10, 10)}
        onPress={() => onPressShowMore?.()}
        style={styles.link}
      >
        <Text style={styles.linkText}>{t('seeMore')}</Text>
        <NextArrow />
      </Tap>
    )}
  </View>
);

/** In place of a section that could not be read. */
export const MissingSection = ({ title, onRetry }: { title: string; onRetry: () => void }) => (
  <>
    <ShoppingSectionTitle title={title} />
    <View style={styles.missing}>
      <RetryButton onPress={onRetry} />
    </View>
    <Band />
  </>
);

/**
 * Brings its own 20 units of space below the title, so the content that follows needs no top
 * margin.
 */
export const CosmeticSectionTitle = ({ onPressShowMore }: { onPressShowMore: () => void }) => (
  <>
    <ShoppingSectionTitle title={t('searchedProduct')} showShowMoreIcon onPressShowMore={onPressShowMore} />
    <Blank size={unit2x(20)} />
  </>
);

/**
 * Visibility is passed down as a prop and not decided by mounting, which leaves AnimatedTopButton
 * in place to handle the change.
 */
export const SearchTopButton = ({ showButton, onPress }: { showButton: boolean; onPress: () => void }) => (
  <AnimatedTopButton isVisibleButton={showButton} onScrollToTop={onPress} />
);

/** Ends a strip. */
export const LoadingFooter = ({ showSpinner }: { showSpinner: boolean }) => (
  <View style={showSpinner ? styles.stripSpinner : styles.stripEnd}>{showSpinner && <BottomSpinner />}</View>
);

/**
 * Lies over its parent without moving the content. The bottom padding of 100 units lifts the
 * spinner 50 units above the middle.
 */
export const LoadingSpinner = () => (
  <View style={styles.cover}>
    <ActivitySpinner size="large" color={color.gray1} />
  </View>
);

/**
 * With the spinner the end of a strip takes 15 + 80 + 15 = 110 units, against 12 without it.
 */
const styles = StyleSheet.create({
  band: { height: unit2x(12), marginTop: unit2x(20), backgroundColor: color.gray_50 },
  betweenItems: { marginTop: unit2x(15), marginBottom: unit2x(15) },
  arrow: { width: unit2x(8), height: unit2x(8) },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: unit2x(20),
    marginHorizontal: unit2x(15),
  },
  title: { ...font.baseB32, color: color.black3 },
  link: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(2) },
  linkText: { ...font.baseR26, color: color.gray_400 },
  missing: { alignItems: 'center', marginTop: unit2x(15) },
  stripEnd: { width: unit2x(12) },
  stripSpinner: { flex: 1, justifyContent: 'center', width: unit2x(80), marginHorizontal: unit2x(15) },
  cover: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingBottom: unit2x(100),
    backgroundColor: color.alpha_5,
    // Filters can be pressed on while their answer is on its way.
    pointerEvents: 'none',
  },
});
