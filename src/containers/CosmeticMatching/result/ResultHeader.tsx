/*
 * Draws the header that lies over a result: a title bar, the cosmetic with its heart, and a line
 * that invites a review. One shared value moves the whole block up by the height of the title bar
 * and fades that bar, so the cosmetic slides to the top as the bar goes. Presses on the cosmetic
 * and on the review button are logged before they navigate, while the heart logs through a
 * callback. The heights are constants whose exported sum tells the page how much room to leave.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming, type SharedValue } from 'react-native-reanimated';
import { ToggleMark } from '@/components/Animation/ToggleMark';
import { RichText } from '@/components/RichText';
import { Names } from '@/entities/cosmetic/cardParts';
import { pressHeart, useHeart } from '@/entities/cosmetic/hearts';
import { toCosmeticId } from '@/entities/cosmetic/identity';
import { cameByKey } from '@/platform/focus';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { GoodsPicture, look, roomy } from '../parts';
import type { ResultCosmetic } from './analysis';
import { HEADER_HEIGHT, STATUS_BAR_HEIGHT, TitleBar } from './frames';
import { openCosmetic } from './links';
import { clickReviewBannerLog, cosmeticDetailLog, wishLog, type ReportLogContext } from './logs';

/**
 * Used in the sum below and in the row's style, so both change together; a height set only in the
 * style would make the page's top padding wrong.
 */
const COSMETIC_BAR_HEIGHT = unit2x(82);
const REVIEW_BANNER_HEIGHT = unit2x(42);
/**
 * The height with the title bar and the review banner both showing. With showReviewBanner false
 * the header is shorter than this by REVIEW_BANNER_HEIGHT.
 */
export const RESULT_HEADER_HEIGHT =
  STATUS_BAR_HEIGHT + HEADER_HEIGHT + COSMETIC_BAR_HEIGHT + REVIEW_BANNER_HEIGHT;

interface HeaderProps {
  cosmetic: ResultCosmetic;
  logContext: ReportLogContext;
  /** Whether the title bar shows; the cosmetic always does. */
  isShown: SharedValue<boolean>;
  showReviewBanner?: boolean;
}

export function CosmeticMatchingResultHeader({
  cosmetic,
  logContext,
  isShown,
  showReviewBanner = true,
}: HeaderProps) {
  const { shopId, goodsNo, optionNo, isLiked } = cosmetic;
  // The option number goes by the name chasu in the id.
  const id = toCosmeticId({ shopId, goodsNo, chasu: optionNo });
  // One object goes to both useHeart and pressHeart, so the state on show and the press concern
  // the same cosmetic. The isLike value is what came with the report.
  const heart = { ...id, isLike: isLiked, record: cosmetic };
  const isOn = useHeart(heart);
  // Moved up by HEADER_HEIGHT, the cosmetic row lands exactly where the title bar was, just below
  // the status bar.
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isShown.get() ? 0 : -HEADER_HEIGHT, { duration: 400 }) }],
  }));
  // The raised title bar would still show behind the status bar, so it is faded as well, in 100 ms
  // against 400 ms for the move. It stays mounted when invisible and can take keyboard focus,
  // which is why its onFocus sets isShown back to true.
  const faded = useAnimatedStyle(() => ({ opacity: withTiming(isShown.get() ? 1 : 0, { duration: 100 }) }));

  const open = useDebouncedPress(() => {
    cosmeticDetailLog(logContext);
    openCosmetic(cosmetic, optionNo);
  });
  const writeReview = useDebouncedPress(() => {
    clickReviewBannerLog(logContext);
    navigation.push('MediaReview', { shopId, goodsNo, option: 0 });
  });

  return (
    <Animated.View style={[styles.header, moved]}>
      <Animated.View onFocus={({ target }) => cameByKey(target) && isShown.set(true)} style={faded}>
        <TitleBar />
      </Animated.View>
      <View style={[look.row, look.sides, styles.cosmetic]}>
        <Pressable role="link" onPress={open} style={[look.row, styles.names]}>
          <GoodsPicture cosmetic={cosmetic} size={58} />
          <View style={layout.flex}>
            <Names brandName={cosmetic.brandName} name={cosmetic.goodsName} lines={2} />
          </View>
        </Pressable>
        <ToggleMark
          label={t('rank/like')}
          isOn={isOn}
          on={images.ic_24_zzim_on}
          off={images.ic_24_zzim_off_icon}
          size={24}
          hitSlop={roomy}
          onPress={() => pressHeart(heart, () => wishLog(cosmetic))}
        />
      </View>
      {showReviewBanner && (
        <View style={[look.ends, look.sides, styles.banner]}>
          <RichText text={t('cosmetic/matching/review/description')} style={styles.invitation} />
          <Pressable role="button" hitSlop={roomy} onPress={writeReview}>
            <Text style={styles.write}>{t('writeReview')}</Text>
          </Pressable>
        </View>
      )}
    </Animated.View>
  );
}

/**
 * The page renders the header before its scroll view, so zIndex puts it on top, and the white
 * background hides the list that passes beneath.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    paddingTop: STATUS_BAR_HEIGHT,
    backgroundColor: color.white,
  },
  cosmetic: { height: COSMETIC_BAR_HEIGHT, columnGap: unit2x(20) },
  names: { flex: 1, columnGap: unit2x(12) },
  banner: {
    height: REVIEW_BANNER_HEIGHT,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: color.gray_50,
  },
  invitation: { ...font.baseR26, color: color.defaultFontColor },
  write: { ...font.baseB26, color: color.matching_blue },
});
