/*
 * Draws the rows of one code list as a sliding strip, either as pictures or as two-line texts. The
 * rows are read and filtered on every draw, and an empty result ends the draw before the carousel.
 * A press on a slide goes through one shared function, which first navigates with the row's fields
 * and then logs the click. The height is worked out here beforehand, because the carousel needs a
 * number for its frame.
 */
import { useNavigation } from '@react-navigation/native';
import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { navigatePage } from '@/shared/links/bannerLinks';
import { bannerNameLog, type CommonCodeRow } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { t } from '@/store/texts';
import { makeBannerImageUrl } from '@/store/urls/media';
import { safeJsonParse } from '@/store/utils/parse';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Carousel } from '../Carousel';
import { Band } from '../Layout';
import { CachedImage } from '../Pictures';

interface StripBannerProps {
  bannerCode: number;
  filter?: (row: CommonCodeRow) => boolean;
  /** Of each picture; its height is a number. */
  customStyle?: StyleProp<ImageStyle>;
  /** Narrow gaps around the pictures, and a band below them. */
  isNotContactPage?: boolean;
  /**
   * Changes three things together: what a slide draws, the height of the frame, and the name that
   * is logged. The gaps and customStyle have no effect on text slides.
   */
  onlyTextBanner?: boolean;
  hideSpace?: boolean;
  /**
   * Matters only together with isNotContactPage, since otherwise there is no band to hide.
   */
  hideSeparator?: boolean;
  sliderWidth?: number;
  /**
   * Equal to sliderWidth by default, so one slide fills the frame; a smaller one leaves room
   * beside it.
   */
  itemWidth?: number;
  customCarouselStyle?: StyleProp<ViewStyle>;
}

/**
 * In milliseconds, counted by the carousel while a slide rests. A single row doesn't turn.
 */
const TURN_AFTER = 3000;
/**
 * Shared by the carousel's frame and the text row's own style; if the two differed, the row would
 * be cut off or leave a gap.
 */
const TEXT_HEIGHT = unit2x(70);

/** The banners of one code list, which slide by themselves. Without any it takes no room. */
export function StripBanner({
  bannerCode,
  filter = () => true,
  customStyle,
  isNotContactPage = false,
  onlyTextBanner = false,
  hideSpace = false,
  hideSeparator = false,
  sliderWidth = unit2x(360),
  itemWidth = unit2x(360),
  customCarouselStyle,
}: StripBannerProps) {
  const navigation = useNavigation();
  const rows = useCodeRows(bannerCode).filter(filter);
  // Has to stay below the hooks, which must run in the same order on each draw, also while the
  // list is still empty.
  if (rows.length === 0) return null;

  function open(row: CommonCodeRow) {
    navigatePage(navigation, row.cdNote, row.cdNm, row.cdEtc1);
    // A text row is logged as 'text' and a picture by its cdId. A cdDitc that isn't numeric
    // becomes NaN, and the lookup then gives undefined.
    logEvent('click_banner', {
      banner_id: bannerCode,
      banner_name: onlyTextBanner ? 'text' : row.cdId,
      from: bannerNameLog[Number(row.cdDitc)],
    });
  }

  // Flattened into one object so that the height can be read below. The caller's style comes last
  // and wins; a height such as '50%' would turn into NaN in Number().
  const picture = StyleSheet.flatten([styles.picture, customStyle]);
  const gaps = isNotContactPage ? { above: 5, below: 5 } : { above: 10, below: 20 };
  // hideSpace overrides both pairs. With the default picture the frame is unit2x(60) + unit2x(10 +
  // 20) high, with isNotContactPage unit2x(60) + unit2x(5 + 5), and with hideSpace just
  // unit2x(60).
  const { above, below } = hideSpace ? { above: 0, below: 0 } : gaps;
  return (
    <>
      <Carousel
        data={rows}
        width={sliderWidth}
        itemSize={itemWidth}
        height={onlyTextBanner ? TEXT_HEIGHT : Number(picture.height) + unit2x(above + below)}
        loop
        autoplayInterval={TURN_AFTER}
        style={customCarouselStyle}
        renderItem={({ item }) =>
          onlyTextBanner ? (
            <TextBanner row={item} onPress={() => open(item)} />
          ) : (
            <Pressable
              role="link"
              aria-label={t('see/contents')}
              onPress={() => open(item)}
              style={[styles.middle, { marginTop: unit2x(above) }]}
            >
              <CachedImage source={{ uri: makeBannerImageUrl(item.cdId) }} style={picture} />
            </Pressable>
          )
        }
      />
      {isNotContactPage && !hideSeparator && <Band />}
    </>
  );
}

/**
 * For text banners cdNm holds JSON with both lines. A missing main or sub leaves its line blank,
 * while the row keeps its fixed height.
 */
export function TextBanner({ row, onPress }: { row: CommonCodeRow; onPress: () => void }) {
  const { main, sub } = safeJsonParse<{ main?: string; sub?: string }>(row.cdNm, {});
  return (
    <View style={styles.textBanner}>
      <CachedImage source={images.icon_notification} style={styles.icon} />
      <Pressable role="link" onPress={onPress} style={styles.lines}>
        <Text numberOfLines={1} style={styles.main}>
          {main}
        </Text>
        <Text numberOfLines={1} style={styles.sub}>
          {sub}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { alignSelf: 'center' },
  picture: { width: unit2x(336), height: unit2x(60), borderRadius: unit2x(5) },
  textBanner: {
    height: TEXT_HEIGHT,
    flexDirection: 'row',
    paddingHorizontal: unit2x(12),
    columnGap: unit2x(10),
    backgroundColor: '#fff9ff',
  },
  icon: { width: unit2x(26), height: unit2x(26), alignSelf: 'center' },
  lines: { flex: 1, justifyContent: 'center' },
  main: { ...font.baseB28, color: color.black3 },
  sub: { ...font.baseR26, color: color.gray_700 },
});
