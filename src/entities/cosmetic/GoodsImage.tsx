import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewProps } from 'react-native';
import { CachedImage } from '@/components/Pictures/CachedImage';
import { COSMETIC_OPTION_IMAGE } from '@/store/constants/app';
import { getGoodsChasuUrl, getProductImgUri } from '@/store/urls/content';
import { attachWebCache } from '@/store/webCache';
import type { CosmeticId } from './identity';

export type Id = string | number;

interface GoodsImageProps {
  shopId: Id;
  goodsNo: Id;
  /** The option; 0 stands for the whole cosmetic. */
  chasu?: Id;
  /** "Y" when the option has a picture of its own. */
  chasuImg?: string | null;
  imgStyle?: StyleProp<ImageStyle>;
}

/** The picture of a cosmetic, or of its option where that has one. */
export const GoodsImage = ({ shopId, goodsNo, chasu = 0, chasuImg, imgStyle }: GoodsImageProps) => {
  const uri =
    chasuImg === COSMETIC_OPTION_IMAGE
      ? getGoodsChasuUrl(shopId, goodsNo, chasu)
      : getProductImgUri(shopId, goodsNo);
  return <CachedImage source={attachWebCache({ uri, priority: 'low' as const })} style={imgStyle} />;
};

interface CosmeticsIconProps extends ViewProps {
  cosmeticsId: CosmeticId;
}

/** The option's picture over the cosmetic's, which shows where the option has none. */
export const CosmeticsIcon = ({ cosmeticsId, style, ...props }: CosmeticsIconProps) => {
  const { shopId, goodsNo, chasu } = cosmeticsId;
  return (
    <View {...props} style={[styles.clipped, style]}>
      <CachedImage
        source={attachWebCache({ uri: getProductImgUri(shopId, goodsNo) })}
        style={StyleSheet.absoluteFill}
      />
      <CachedImage
        source={attachWebCache({ uri: getGoodsChasuUrl(shopId, goodsNo, chasu) })}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
};

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
