/*
 * Shows the head of a cosmetic's page: its brand, name, list price, best rank and review counts.
 * Most of these are also ways out, to the brand, to a price search outside the app, or to the page
 * of reviews and videos. Each press starts the navigation first and then logs it with the
 * cosmetic's details. Parts without data, such as a price, a rank or a count of zero, are left out
 * instead of shown empty.
 */
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { Icon } from '@/components/Pictures/Icon';
import { goodsLog, goodsNames, goodsOptionLog } from '@/entities/cosmetic/options/logs';
import type { CosmeticInfo } from '@/entities/cosmetic/options/rules';
import { goodsIds } from '@/entities/cosmetic/wishing';
import { opener } from '@/platform/opener';
import { REP_OPTION } from '@/store/constants/cosmetics';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, getHitslop, line2x, unit2x } from '@/theme';
import { makeCosmeticHigherRank, type Rank } from '../model/options';
import { priceSearchUrl } from './priceSearch';

/**
 * The brand's name as a link. The style comes from the caller, since the placing is not decided
 * here.
 */
export function CosmeticBrand({
  cosmetic,
  containerStyle,
}: {
  cosmetic: CosmeticInfo;
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const open = useDebouncedPress(() => {
    // A missing brand id becomes 0 for the page, but the log below keeps the value as it was.
    navigation.push('Brand', { brandNo: cosmetic.goodsBrandId ?? 0 });
    logEvent('Cosmetics_click_brand', { ...goodsLog(cosmetic), brand_id: cosmetic.goodsBrandId });
  });
  return (
    <Pressable role="link" hitSlop={getHitslop(15, 20, 10, 10)} onPress={() => open()} style={containerStyle}>
      <Text numberOfLines={1} style={styles.aside}>
        {cosmetic.goodsBrand}
      </Text>
    </Pressable>
  );
}

interface CosmeticTitleProps {
  cosmetic: CosmeticInfo;
  /**
   * Ranks from which the one to show is picked, given the selected option.
   */
  ranks: readonly Rank[];
  selectedOption: number;
}

export function CosmeticTitle({ cosmetic, ranks, selectedOption }: CosmeticTitleProps) {
  // When no rank comes back the line below the price is not drawn.
  const rank = makeCosmeticHigherRank(selectedOption, ranks);
  function handleClickComparePrice() {
    // The result is not waited for, so the log is sent whether or not the search page opens.
    void opener.open(priceSearchUrl(cosmetic.goodsBrand, cosmetic.goodsNm));
    logEvent('Cosmetics_click_price', {
      ...goodsNames(cosmetic),
      ...goodsIds({ ...cosmetic, chasu: REP_OPTION }),
    });
  }
  // The list price is hidden when it is missing or zero, while the link to compare prices stays in
  // either case.
  return (
    <View style={styles.title}>
      <Text numberOfLines={2} style={styles.name}>
        {cosmetic.goodsNm}
      </Text>
      <View style={styles.line}>
        {!!cosmetic.goodsAmt && (
          <Text style={styles.text}>{`${t('realPrice')} ${toCommaNumber(cosmetic.goodsAmt)}`}</Text>
        )}
        <Pressable role="link" onPress={handleClickComparePrice}>
          <Text style={[styles.aside, styles.underlined]}>{t('comparePrice')}</Text>
        </Pressable>
      </View>
      {rank && (
        <Text style={styles.text}>{t('CosmeticsDetail/goodsRank/title', rank.cateNm, rank.rank)}</Text>
      )}
    </View>
  );
}

interface RozozaReviewProps {
  cosmetic: CosmeticInfo;
  pointAverage: number;
  /**
   * Goes to the next page as `optionId` and into the log, so both refer to the option being
   * viewed.
   */
  optionChasu: number;
  from?: string;
}

/**
 * Shared by both links, as the text alone is a small target.
 */
const REACH = getHitslop(5, 0, 10, 0);

/** The counts of reviews and videos, which lead to the dark page. */
export function CosmeticRozozaReview({ cosmetic, pointAverage, optionChasu, from }: RozozaReviewProps) {
  // The counts arrive under short names and may be missing; they become 0 further down, which
  // hides their link.
  const { shopId, goodsNo, reviews: totalReview, rCnt: videoReviewCount } = cosmetic;
  // One debounced handler serves both links, and the argument tells which tab the page should
  // start on.
  const open = useDebouncedPress((initialTab: 'review' | 'video') => {
    navigation.push('CosmeticsMultiTab', { shopId, goodsNo, from, optionId: optionChasu, initialTab });
    logEvent('cosmetics_click_rozozareview', {
      ...goodsOptionLog(cosmetic, optionChasu),
      place: 'preview_top',
    });
  });
  return (
    <CosmeticRozozaReviewItem
      pointAverage={pointAverage}
      totalReview={totalReview ?? 0}
      videoReviewCount={videoReviewCount ?? 0}
      onClickTab={open}
    />
  );
}

/**
 * Plain numbers by now: the defaults have been applied by the component above.
 */
interface RozozaReviewItemProps {
  pointAverage: number;
  totalReview: number;
  videoReviewCount: number;
  onClickTab: (tab: 'review' | 'video') => void;
}

/**
 * Draws each link only if its count is above zero, and nothing at all if both are zero, so no
 * empty line takes up room. With 12 reviews averaging 4.66 and no videos it shows the star, 4.7, a
 * dot and the review count. The second dot appears only when videos follow, so the row never ends
 * in a stray separator.
 */
function CosmeticRozozaReviewItem({
  pointAverage,
  totalReview,
  videoReviewCount,
  onClickTab,
}: RozozaReviewItemProps) {
  const hasReview = totalReview > 0;
  const hasVideoReview = videoReviewCount > 0;
  if (!hasReview && !hasVideoReview) return null;
  return (
    <View style={styles.line}>
      {hasReview && (
        <Pressable role="link" hitSlop={REACH} onPress={() => onClickTab('review')} style={styles.line}>
          <Icon name="ic_28_star_yellow" size={12} />
          <Text style={[styles.text, font.numberB26]}>{pointAverage.toFixed(1)}</Text>
          <View style={styles.dot} />
          <Text style={styles.text}>{t('rozozaReview/title', totalReview)}</Text>
          {hasVideoReview && <View style={styles.dot} />}
        </Pressable>
      )}
      {hasVideoReview && (
        <Pressable role="link" hitSlop={REACH} onPress={() => onClickTab('video')}>
          <Text style={styles.text}>{`${t('youtuberReview')} ${videoReviewCount}`}</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * `line` is used both for the row and inside the review link, which keeps the gaps around the dots
 * even.
 */
const styles = StyleSheet.create({
  title: { gap: unit2x(6) },
  name: { ...font.baseB32, ...line2x(23), color: color.gray_850 },
  line: { flexDirection: 'row', alignItems: 'center', gap: unit2x(6) },
  text: { ...font.baseR26, color: color.gray_850 },
  aside: { ...font.baseR26, color: color.gray_400 },
  underlined: { textDecorationLine: 'underline' },
  dot: { width: unit2x(2), height: unit2x(2), borderRadius: unit2x(1), backgroundColor: color.gray_c },
});
