/*
 * Draws the names, rating, prices, coupons and delivery facts of a product, with the sheets and
 * popups that explain them. The values come ready from the page; what is decided here is which
 * blocks appear, mainly by the standing of the matching coupon. A standing of 'open' brings the
 * matching notice, 'held' lets the coupon count towards the best price, and 'gone' brings back the
 * plain price. The three overlays stay mounted at the end and are opened through refs, so opening
 * one needs no state here.
 */
import { useRef } from 'react';
import { Image, LayoutAnimation, Pressable, StyleSheet, Text, View, type TextStyle } from 'react-native';
import type { SheetHandle } from '@/components/Sheet';
import type { CouponInfo } from '@/entities/coupon/coupon';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { benefitCoupons } from '../benefit/benefitPrice';
import { BenefitPriceGuidePopup } from '../benefit/BenefitPriceGuidePopup';
import { CouponDownloaderModal } from '../benefit/CouponDownloaderModal';
import { MaxBenefitPrice } from '../benefit/MaxBenefitPrice';
import { CosmeticsMatchingButton } from '../matching/CosmeticsMatchingButton';
import { MatchingPriceNoti } from '../matching/MatchingPriceNoti';
import { RatingLine } from '../reviews/ReviewSummary';
import type { Seller } from './detail';
import { logBenefitPrice } from './logs';
import { Price, PriceZone } from './prices';
import { openSeller } from './seller';
import type { ProductPage } from './useProductPage';

/**
 * The hit area is wider than the small text and its arrow, which would be hard to touch alone.
 */
function SellerShortcut({ seller }: { seller: Seller }) {
  const open = useDebouncedPress(() => openSeller(seller));
  return (
    <Pressable role="link" hitSlop={layout.hitSlop} onPress={open} style={styles.seller}>
      <Text style={styles.sellerName}>{t('goToGoodsBrand', seller.name)}</Text>
      <Image source={images.ic_8_next} style={styles.chevron} />
    </Pressable>
  );
}

const Fact = ({ name, text }: { name: string; text: string }) => (
  <View style={styles.fact}>
    <Text style={styles.factName}>{name}</Text>
    <Text style={styles.factText}>{text}</Text>
  </View>
);

/**
 * These are text keys, not texts: the popup gets them as descriptionKeys. The order here is the
 * order in which they are handed over.
 */
const benefitGuide = [
  'popup/benefitPrice/guide/1',
  'popup/benefitPrice/guide/2',
  'popup/benefitPrice/guide/3',
];
const matchingGuide = ['popup/matchingPrice/guide/1', 'popup/matchingPrice/guide/2'];

/**
 * Used on product and cart coupons alike, so that a coupon that can no longer be had does not
 * lower the best price.
 */
const isLeft = ({ standing }: CouponInfo) => standing !== 'gone';

/** Keeps the place of a line that may still come, so that nothing below it will move. */
const BlankLine = ({ style }: { style: TextStyle }) => (
  <Text aria-hidden style={style}>
    {' '}
  </Text>
);

interface OverviewProps {
  page: ProductPage;
  /** The page opened before its seller and its reviews were known. */
  isEarly: boolean;
  /**
   * May name a coupon that is in neither list. It goes on to the downloader, and being set is
   * enough to show the coupon button.
   */
  preDownloadCouponId?: number;
  /**
   * The result is ignored, so a function that returns a promise fits here as well.
   */
  refreshCoupon: () => unknown;
  onShowReviews: () => void;
}

