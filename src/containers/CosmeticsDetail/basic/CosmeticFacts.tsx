/*
 * Draws the head of a cosmetic's page from the loaded detail: brand, name, rating with review
 * counts, price and, if there is one, a rank. The brand opens its own screen, while the two counts
 * report a tab to the parent, which decides how to get there. The rating line depends on the extra
 * data, which can still be loading or missing when the rest is already shown.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Layout';
import { ScaleRect, Skeleton } from '@/components/Loading';
import { Icon } from '@/components/Pictures/Icon';
import { moneyWon } from '@/entities/product/formats';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceShortTime } from '@/store/utils/debounce';
import { c, color, font, layout, line2x, unit2x } from '@/theme';
import type { Rank } from '../model/options';
import type { TabKey } from '../model/tabs';
import type { Detail } from '../page/useNewCosmetics';
import { RatingRetry } from '../reviews/RatingRetry';

export interface CosmeticFactsProps {
  detail: Detail;
  higherRank: Rank | null;
  onClickCosmeticInfoItem: (tab: TabKey) => void;
}

/** Brand, name, rating, price and rank. */
export function CosmeticFacts({ detail, higherRank, onClickCosmeticInfoItem }: CosmeticFactsProps) {
  // The rating line has three forms. While extraDataLoading is true a skeleton stands in;
  // afterwards reviewMeta gives the average, and without reviewMeta a retry button takes its place
  // beside the counts. The average has one decimal, so 4.36 reads 4.4, and missing stats read 0.0.
  const { cosmetics: info, reviewMeta } = detail;
  // A push adds a screen on every call, so the press is debounced to keep quick taps from stacking
  // the same brand. A cosmetic without a brand id passes 0.
  const openBrand = useDebouncedPress(
    () => navigation.push('Brand', { brandNo: info.goodsBrandId ?? 0 }),
    debounceShortTime(),
  );
  return (
    <View style={styles.block}>
      <Pressable role="link" hitSlop={layout.hitSlop} onPress={() => openBrand()} style={styles.brand}>
        <Text style={[font.baseM28, c.gray_400]}>{info.goodsBrand}</Text>
        <Icon name="ic_8_next_right_gray" size={8} />
      </Pressable>
      <Text role="heading" style={styles.name}>
        {info.goodsNm}
      </Text>
      {detail.extraDataLoading ? (
        <CosmeticProtoReviewLoader />
      ) : (
        <View style={styles.rating}>
          <Icon name="ic_28_star_yellow" size={16} />
          {reviewMeta ? (
            <Text style={[font.numberB28, c.gray_850]}>
              {(reviewMeta.stats?.pointAverage ?? 0).toFixed(1)}
            </Text>
          ) : (
            <RatingRetry onPress={detail.retryReviewMeta} />
          )}
          <Count
            label={t('review')}
            count={info.reviews}
            onPress={() => onClickCosmeticInfoItem('rozozaReview')}
          />
          <Count
            label={t('cosmetics/tap/videoReview')}
            count={info.rCnt}
            onPress={() => onClickCosmeticInfoItem('youtubeReview')}
          />
        </View>
      )}
      <Separator customStyle={styles.rule} />
      <Fact label={t('realPrice')} text={moneyWon(info.goodsAmt ?? 0)} />
      {higherRank && (
        <Fact
          label={t('rankTitle')}
          text={t('CosmeticsDetail/goodsRank/title', higherRank.cateNm, higherRank.rank)}
        />
      )}
    </View>
  );
}

/**
 * The height of 38 equals that of the rating row, 18, plus its bottom margin of 20. Change them
 * together, or the lines below will jump when the rating arrives.
 */
const CosmeticProtoReviewLoader = () => (
  <Skeleton
    width={unit2x(330)}
    height={unit2x(38)}
    backgroundColor="#f3f3f3"
    foregroundColor="#dbdbdb"
    speed={1}
  >
    <ScaleRect x={0} y={0} width={270} height={18} rx={5} />
  </Skeleton>
);

/**
 * The double negation matters: a count of 0 would otherwise be handed to React Native as a bare
 * number outside a Text, which is an error. As it is, both 0 and null simply leave the count out.
 */
const Count = ({ label, count, onPress }: { label: string; count: number | null; onPress: () => void }) =>
  !!count && (
    <Pressable role="link" hitSlop={layout.hitSlop} onPress={onPress} style={styles.count}>
      <Text style={[font.baseR26, c.gray_700]}>
        {label} <Text style={styles.underlined}>{count}</Text>
      </Text>
    </Pressable>
  );

/**
 * The label has a fixed width, so the values of the price and the rank start at the same edge. A
 * longer label wraps within its 52 units instead of pushing its value aside.
 */
const Fact = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[font.baseM28, c.gray_850]}>{text}</Text>
  </View>
);

/**
 * The line before a count sits in the middle of its space: the row's gap of 3 and the margin of 7
 * make 10 on its left, the same as the padding of 10 on its right.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: unit2x(20), paddingHorizontal: unit2x(15) },
  brand: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: unit2x(4) },
  name: {
    ...font.baseB36,
    ...line2x(26),
    color: color.gray_850,
    marginTop: unit2x(4),
    marginBottom: unit2x(8),
  },
  rating: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(3),
    height: unit2x(18),
    marginBottom: unit2x(20),
  },
  count: {
    marginLeft: unit2x(7),
    paddingLeft: unit2x(10),
    borderLeftWidth: 1,
    borderLeftColor: color.gray_100,
  },
  underlined: { ...font.baseM26, color: color.gray_850, textDecorationLine: 'underline' },
  rule: { marginBottom: unit2x(8) },
  fact: { flexDirection: 'row', alignItems: 'center', marginTop: unit2x(10) },
  label: { ...font.baseR28, width: unit2x(52), color: color.gray_400 },
});
