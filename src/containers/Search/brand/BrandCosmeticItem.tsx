/*
 * Draws one cosmetic in a brand's grid: picture, names, matching flag and review button. The card
 * has three separate touch targets, which lie side by side and not inside one another, so a press
 * on the flag or the reviews doesn't open the plain detail page as well. All of them navigate with
 * the same `shopId` and `goodsNo`. Only a press on the picture or names is logged here.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { Names, Veil } from '@/entities/cosmetic/cardParts';
import { EOLSticker } from '@/entities/cosmetic/EOLSticker';
import { getShowCosmeticMatchingStatus } from '@/entities/cosmetic/goods';
import { memo } from '@/platform/memo';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { makeGoodsDefaultRepImage } from '@/store/urls/media';
import { debounceLongTime } from '@/store/utils/debounce';
import { labelWithCount, toCommaNumber } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { getGoodsIdForLog, getGoodsOptionIdForLog } from '../model/logs';
import { MatchingFlag, OnSaleBadge, VideoCount } from '../parts/goodsMarks';
import { Tap } from '../parts/Tap';
import { brandClickLog, type BrandDetailRow } from './logs';
import type { BrandGoodsItem } from './model';

/**
 * Takes the whole brand row as well as the product, because the click log describes the brand in
 * which the cosmetic was pressed. The picture carries one mark at a time: the sale badge if `sale`
 * is 'Y', otherwise the sticker that depends on `endYn`.
 */
export const BrandCosmeticItem = memo(function BrandCosmeticItem({
  brand,
  product,
}: {
  brand: BrandDetailRow;
  product: BrandGoodsItem;
}) {
  // The first two identify a cosmetic together; `goodsNo` is passed with its `shopId` in every
  // call below.
  const { shopId, goodsNo, goodsNm, goodsCategory } = product;

  // The click is logged before the detail screen is pushed. `from: 'brand'` tells that screen
  // where the visit began, and the review button adds `cosmeticTab` to the same parameters to
  // choose a tab.
  function open() {
    brandClickLog(brand, {
      type: 'cosmetics',
      goodsId: getGoodsIdForLog(shopId, goodsNo),
      goodsOptionId: getGoodsOptionIdForLog(shopId, goodsNo),
      goodsName: goodsNm,
      goodsCategory,
    });
    navigation.push('CosmeticsDetail', { shopId, goodsNo, from: 'brand' });
  }

  return (
    <View style={styles.card}>
      <Tap role="link" wait={debounceLongTime()} onPress={open}>
        <View style={styles.picture}>
          <CachedImage
            source={{ uri: makeGoodsDefaultRepImage(shopId, goodsNo), cache: 'web' }}
            style={StyleSheet.absoluteFill}
          />
          <Veil />
          {product.sale === 'Y' ? <OnSaleBadge /> : <EOLSticker endYn={product.endYn} />}
        </View>
        <Names brandName={product.brandNm} name={goodsNm} lines={1} nameStyle={styles.name} />
      </Tap>
      {getShowCosmeticMatchingStatus(goodsCategory, product.flags) && (
        <MatchingFlag
          onPress={() => navigation.push('GoingCosmeticMatching', { shopId, goodsNo, type: 'brand' })}
          style={styles.flag}
        />
      )}
      <BrandProductOptionItem
        {...product}
        onClickReviewButton={() =>
          navigation.push('CosmeticsDetail', { shopId, goodsNo, from: 'brand', cosmeticTab: 'rozozaReview' })
        }
      />
    </View>
  );
});

/**
 * `star` is kept in tenths: 47 is shown as 4.7, and a missing value falls back to 0 and shows as
 * 0.0. The test `reviewCount > 0` also matters for rendering: it gives false for no reviews,
 * whereas a bare `reviewCount &&` would leave a 0 outside a `Text`, which React Native refuses to
 * render.
 */
const BrandProductOptionItem = ({
  star = 0,
  reviewCount,
  videoCount,
  onClickReviewButton,
}: Pick<BrandGoodsItem, 'star' | 'reviewCount' | 'videoCount'> & { onClickReviewButton: () => void }) => (
  <>
    <VideoCount count={videoCount} />
    {reviewCount > 0 && (
      <Tap
        aria-label={labelWithCount(t('cosmetic/reviews'), reviewCount)}
        wait={debounceLongTime()}
        onPress={onClickReviewButton}
        style={[styles.reviews, layout.center]}
      >
        <Image source={images.ic_28_star_yellow} style={styles.star} />
        <Text style={styles.rate}>{(star / 10).toFixed(1)}</Text>
        <Text style={styles.count}>{t('rank/reviewCountUnit', toCommaNumber(reviewCount))}</Text>
      </Tap>
    )}
  </>
);

/**
 * The picture's height repeats the card's width to keep it square, so the two have to change
 * together. Its `overflow: 'hidden'` clips the image, which fills the box absolutely, to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  card: { width: unit2x(158) },
  picture: {
    height: unit2x(158),
    marginBottom: unit2x(10),
    padding: unit2x(4),
    borderRadius: unit2x(5),
    overflow: 'hidden',
  },
  flag: { right: unit2x(4) },
  name: { marginBottom: unit2x(4) },
  reviews: {
    flexDirection: 'row',
    columnGap: unit2x(3),
    height: unit2x(31),
    marginTop: unit2x(8),
    borderWidth: 1,
    borderColor: color.gray_100,
    borderRadius: unit2x(5),
  },
  star: { width: unit2x(12), height: unit2x(12) },
  rate: { ...font.baseB26, color: color.black3 },
  count: { ...font.baseR24, color: color.gray_400 },
});
