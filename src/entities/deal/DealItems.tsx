/*
 * Draws the card of one product in a deal, in one of two states decided by its stock. While it is
 * on sale the whole card opens the product; once sold out, the picture is covered and the button
 * asks for an encore instead. Words and colours for both states come from `getInformationToShow`,
 * so the markup mostly just places them.
 */
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import type { SectionProduct } from '@/api/shop';
import { Gradient } from '@/components/Drawing/Gradient';
import { CachedImage } from '@/components/Pictures';
import { IsIOS } from '@/config/environment';
import { memo } from '@/platform/memo';
import { commonToast, showToast, tellRefusal } from '@/shared/toasts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { c, color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { moneyWon, toShopImage, unescapeText } from '../product/formats';
import { openProduct } from '../product/openProduct';
import { getShelfPrice } from '../product/product';
import { freeDelivery, getInformationToShow, getSoldOutInfomation } from './rules';

/**
 * The labels double as keys, so those of one product must differ. The dark style goes to the label
 * whose text equals the app's own wording for free delivery, so a change to that wording alone
 * would lose it.
 */
const ItemSticker = ({ labels }: { labels: readonly string[] }) => (
  <View style={styles.stickers}>
    {labels.map((label) => (
      <Text key={label} style={[styles.sticker, label === freeDelivery() && styles.darkSticker]}>
        {label}
      </Text>
    ))}
  </View>
);

/** Asks once for a product to be sold again; a request that failed can be made anew. */
function useEncore(productNo: number) {
  const screen = useScreen();
  // Lives as long as the mounted card. It is a ref because a granted request changes only what the
  // next press does, not how the card looks.
  const isRequested = useRef(false);
  const encore = useSingleRunCallback(async () => {
    // `||=` skips the call once a request has succeeded, so a further press only shows the toast
    // again. A falsy answer leaves it open, and the next press sends a new request.
    isRequested.current ||= await graphqlApi.shopEncoreProduct(productNo);
    const title = isRequested.current ? 'deal/encore/toast' : 'system/network_error_body';
    const tell = () => showToast(commonToast({ title, bottomOffset: unit2x(IsIOS ? 90 : 60) }));
    // Both outcomes use the same `tell`, whose title was chosen above. Success leaves it to the
    // screen to run; a refusal also passes the text itself.
    if (isRequested.current) screen.whenBack(tell);
    else tellRefusal(screen, t(title), tell);
  });
  return useDebouncedPress(() => void encore());
}

/** A deal's product. Of a sold-out one only the encore button takes presses. */
export const DealItems = memo(function DealItems({
  product,
  mainColor,
}: {
  product: SectionProduct;
  /**
   * Used as it is for the discount rate and the button, so it must be a complete colour. The `bg`
   * of a section comes without its "#".
   */
  mainColor: string;
}) {
  const { productNo, productName, stockCnt } = product;
  // A stock below zero counts as sold out too.
  const isSoldOut = stockCnt <= 0;
  const look = getInformationToShow(isSoldOut, stockCnt, mainColor);
  const { actualPrice, discountRate } = getShelfPrice(product);
  // Called for products on sale as well, since hooks must run on every render; the handler is
  // attached only when the product is sold out.
  const encore = useEncore(productNo);
  const open = useDebouncedPress(() => {
    logEvent('click_product', { type: 'zozidud', product_id: productNo, product_name: productName });
    openProduct({ productId: productNo });
  }, debounceDefaultTime());

  // Exactly one of the two takes presses: a stock of 3 gives a pressable card with a plain button,
  // a stock of 0 the reverse. A press on the plain button therefore reaches the card. When the
  // stock runs out the element types swap and the card's contents mount anew, but `useEncore`
  // keeps its state, as it belongs to `DealItems` itself.
  const [Card, Button] = look.isDisabledButton ? [Pressable, View] : [View, Pressable];
  // Spreading `false` adds no props, so the plain `View` gets neither role nor handler. The
  // sticker count is turned into a boolean because React Native can't draw a bare 0 outside a
  // `Text`.
  return (
    <Card {...(!isSoldOut && { role: 'link', onPress: open })} style={styles.card}>
      <View style={styles.picture}>
        <CachedImage source={toShopImage(product.imageUrls)} style={StyleSheet.absoluteFill} />
        {isSoldOut && (
          <Gradient colors={['rgba(0, 0, 0, 0)', color.black]} direction="down" style={styles.soldOut}>
            <Text style={[font.baseB60, c.white]}>SOLD OUT</Text>
            <Text style={[font.baseM30, c.white]}>{getSoldOutInfomation(product)}</Text>
          </Gradient>
        )}
      </View>
      <Text style={[font.baseB48, { color: look.priceColor }]}>
        {discountRate > 0 && <Text style={{ color: look.rateColor }}>{`${discountRate}% `}</Text>}
        {moneyWon(actualPrice)}
      </Text>
      <Text numberOfLines={2} style={styles.name}>
        {unescapeText(productName)}
      </Text>
      {look.isShow && <Text style={styles.stock}>{t('deal/product/stock', stockCnt)}</Text>}
      {!!product.stickerLabels?.length && <ItemSticker labels={product.stickerLabels} />}
      <Button
        {...(isSoldOut && { role: 'button', onPress: encore })}
        style={[styles.button, { backgroundColor: look.buttonBackgoundColor }]}
      >
        <Text style={[font.baseB30, c.white]}>{look.buttonText}</Text>
        {isSoldOut && <Image source={images.icon_expect_off} tintColor={color.white} style={styles.bell} />}
      </Button>
    </Card>
  );
});

/**
 * The gap of the card adds to the margins of its children: below the picture 6 and 8 make 14. The
 * picture's hidden overflow also cuts the sold-out gradient to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: unit2x(330),
    alignSelf: 'center',
    marginTop: unit2x(20),
    marginBottom: unit2x(24),
    rowGap: unit2x(6),
  },
  picture: {
    width: unit2x(330),
    height: unit2x(330),
    marginBottom: unit2x(8),
    borderRadius: unit2x(8),
    overflow: 'hidden',
  },
  soldOut: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: unit2x(6) },
  name: { ...font.baseM30, lineHeight: unit2x(22), color: color.gray_800 },
  stock: { ...font.baseB26, color: color.primary_pink },
  stickers: { flexDirection: 'row', flexWrap: 'wrap', gap: unit2x(4) },
  sticker: {
    ...font.baseM22,
    paddingHorizontal: unit2x(8),
    paddingVertical: unit2x(2),
    borderRadius: unit2x(11),
    borderWidth: 1,
    borderColor: color.gray_150,
    overflow: 'hidden',
    color: color.gray_800,
  },
  darkSticker: { borderColor: color.black5, backgroundColor: color.black5, color: color.white },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: unit2x(6),
    height: unit2x(46),
    marginTop: unit2x(8),
    borderRadius: unit2x(6),
  },
  bell: { width: unit2x(18), height: unit2x(18) },
});
