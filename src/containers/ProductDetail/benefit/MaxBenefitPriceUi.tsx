/*
 * Draws a row with the lowest price and its rate, and below it, once opened, a box that shows what
 * was taken off. The amounts come worked out through the props; the only state is whether the box
 * is open. Each part of the box has its own condition: `isShow` for the product coupon,
 * `showCartCoupon` for the cart coupon, and an amount other than 0 for the shopping money.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Layout';
import { moneyWon } from '@/entities/product/formats';
import { t } from '@/store/texts';
import { color, font, getHitslop, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { BenefitCoupon, getBenefitPriceData } from './benefitPrice';

/**
 * One deduction with its amount. The minus sign is part of the text, so `infoValue` has to be the
 * positive amount taken off.
 */
const InfoItem = ({
  headerTitle,
  infoTitle,
  infoValue,
}: {
  headerTitle: string;
  /**
   * An empty string leaves the second line out, which also covers the empty name that stands for
   * no coupon.
   */
  infoTitle: string;
  infoValue: number;
}) => (
  <View>
    <View style={styles.spread}>
      <Text style={styles.item}>{headerTitle}</Text>
      <Text style={styles.item}>{`- ${moneyWon(infoValue)}`}</Text>
    </View>
    {infoTitle !== '' && (
      <Text numberOfLines={2} style={styles.note}>
        {infoTitle}
      </Text>
    )}
  </View>
);

/**
 * Built on the result of `getBenefitPriceData`, so that the result can be spread into the props
 * and a field renamed there fails to compile here. The import is of the type alone.
 */
interface MaxBenefitPriceUiProps extends ReturnType<typeof getBenefitPriceData> {
  /**
   * When true, the shopping money is alone in the box and needs no separator above it.
   */
  isEmptyCoupon: boolean;
  productCoupon: BenefitCoupon;
  /**
   * An amount in won, already worked out for this price, even when the coupon itself gives a
   * percentage.
   */
  productCouponDiscount: number;
  cartCoupon: BenefitCoupon;
  cartCouponDiscount: number;
  /**
   * Called on opening and on closing; `isOpening` tells which of the two the press leads to.
   */
  onClickBenefitPrice: (rate: number, isOpening: boolean) => void;
  onClickBenefitInfo: () => void;
}

export function MaxBenefitPriceUi({
  benefitRate,
  finalSalePrice,
  discountedShoppingMoney,
  showCartCoupon,
  isEmptyCoupon,
  productCoupon,
  productCouponDiscount,
  cartCoupon,
  cartCouponDiscount,
  onClickBenefitPrice,
  onClickBenefitInfo,
}: MaxBenefitPriceUiProps) {
  // Starts closed and is kept while prices change, but is lost once the parent stops drawing this
  // component.
  const [isOpen, setOpen] = useState(false);
  // `isOpen` is still the old value throughout, so its opposite is what the press leads to. At a
  // rate of 38 the first press reports 38 and true, the second 38 and false.
  function handleClickBenefitOpen() {
    onClickBenefitPrice(benefitRate, !isOpen);
    setOpen(!isOpen);
  }

  return (
    <View style={styles.block}>
      <View style={styles.spread}>
        <Text style={styles.title}>{t('maxBenefit/price')}</Text>
        <Pressable
          role="button"
          aria-label={t('maxBenefit/guide')}
          hitSlop={getHitslop(10, 10, 10, 10)}
          onPress={onClickBenefitInfo}
        >
          <Image source={images.ic_20_help} style={styles.help} />
        </Pressable>
        <Pressable
          role="button"
          aria-expanded={isOpen}
          hitSlop={getHitslop(14, 15, 14, 0)}
          onPress={handleClickBenefitOpen}
          style={[layout.flex, styles.result]}
        >
          {benefitRate > 0 && <Text style={[styles.price, styles.rate]}>{`${benefitRate}%`}</Text>}
          <Text style={styles.price}>{moneyWon(finalSalePrice)}</Text>
          <Image
            source={isOpen ? images.ic_8_expand_more_close : images.ic_8_expand_more}
            style={styles.chevron}
          />
        </Pressable>
      </View>
      {isOpen && (
        <View style={styles.box}>
          {productCoupon.isShow && (
            <InfoItem
              headerTitle={t('expect/productCoupon')}
              infoTitle={productCoupon.coupon.name}
              infoValue={productCouponDiscount}
            />
          )}
          {showCartCoupon && (
            <InfoItem
              headerTitle={t('cartCoupon')}
              infoTitle={cartCoupon.coupon.name}
              infoValue={cartCouponDiscount}
            />
          )}
          {discountedShoppingMoney !== 0 && (
            <>
              {!isEmptyCoupon && <Separator />}
              <InfoItem
                headerTitle={t('max/apply/shoppingMoney')}
                infoTitle={t('max/apply/shoppingMoney/desc')}
                infoValue={discountedShoppingMoney}
              />
            </>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * `rate` sets only a colour and has to follow `price` in the style list to win over it. `spread`
 * lays out both the top row and the first line of each deduction.
 */
const styles = StyleSheet.create({
  block: {
    paddingVertical: unit2x(14),
    rowGap: unit2x(14),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: color.gray_50,
  },
  spread: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: unit2x(4),
  },
  title: { ...font.baseB28, color: color.defaultFontColor },
  help: { width: unit2x(20), height: unit2x(20) },
  result: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', columnGap: unit2x(5) },
  price: { ...font.baseB36, color: color.defaultFontColor },
  rate: { color: color.primary_pink },
  chevron: { width: unit2x(8), height: unit2x(8) },
  box: {
    padding: unit2x(14),
    rowGap: unit2x(12),
    borderRadius: unit2x(8),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  item: { ...font.baseB26, lineHeight: unit2x(20), color: color.gray_800 },
  note: { ...font.baseR24, lineHeight: unit2x(18), color: color.gray_400 },
});
