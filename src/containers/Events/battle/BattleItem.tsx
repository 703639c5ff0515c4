/*
 * Draws the visible parts of a battle page: a header picture with words laid over it, and a block
 * per match with its cosmetics side by side. BattleItem hands each cosmetic to EventCosmetic,
 * which opens the product screen either from the card or from its review button. Everything
 * arrives through props, and versusId is only passed along to the navigation parameters.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { BarButton } from '@/components/Form/BarButton';
import { CachedImage } from '@/components/Pictures';
import { CosmeticOptionIcon } from '@/entities/cosmetic/CosmeticOptionIcon';
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { getOptionColorChipImage, getVersusHeaderImage } from '@/store/urls/media';
import { attachWebCache } from '@/store/webCache';
import { bg, c, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { BattleContent, BattleCosmetic, BattleMatch } from './battle';

/**
 * The half-dark cover is drawn only when there is a title or a description, so a picture without
 * words is not dimmed. The double negations turn an empty string into false; a bare string inside
 * a View is an error in React Native.
 */
export const BattleHeader = ({ imageUrl = '', title, description }: BattleContent) => (
  <View>
    <CachedImage source={{ uri: getVersusHeaderImage(imageUrl) }} style={styles.header} />
    {!!(title || description) && (
      <View style={[StyleSheet.absoluteFill, styles.cover]}>
        {!!title && (
          <Text role="heading" style={[font.baseB48, c.white, styles.centred]}>
            {title}
          </Text>
        )}
        {!!description && <Text style={[font.baseB30, c.white, styles.centred]}>{description}</Text>}
      </View>
    )}
  </View>
);

function EventCosmetic({ cosmetic, versusId }: { cosmetic: BattleCosmetic; versusId: number }) {
  // A missing option number becomes 0, which is treated as no option: it is still sent as
  // selectedOpt, but no colour chip image is built for it.
  const { shopIdx: shopId, productIdx: goodsNo, optionNo = 0, colorImage, colorName, colorCode } = cosmetic;
  // The card and the review button share this one debounced function, so both go through the same
  // debounce instead of each having its own.
  const open = useDebouncedPress((start: { cosmeticTab: string; place?: string }) => {
    // The card press gives no place, so that key is absent from its parameters, while the review
    // press adds it along with its tab.
    const params = { shopId, goodsNo, selectedOpt: optionNo, versusId, ...start };
    navigation.push('CosmeticsDetail', params);
  });
  // A chip picture needs both a file name and an option above 0. With colorImage set and optionNo
  // 3 the address is built; with optionNo left out it stays undefined and the icon has only the
  // name and colour code to go by.
  const imageUri =
    colorImage && optionNo > 0 ? getOptionColorChipImage(shopId, goodsNo, optionNo, colorImage) : undefined;
  // The review button stands beside the Pressable, not inside it, so its press is not nested in
  // the card's link. The option row is rendered even without a colour name, and its minimum height
  // keeps neighbouring cards level.
  return (
    <View style={styles.cosmetic}>
      <Pressable role="link" onPress={() => open({ cosmeticTab: '' })} style={styles.card}>
        <View style={styles.frame}>
          <CachedImage
            source={attachWebCache({ uri: getGoodsRepImage(shopId, goodsNo, cosmetic.optionImageFileName) })}
            style={styles.picture}
          />
          <View style={[StyleSheet.absoluteFill, styles.tint]} />
        </View>
        <Text numberOfLines={1} style={[font.baseB26, c.gray_800]}>
          {cosmetic.brandName}
        </Text>
        <Text numberOfLines={1} style={[font.baseR26, c.gray_800]}>
          {cosmetic.productName}
        </Text>
        <View style={styles.option}>
          {!!colorName && <CosmeticOptionIcon option={{ name: colorName, color: colorCode, imageUri }} />}
        </View>
      </Pressable>
      <View style={layout.flexRow}>
        <BarButton
          small
          look="outline"
          label={t('search/cosmetics/button/review')}
          onPress={() => open({ cosmeticTab: 'rozozaReview', place: 'Versus_review' })}
        />
      </View>
    </View>
  );
}

/**
 * The position serves as key because the same product could stand on both sides with different
 * options. The versus mark comes last so that it is painted over the cards, and it lets touches
 * through to them.
 */
export const BattleItem = ({ item, versusId }: { item: BattleMatch; versusId: number }) => (
  <View style={styles.match}>
    <Text role="heading" style={[font.baseB34, c.gray_800, styles.centred]}>
      {item.title}
    </Text>
    <View style={styles.rivals}>
      {item.cosmeticList.map((cosmetic, side) => (
        <EventCosmetic key={side} cosmetic={cosmetic} versusId={versusId} />
      ))}
      <View style={styles.versus}>
        <Image source={images.img_vs} style={styles.mark} />
      </View>
    </View>
  </View>
);

/**
 * The sizes depend on each other. The mark's top of 70 centres its 28 high picture on the 168 high
 * frame: (168 - 28) / 2 = 70. At the header's width of 360, the padding leaves 320, two cards of
 * 140 leave a gap of 40, and the 48 wide mark overlaps each card by 4.
 */
const styles = StyleSheet.create({
  header: { ...bg.gray_50, width: unit2x(360), height: unit2x(210) },
  cover: {
    gap: unit2x(8),
    paddingTop: unit2x(77),
    paddingHorizontal: unit2x(12),
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  centred: { textAlign: 'center' },
  match: { gap: unit2x(18), paddingHorizontal: unit2x(20), paddingVertical: unit2x(28) },
  rivals: { flexDirection: 'row', justifyContent: 'space-between' },
  versus: {
    position: 'absolute',
    top: unit2x(70),
    right: 0,
    left: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  mark: { width: unit2x(48), height: unit2x(28) },
  cosmetic: { width: unit2x(140), gap: unit2x(10), justifyContent: 'space-between' },
  card: { gap: unit2x(3) },
  frame: {
    ...layout.center,
    height: unit2x(168),
    marginBottom: unit2x(6),
    borderRadius: unit2x(8),
    overflow: 'hidden',
  },
  picture: { width: unit2x(140), height: unit2x(140) },
  tint: { backgroundColor: 'rgba(0,0,0,0.02)' },
  option: { minHeight: unit2x(14) },
});
