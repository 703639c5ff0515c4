/*
 * Shows discounted products in pairs on slides that snap sideways. For each product the figures of
 * the content go through `useOwnPrice`, and its answer decides the price, the rate, the badge and
 * whether the matching button appears. The card itself opens the product, while the button opens
 * the matching; both log the press twice, under two event names, before they navigate.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { Button } from '@/components/HomeBlock';
import { SnapSection } from '@/components/Parallax';
import { CachedImage } from '@/components/Pictures';
import { toShopImage } from '@/entities/product/formats';
import { useOwnPrice } from '@/entities/product/matchingOffers';
import { applyDiscount } from '@/entities/product/price';
import { memo } from '@/platform/memo';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { MatchingDiscountContent, MatchingDiscountProduct } from '../../contents/editorial';
import { sectionStyles } from '../parts';
import { logProductClick, productStyles, Price } from './product';

/**
 * Has to hold the head and the carousel: 20 + 48 + 20 for a title of two lines and 272 + 30 for
 * the slides make 390 of the 392. A change to one of these needs a look at the others.
 */
export const MatchingDiscountHeight = unit2x(392);
/**
 * Less the padding of 17 on either side, 296 remain, so two columns of 140 stand 16 apart.
 */
const slideWidth = unit2x(330);
const slideHeight = unit2x(272);

function MatchingItem({ product }: { product: MatchingDiscountProduct }) {
  const { productId, productName, brandName, sellPrice, sellPercent, shopId, goodsNo } = product;
  // The second argument holds the content's own figures, with `price` already reduced by
  // `sellPercent`. What is drawn below comes from the answer, not from these.
  const { price, rate, standing } = useOwnPrice(productId, {
    originalPrice: sellPrice,
    price: applyDiscount(sellPrice, sellPercent),
    rate: sellPercent,
    priceWithoutCoupon: sellPrice,
  });
  // An open product with a rate of 20 reads `~20%` and has the button; otherwise it reads `20%`
  // and has none. The badge is a separate matter and goes only when the standing is `gone`. A rate
  // of 0 is passed on as undefined, so that no percentage is drawn.
  const isOpen = standing === 'open';
  const logHomeClick = () =>
    logEvent('Home_click_product', {
      brand_name: brandName,
      product_id: productId,
      product_name: productName,
      type: 'match_discount',
    });
  const open = useDebouncedPress(() => {
    logHomeClick();
    logProductClick(productId, productName);
    navigation.push('ProductDetail', { productId });
  });
  // A second press would start, and store, a second matching.
  const match = useDebouncedPress(() => {
    logProductClick(productId, productName);
    logHomeClick();
    navigation.push('GoingCosmeticMatching', { shopId, goodsNo, type: 'home' });
  });

  return (
    <View style={productStyles.column}>
      <Pressable role="button" onPress={open}>
        <CachedImage source={toShopImage(product.productImage)} style={productStyles.picture} />
        {standing !== 'gone' && (
          <Image
            role="img"
            aria-label={t('product/matchingDeal')}
            source={images.matching_deal_icon}
            style={styles.badge}
          />
        )}
        <Price rate={rate > 0 ? `${isOpen ? '~' : ''}${rate}%` : undefined} price={toCommaNumber(price)} />
        <Text numberOfLines={1} style={[productStyles.name, styles.brand]}>
          {brandName}
        </Text>
        <Text numberOfLines={1} style={productStyles.name}>
          {productName}
        </Text>
      </Pressable>
      {isOpen && (
        <Button bold onPress={match} containerStyle={styles.button} textStyle={styles.buttonText}>
          {t('productDetail/couponBanner')}
        </Button>
      )}
    </View>
  );
}

/**
 * Each entry of `content.items` is itself a list of products and fills one slide. Being memoized,
 * the section is drawn anew by its parent only when it gets another `content` object.
 */
export const MatchingDiscount = memo(function MatchingDiscount({
  content,
}: {
  content: MatchingDiscountContent;
}) {
  return (
    <View style={styles.section}>
      <Text role="heading" numberOfLines={2} style={[sectionStyles.title, sectionStyles.head]}>
        {content.title}
      </Text>
      <SnapSection
        data={content.items}
        width={slideWidth}
        height={slideHeight + unit2x(30)}
        renderItem={({ item }) => (
          <View style={sectionStyles.pair}>
            {item.map((product) => (
              <MatchingItem key={product.productId} product={product} />
            ))}
          </View>
        )}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  section: { height: MatchingDiscountHeight },
  badge: { width: unit2x(62), height: unit2x(18), marginBottom: unit2x(4) },
  brand: { ...font.baseB26, marginTop: unit2x(6) },
  button: {
    height: unit2x(32),
    marginTop: unit2x(10),
    borderRadius: unit2x(5),
    borderWidth: 0,
    backgroundColor: color.pink2,
  },
  buttonText: { color: color.primary_pink },
});
