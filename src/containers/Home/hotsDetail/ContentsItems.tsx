/*
 * Draws up to two goods of a hot content, each as a row that opens its detail page. The entry
 * decides the kind of row: a cosmetic has picture and names only, a product also has a price and
 * perhaps a button beside it. Price and button both rely on `useHotPrice`, so they judge an offer
 * by the same `standing`. A press is logged before the navigation starts, under the advertising
 * names of the row it stands in.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage, type RemoteImage } from '@/components/Pictures';
import { CosmeticOptionIcon } from '@/entities/cosmetic/CosmeticOptionIcon';
import { contentHeight } from '@/entities/cosmetic/CosmeticsHorizontal';
import type { HomeCosmetics } from '@/entities/cosmetic/homeCosmetics';
import { toShopImage } from '@/entities/product/formats';
import { useOwnPrice } from '@/entities/product/matchingOffers';
import { getProductPrice } from '@/entities/product/price';
import { gotoCosmeticsDetail } from '@/shared/links';
import * as ads from '@/store/constants/ads';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigator from '@/store/navigation';
import { t } from '@/store/texts';
import { shuffled } from '@/store/utils/lists';
import { toCommaNumber } from '@/store/utils/text';
import { attachWebCache } from '@/store/webCache';
import { bg, c, color, font, layout, line2x, unit2x } from '@/theme';
import type { HotContentItem, HotProduct } from '../contents/hots';
import { Price } from '../sections/shop/product';
import { logGoodsClick } from './logs';

/** How the clicks of an advertisement name each row and its buttons. */
const rows = [
  { goods: ads.HOTS_ITEMS_1, matching: ads.HOTS_MATCHING_1, coupon: ads.HOTS_COUPON_1 },
  { goods: ads.HOTS_ITEMS_2, matching: ads.HOTS_MATCHING_2, coupon: ads.HOTS_COUPON_2 },
];

/**
 * `contexts` is the element of `rows` for the row's position, so the first and second row log
 * under different names.
 */
type RowProps<Entry> = { item: HotContentItem; entry: Entry; contexts: (typeof rows)[number] };

/**
 * The frame that both kinds of row share. Presses are debounced here, so callers pass a plain
 * function.
 */
const Goods = ({
  picture,
  onPress,
  children,
}: {
  picture?: RemoteImage;
  onPress: () => void;
  children: ReactNode;
}) => (
  <Pressable role="button" onPress={useDebouncedPress(onPress)} style={styles.goods}>
    <CachedImage source={attachWebCache(picture)} style={styles.picture} />
    <View style={layout.flex}>{children}</View>
  </Pressable>
);

function CosmeticsHorizontalForHots({ item, entry, contexts }: RowProps<HomeCosmetics>) {
  const navigation = useNavigation();
  function open() {
    logGoodsClick(item, entry, contexts.goods);
    gotoCosmeticsDetail(entry.id, navigation);
  }
  return (
    <Goods picture={entry.thumbnail} onPress={open}>
      <Text numberOfLines={1} style={styles.name}>
        {entry.name}
      </Text>
      {entry.option && <CosmeticOptionIcon option={entry.option} optionNameStyle={styles.name} />}
      {entry.pColorTag ? <Text style={[styles.name, styles.faint]}>{entry.pColorTag}</Text> : null}
    </Goods>
  );
}

/**
 * `promotionText` may be a number or a text and is made a text for `getProductPrice`; the default
 * 0 becomes '0'. For a matching discount the price is worked out twice, with and without that
 * discount, and the second goes along as `priceWithoutCoupon`. Other contents leave it undefined.
 * What is shown is the answer of `useOwnPrice`, not these inputs.
 */
function useHotPrice({ item, entry }: Pick<RowProps<HotProduct>, 'item' | 'entry'>) {
  const isMatchingDiscount = item.buttonType === 'matching';
  const parts = { ...entry, promotionText: String(entry.promotionText) };
  const { actualPrice, discountRate } = getProductPrice(isMatchingDiscount, parts);
  return useOwnPrice(entry.id, {
    originalPrice: entry.salePrice,
    price: actualPrice,
    rate: discountRate,
    priceWithoutCoupon: isMatchingDiscount ? getProductPrice(false, parts).actualPrice : undefined,
  });
}

