/*
 * Draws a cosmetic as a tile that opens its page: the picture first, then the names, shade,
 * efficacies, hashtags and rating. ProductLines and ProductRating are separate so that another
 * card can arrange the same product differently, as RecommendBaseReview does. Parts without data
 * are left out, so tiles in a row can differ in height.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { WebCacheImage } from '@/components/Pictures';
import { Names, Rating, Veil } from '@/entities/cosmetic/cardParts';
import { CosmeticOptionIcon } from '@/entities/cosmetic/CosmeticOptionIcon';
import { CosmeticsEfficacy } from '@/entities/cosmetic/CosmeticsEfficacy';
import { OPTION_TYPE, type MatchingCardProduct } from '@/entities/matching/cardProduct';
import { moveToLink } from '@/shared/links';
import { color, font, unit2x } from '@/theme';
import { hashtags } from './parts';

/** Names, shade and efficacies, one below the other. */
export function ProductLines({ product }: { product: MatchingCardProduct }) {
  // The defaults replace undefined only; a null brand or name would be passed on as it is.
  const { brandName = '', name = '', optionName, optionColor, efficacyList } = product;
  // An RGB option is painted from its value. Any other type, or no optionColor at all, goes the
  // image way, where the value serves as the picture's address and may be undefined.
  const swatch =
    optionColor?.type === OPTION_TYPE.RGB ? { color: optionColor.value } : { imageUri: optionColor?.value };
  return (
    <>
      <Names brandName={brandName} name={name} lines={1} />
      {!!optionName && (
        <CosmeticOptionIcon
          option={{ name: optionName, ...swatch }}
          iconStyle={styles.swatch}
          optionNameStyle={styles.grey}
        />
      )}
      {efficacyList?.length > 0 && <CosmeticsEfficacy efficacy={efficacyList.join(',')} />}
    </>
  );
}

/**
 * The score comes multiplied by ten: "47" is shown as 4.7 and "50" as 5.0. The count has to be a
 * string, because its length decides: "999" stays, while "1000" has four characters and becomes
 * "999+".
 */
export const ProductRating = ({
  product: { reviewScore, reviewCount },
}: {
  product: MatchingCardProduct;
}) => (
  <Rating
    rate={(Number(reviewScore) / 10).toFixed(1)}
    count={reviewCount.length > 3 ? '999+' : reviewCount}
  />
);

interface DefaultCosmeticCardProps {
  data: MatchingCardProduct;
  /** Travels to the cosmetic's page, for its analytics. */
  logProperty: Record<string, string>;
}

/**
 * Callers pass one constant logProperty for all their tiles, so each press hands moveToLink a
 * fresh copy. A product without a link ignores the press.
 */
export const DefaultCosmeticCard = ({ data, logProperty }: DefaultCosmeticCardProps) => (
  <Pressable
    role="link"
    style={styles.card}
    onPress={() => data.link && moveToLink(data.link, { ...logProperty })}
  >
    <View style={styles.picture}>
      <WebCacheImage source={{ uri: data.imageUrl }} style={StyleSheet.absoluteFill} />
      <Veil />
    </View>
    <ProductLines product={data} />
    {data.tagList?.length > 0 && (
      <Text numberOfLines={1} style={styles.grey}>
        {hashtags(data.tagList.slice(0, 2))}
      </Text>
    )}
    {Number(data.reviewCount) > 0 && <ProductRating product={data} />}
  </Pressable>
);

const styles = StyleSheet.create({
  card: { width: unit2x(136), gap: unit2x(3) },
  picture: { height: unit2x(136), marginBottom: unit2x(5), borderRadius: unit2x(10), overflow: 'hidden' },
  swatch: { width: unit2x(12), height: unit2x(12), borderRadius: unit2x(6) },
  grey: { ...font.baseR24, color: color.gray_400 },
});
