/*
 * Shows the button that leads from a product to the matching of its cosmetics. One item goes
 * straight to the matching screen, while several open a sheet in which each row has its own
 * button. Both ways end in goToSkinMatching, so closing the sheet and passing the route parameters
 * are written once. The discount flag changes the look of the button and not what a press does.
 */
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { BasicModalize, type SheetHandle } from '@/components/Sheet';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { ProductDetailData } from '../page/detail';

/**
 * Taken from the type of the product data, so a change to the items there reaches this button
 * without a second declaration.
 */
type Matchable = ProductDetailData['cosmeticsMatchingAvailableGoods'][number];

/**
 * The row itself can't be pressed, its pill can. It hands the whole item back, so one handler
 * serves all rows.
 */
const RenderItem = ({ item, onPress }: { item: Matchable; onPress: (item: Matchable) => void }) => (
  <View style={styles.row}>
    <CachedImage source={item.thumbnail} style={styles.picture} />
    <View style={layout.flex}>
      <Text numberOfLines={1} style={styles.bold}>
        {item.brandName}
      </Text>
      <Text numberOfLines={2} style={styles.name}>
        {item.name}
      </Text>
    </View>
    <Pressable role="button" onPress={() => onPress(item)} style={styles.pill}>
      <Text style={styles.pillText}>{t('matching')}</Text>
    </Pressable>
  </View>
);

interface CosmeticsMatchingButtonProps {
  skinMatchingAvailableGoods: Matchable[];
  /**
   * Chooses the ready-made discount picture, which fills the button, over the outlined icon with
   * its text. The aria-label is the same in both cases, as the picture brings no text of its own.
   */
  isMatchingDiscount: boolean;
}

/** Matches the product's cosmetic with the person's skin; of several, the one that they choose. */
export function CosmeticsMatchingButton({
  skinMatchingAvailableGoods: goods,
  isMatchingDiscount,
}: CosmeticsMatchingButtonProps) {
  const sheet = useRef<SheetHandle>(null);
  // One debounced function is shared by the button and the rows.
  const goToSkinMatching = useDebouncedPress((item: Matchable | undefined) => {
    // An empty list reaches this point too, because goods[0] is then undefined; the press ends
    // here without navigating.
    if (!item) return;
    // The sheet closes before the push, so it is not left open over this page when the person
    // comes back. For a single item it was not opened by this press.
    sheet.current?.close();
    navigation.push('GoingCosmeticMatching', {
      shopId: item.id.shopId,
      goodsNo: item.id.goodsNo,
      type: 'product_detail',
    });
  });
  // With three goods the sheet opens and the choice is made there. With one, goods[0] is that one
  // and no question is asked.
  const press = () => (goods.length > 1 ? sheet.current?.open() : goToSkinMatching(goods[0]));

  // The id of an item is an object, which can't serve as a React key, so its values are joined: a
  // shopId of 3 and a goodsNo of 45, in that order, give 3_45. Two items with equal ids would
  // collide.
  return (
    <>
      <Pressable
        role="button"
        aria-label={t('cosmeticMatching')}
        onPress={press}
        style={[styles.button, isMatchingDiscount ? styles.discount : styles.outlined]}
      >
        {isMatchingDiscount ? (
          <Image source={images.matching_deal_btn_large} resizeMode="contain" style={styles.fills} />
        ) : (
          <>
            <Image source={images.cosmeticMatching_icon} style={styles.icon} />
            <Text style={styles.label}>{t('cosmeticMatching')}</Text>
          </>
        )}
      </Pressable>
      <BasicModalize
        ref={sheet}
        aria-label={t('productDetail/modal/header')}
        contents={
          <View style={styles.sheet}>
            <View>
              <Text role="heading" style={styles.title}>
                {t('productDetail/modal/header')}
              </Text>
              <View style={layout.flexRow}>
                <Image source={images.ic_24_info} style={styles.info} />
                <Text style={styles.name}>{t('productDetail/modal/heading2')}</Text>
              </View>
            </View>
            {goods.map((item) => (
              <RenderItem key={Object.values(item.id).join('_')} item={item} onPress={goToSkinMatching} />
            ))}
          </View>
        }
      />
    </>
  );
}

/**
 * The button's radius of 23 is half its height of 46, which rounds its ends fully; the hidden
 * overflow cuts the discount picture to that shape. The pill does the same with 16 of 32, so
 * height and radius have to change together.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    columnGap: unit2x(6),
    width: unit2x(330),
    height: unit2x(46),
    borderRadius: unit2x(23),
    overflow: 'hidden',
  },
  discount: { backgroundColor: '#e5f6ff' },
  outlined: { borderWidth: 1, borderColor: color.gray_800 },
  fills: { width: '100%', height: '100%' },
  icon: { width: unit2x(26), height: unit2x(26) },
  label: { ...font.baseB30, color: color.defaultFontColor },
  sheet: { paddingHorizontal: unit2x(20), paddingBottom: unit2x(28), rowGap: unit2x(16) },
  title: { ...font.baseB36, marginBottom: unit2x(6), color: color.defaultFontColor },
  info: { width: unit2x(18), height: unit2x(18), marginRight: unit2x(4) },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(12) },
  picture: { width: unit2x(60), height: unit2x(60), borderRadius: unit2x(5) },
  bold: { ...font.baseB26, lineHeight: unit2x(18), color: color.defaultFontColor },
  name: { ...font.baseR26, lineHeight: unit2x(18), color: color.gray_800 },
  pill: {
    height: unit2x(32),
    paddingHorizontal: unit2x(16),
    justifyContent: 'center',
    borderRadius: unit2x(16),
    backgroundColor: color.blue1,
  },
  pillText: { ...font.baseB26, color: color.white },
});