/** What the product is and what it costs: all between its pictures and its tabs. */
export function Overview({
  page,
  isEarly,
  preDownloadCouponId,
  refreshCoupon,
  onShowReviews,
}: OverviewProps) {
  const { productId, product, coupons, matchingContext } = page;
  const { isMatchingItem, matchingCoupon, standing } = matchingContext;
  // Each overlay has its own ref, because the two guides are the same component with different
  // texts.
  const couponSheet = useRef<SheetHandle>(null);
  const benefitSheet = useRef<SheetHandle>(null);
  const matchingSheet = useRef<SheetHandle>(null);

  // While the matching coupon is still to be earned its rate is open, and with it the best price.
  const isMatchingOpen = standing === 'open';
  // A list of one or none, so that it can be spread among the product coupons below. A coupon that
  // is not held yet stays out.
  const held = matchingCoupon && standing === 'held' ? [matchingCoupon] : [];
  // Counts the coupons that are gone too, unlike the best price, so the button may remain when no
  // coupon lowers the price any more. An id of 0 would still count, as the test is against
  // undefined and not for truth.
  const hasCoupons = coupons.product.length + coupons.cart.length > 0 || preDownloadCouponId !== undefined;

  // Runs for opening and for closing: both are animated, but the opening alone is logged, with the
  // rate that was shown.
  function handleClickBenefitPrice(rate: number, isOpening: boolean) {
    // Applies to the next layout change, so it has to be set up before the lines below move.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    if (isOpening) logBenefitPrice(page, rate);
  }

  // For a matching item that can be bought, 'open' draws PriceZone and the notice, 'held' draws
  // PriceZone and the best price, and 'gone' draws Price and the best price. PriceZone takes the
  // actual price as its originalPrice, since matching goes on from there. With two product
  // coupons, one of them gone, and a held matching coupon, the best price weighs two: the one left
  // and the matching one. A missing seller leaves a blank line on an early page alone, while a
  // missing rating does so on both kinds.
  return (
    <View style={styles.page}>
      <View style={styles.names}>
        {product.seller ? (
          <SellerShortcut seller={product.seller} />
        ) : (
          isEarly && <BlankLine style={styles.sellerName} />
        )}
        <Text role="heading" style={styles.name}>
          {product.productName}
        </Text>
        {product.reviews ? (
          <Pressable role="button" onPress={onShowReviews} style={styles.start}>
            <RatingLine {...product.reviews} showsAverage={product.reviews.totalCount > 0} />
          </Pressable>
        ) : (
          <BlankLine style={styles.noRating} />
        )}
      </View>
      {isMatchingItem && standing !== 'gone' ? (
        <PriceZone originalPrice={product.actualPrice} matchingContext={matchingContext} />
      ) : (
        <Price {...product} />
      )}
      {product.canBuy && !isMatchingOpen && (
        <MaxBenefitPrice
          originalPrice={product.originalPrice}
          price={product.actualPrice}
          benefitCoupons={benefitCoupons(
            [...coupons.product.filter(isLeft), ...held],
            coupons.cart.filter(isLeft),
            product.actualPrice,
          )}
          onClickBenefitPrice={handleClickBenefitPrice}
          onClickBenefitInfo={() => benefitSheet.current?.open()}
        />
      )}
      {hasCoupons && (
        <Pressable role="button" onPress={() => couponSheet.current?.open()} style={styles.coupons}>
          <Text style={styles.couponsText}>{t('productDetail/coupons')}</Text>
        </Pressable>
      )}
      <View style={styles.facts}>
        {product.deliveryFeeTexts.length > 0 && (
          <Fact name={t('productDetail/delivery')} text={product.deliveryFeeTexts.join(' · ')} />
        )}
        <Fact name={t('productDetail/arrival')} text={product.deliveryDayText} />
      </View>
      {isMatchingOpen && <MatchingPriceNoti onPress={() => matchingSheet.current?.open()} />}
      {product.cosmeticsMatchingAvailableGoods.length > 0 && (
        <CosmeticsMatchingButton
          skinMatchingAvailableGoods={product.cosmeticsMatchingAvailableGoods}
          isMatchingDiscount={isMatchingOpen}
        />
      )}

      <CouponDownloaderModal
        ref={couponSheet}
        productId={productId}
        productCoupons={coupons.product}
        cartCoupons={coupons.cart}
        onRefresh={refreshCoupon}
        preDownloadCouponId={preDownloadCouponId}
      />
      <BenefitPriceGuidePopup
        ref={benefitSheet}
        title={t('maxBenefit/guide')}
        descriptionKeys={benefitGuide}
        showMatchingText={isMatchingOpen}
      />
      <BenefitPriceGuidePopup
        ref={matchingSheet}
        title={t('home/quickMenu/matchingDiscount')}
        descriptionKeys={matchingGuide}
        showMatchingText
      />
    </View>
  );
}

/**
 * The fixed width of factName lines up the texts of both facts, and flex on factText makes a long
 * one wrap inside its own column. The seller's blank line borrows sellerName, so it is as high as
 * the real text.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: unit2x(15), paddingVertical: unit2x(20), rowGap: unit2x(16) },
  names: { rowGap: unit2x(8) },
  start: { alignSelf: 'flex-start' },
  seller: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', columnGap: unit2x(4) },
  sellerName: { ...font.baseM26, color: color.gray_400 },
  noRating: { lineHeight: unit2x(18) },
  chevron: { width: unit2x(8), height: unit2x(8) },
  name: { ...font.baseM36, lineHeight: unit2x(25), color: color.black3 },
  coupons: {
    height: unit2x(42),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit2x(6),
    borderWidth: 1,
    borderColor: color.pink3,
    backgroundColor: color.pink2,
  },
  couponsText: { ...font.baseB28, color: color.primary_pink },
  facts: { rowGap: unit2x(6) },
  fact: { flexDirection: 'row' },
  factName: { ...font.baseR26, width: unit2x(68), lineHeight: unit2x(20), color: color.gray_400 },
  factText: { ...font.baseR26, flex: 1, lineHeight: unit2x(20), color: color.gray_800 },
});