function ProductHorizontal({ item, entry, contexts }: RowProps<HotProduct>) {
  const { price, rate, standing } = useHotPrice({ item, entry });
  // While a matching offer is open its rate is an upper bound: 30 is written '~30%'. With any
  // other standing it is plain '30%'.
  const isUpTo = item.buttonType === 'matching' && standing === 'open';
  // A price equal to the sale price is no reduction, so neither the struck-out price nor a rate
  // appears.
  const isReduced = price < entry.salePrice;
  function open() {
    logGoodsClick(item, entry, contexts.goods);
    navigator.push('ProductDetail', { productId: entry.id });
  }
  return (
    <Goods picture={toShopImage(entry.thumbnail.uri)} onPress={open}>
      <Text numberOfLines={1} style={[styles.name, font.baseB26]}>
        {entry.productName}
      </Text>
      {isReduced && <Text style={[styles.faint, styles.listPrice]}>{toCommaNumber(entry.salePrice)}</Text>}
      <Price
        rate={isReduced ? `${isUpTo ? '~' : ''}${rate}%` : undefined}
        price={toCommaNumber(price)}
        style={c.white}
      />
    </Goods>
  );
}

/**
 * Matching leads to the matching page of the original cosmetic, anything else to the product with
 * its coupon. A missing `buttonType` is neither 'empty' nor 'matching' and therefore gives the
 * coupon button.
 */
function ProductEventButton({ item, entry, contexts }: RowProps<HotProduct>) {
  const { buttonType } = item;
  const isMatching = buttonType === 'matching';
  const { id: productId, couponId, originCosmetic: origin } = entry;
  const { standing } = useHotPrice({ item, entry });
  const open = useDebouncedPress(() => {
    logGoodsClick(item, entry, isMatching ? contexts.matching : contexts.coupon, {
      button: buttonType,
      type: 'button',
    });
    // A matching button is drawn only when there is an `origin`; testing it again here lets the
    // compiler see that it isn't null.
    if (isMatching && origin) {
      navigator.push('GoingCosmeticMatching', {
        shopId: origin.shopId,
        goodsNo: origin.goodsNo,
        type: 'hotContents',
      });
    } else navigator.push('ProductDetail', { productId, couponId });
  });

  // This has to stay below the hooks above: `standing` can change between renders, and React needs
  // the same hooks to run each time.
  if (buttonType === 'empty' || (isMatching && (!origin || standing !== 'open'))) return null;
  return (
    <Pressable role="button" onPress={open} style={[styles.button, isMatching ? bg.blue3 : bg.pink2]}>
      <Text style={[font.baseB24, isMatching ? c.white : c.primary_pink]}>
        {t(isMatching ? 'home/quickMenu/matchingDiscount' : 'matchingDiscount/issue')}
      </Text>
    </Pressable>
  );
}

/** Two of a content's goods, picked at random when the page is built. */
export function ContentsItems({ item }: { item: HotContentItem }) {
  // Kept in state so that a new render, for instance when a price changes, doesn't swap the goods
  // under the reader's finger. For the same reason a different `item` in the same mounted
  // component would not be picked from anew.
  const [picked] = useState(() => shuffled<HotProduct | HomeCosmetics>(item.cosmetics));
  if (picked.length === 0) return null;
  return (
    <View style={styles.rows}>
      {rows.map((contexts, index) => {
        // With a single entry the second position is undefined and its row is left out.
        const entry = picked[index];
        if (!entry) return null;
        // `entry` is passed separately from these, because its type is only known after the test
        // for `productName`, a field that cosmetics lack.
        const row = { item, contexts };
        return (
          <View key={contexts.goods} style={layout.flexRow}>
            {'productName' in entry ? (
              <>
                <ProductHorizontal {...row} entry={entry} />
                <ProductEventButton {...row} entry={entry} />
              </>
            ) : (
              <CosmeticsHorizontalForHots {...row} entry={entry} />
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * The picture is a square of `contentHeight`, a size shared with the cosmetics list elsewhere,
 * while the text takes the remaining width.
 */
const styles = StyleSheet.create({
  rows: { rowGap: unit2x(14) },
  goods: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(14),
    marginRight: unit2x(14),
  },
  picture: {
    width: contentHeight,
    height: contentHeight,
    borderRadius: unit2x(3),
    backgroundColor: color.gray_10,
  },
  name: { ...font.baseR26, ...line2x(18), color: color.white },
  faint: { marginTop: unit2x(1), color: color.gray_50, opacity: 0.5 },
  listPrice: { ...font.baseR24, textDecorationLine: 'line-through' },
  button: { ...layout.center, width: unit2x(58), height: unit2x(28), borderRadius: unit2x(4) },
});
