/*
 * Draws products and commodities as a row with a small picture or as a tile with a large one. The
 * exported views differ in the layout they choose and in what they put under the names, which they
 * build from the item's tags by position. For a product the first tag is the option and later ones
 * are hashtags; for a commodity they are the discount, the price and then labels. A tap on either
 * layout runs through press to openItem.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ToggleMark } from '@/components/Animation/ToggleMark';
import { CachedImage } from '@/components/Pictures';
import { useWish } from '@/entities/product/wishes';
import { parseLink } from '@/shared/links';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { toPrice } from './logCardItem';
import type { ItemViewProps } from './registry';
import { CommodityPrice, openItem, pictureOf, ProductOption, Tag } from './widgets';

interface FrameProps extends ItemViewProps {
  /** Stands under the product's name. */
  Option?: ReactNode;
  /** Hears of a press before it is reported and followed. */
  onPress?: () => void;
}

function press(item: FrameProps) {
  item.onPress?.();
  openItem(item);
}

/**
 * The veil has to come after the picture, since later children are laid over earlier ones.
 */
const Picture = ({ item, side }: { item: ItemViewProps; side: number }) => (
  <View style={[styles.picture, { width: side, height: side }]}>
    <CachedImage source={pictureOf(item)} style={StyleSheet.absoluteFill} />
    <View style={styles.veil} />
  </View>
);

const Names = ({ title, text, Option }: FrameProps) => (
  <View style={styles.names}>
    <Text numberOfLines={1} style={[styles.name, font.baseB24]}>
      {title}
    </Text>
    <Text numberOfLines={1} style={[styles.name, styles.second]}>
      {text}
    </Text>
    {Option}
  </View>
);

const ProductBase = (item: FrameProps) => (
  <Pressable role="link" onPress={() => press(item)} style={[styles.row, item.containerStyle]}>
    <Picture item={item} side={unit2x(72)} />
    <Names {...item} />
  </Pressable>
);

/**
 * Side of the tile's picture. The heart's position is worked out from it too, so both move
 * together.
 */
const TILE = unit2x(156);

/**
 * Like stands outside the Pressable and is laid over the picture, so a press on it doesn't open
 * the item's link.
 */
const ProductVerticalBase = (item: FrameProps & { Like?: ReactNode }) => (
  <View style={item.containerStyle}>
    <Pressable role="link" onPress={() => press(item)} style={styles.tile}>
      <Picture item={item} side={TILE} />
      <Names {...item} />
    </Pressable>
    {item.Like}
  </View>
);

/**
 * The first tag gives the option's name and the colour of its swatch. Without a text there is no
 * option at all, even if a colour is set.
 */
function optionOf({ tagList }: ItemViewProps) {
  const { text, color: code } = tagList?.[0] ?? {};
  return text ? <ProductOption color={code}>{text}</ProductOption> : null;
}

/**
 * Tags "20" and "12900" give a ratio of 20 and a price of 12900. A missing ratio becomes NaN,
 * which hides only the rate, while a missing or unreadable price becomes 0, which hides the whole
 * line.
 */
function priceOf({ tagList }: ItemViewProps) {
  const [sale, price] = tagList ?? [];
  return (
    <CommodityPrice sale={{ ratio: Number(sale?.text), color: sale?.color }} price={toPrice(price?.text)} />
  );
}

export const ProductColor = (item: ItemViewProps) => <ProductBase {...item} Option={optionOf(item)} />;
export const CommoditySimple = (item: ItemViewProps) => <ProductBase {...item} Option={priceOf(item)} />;

export function ProductVerticalColor(item: ItemViewProps) {
  // The first tag is already drawn as the option, so the tags a, b and c give "#b #c " here, cut
  // to one line.
  const hashtags = (item.tagList ?? []).slice(1).map(({ text = '' }) => `#${text} `);
  const details = (
    <>
      {optionOf(item)}
      {hashtags.length > 0 && (
        <Text numberOfLines={1} style={styles.hashtags}>
          {hashtags.join('')}
        </Text>
      )}
    </>
  );
  return <ProductVerticalBase {...item} Option={details} />;
}

/**
 * useWish is a hook and can't be called conditionally, so the heart is a component that is mounted
 * only for an item with a usable id.
 */
function Heart({ productId, item }: { productId: number; item: ItemViewProps }) {
  const { title: brandName = '', text: name = '', like: isLiked = false } = item;
  // The item is a copy, but its parts are the server's.
  const [isWished, toggle] = useWish({ productId, brandName, name, isLiked, record: item.tagList });
  return (
    <ToggleMark
      label={t('home/card/wish')}
      isOn={isWished}
      on={images.ic_24_zzim_on}
      off={images.ic_24_zzim_dark}
      size={20}
      onPress={toggle}
      style={styles.heart}
    />
  );
}

export function CommodityVerticalSimple(item: ItemViewProps) {
  // A link that yields no productId gives NaN, and NaN > 0 is false, so the tile then has no
  // heart. The comparison also hands React a boolean and not a number, which would be drawn as
  // text outside a Text.
  const productId = Number(parseLink(item.link)?.params.productId);
  // The discount and the price are the first two tags, so the labels are the third and the fourth.
  // Further ones aren't shown.
  const labels = item.tagList?.slice(2, 4) ?? [];
  const details = (
    <>
      {priceOf(item)}
      {labels.length > 0 && (
        <View style={styles.labels}>
          {labels.map(({ text }, index) => (
            <Tag key={index} containerStyle={styles.label} textStyle={font.baseR20}>
              {text}
            </Tag>
          ))}
        </View>
      )}
    </>
  );
  return (
    <ProductVerticalBase
      {...item}
      Option={details}
      Like={productId > 0 && <Heart productId={productId} item={item} />}
    />
  );
}

/**
 * The heart is 30 units wide and starts 38 before the picture's far edges, which leaves 8 to the
 * right of it and below it.
 */
const styles = StyleSheet.create({
  row: {
    width: unit2x(204),
    height: unit2x(72),
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(12),
    paddingRight: unit2x(6),
  },
  tile: { width: TILE, rowGap: unit2x(8) },
  picture: { borderRadius: unit2x(4), overflow: 'hidden' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.02)' },
  names: { flexShrink: 1 },
  name: { ...font.baseR24, lineHeight: unit2x(14), color: color.gray_800 },
  second: { marginTop: unit2x(2) },
  hashtags: { ...font.baseR24, marginTop: unit2x(3), color: color.gray_400 },
  labels: { flexDirection: 'row', columnGap: unit2x(2), marginTop: unit2x(4) },
  label: { height: unit2x(16), paddingHorizontal: unit2x(4), borderRadius: unit2x(2) },
  heart: {
    ...layout.center,
    position: 'absolute',
    top: TILE - unit2x(38),
    left: TILE - unit2x(38),
    width: unit2x(30),
    height: unit2x(30),
    borderRadius: unit2x(15),
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
});
