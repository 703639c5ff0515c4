/*
 * Draws one cosmetic as a pressable row: picture, name, option and whatever the caller places
 * above the name or at the right end. The id of the goods is split to find the pictures, while the
 * option number decides whether an option line appears. Navigation is left to the caller.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { CosmeticOptionIcon } from '@/entities/cosmetic/CosmeticOptionIcon';
import { getOptionColor } from '@/entities/cosmetic/goods';
import { GoodsImage } from '@/entities/cosmetic/GoodsImage';
import { t } from '@/store/texts';
import { getGoodsChasuColorUrl, getProductImgUri } from '@/store/urls/content';
import { c, font, layout, unit2x } from '@/theme';
import type { TrendGoods } from '../trend';
import { campaignTags, piecesOf } from './goods';

/**
 * A type without an entry in campaignTags draws nothing.
 */
export const CampaignTag = ({ trendType }: { trendType: string }) =>
  campaignTags[trendType] && (
    <Image
      role="img"
      aria-label={t(`trend/tag/${trendType}`)}
      source={campaignTags[trendType]}
      style={styles.tag}
    />
  );

/**
 * The option's mark is either a picture or a colour, never both: hasChip selects the picture,
 * otherwise rgbCd gives the colour. With neither, only the name is passed.
 */
const CosmeticOption = ({ goods, hasChip }: { goods: TrendGoods; hasChip: boolean }) => (
  <CosmeticOptionIcon
    optionNameStyle={[font.baseR24, c.gray_400]}
    option={{
      name: goods.optionNm ?? '',
      imageUri: hasChip ? getGoodsChasuColorUrl(...piecesOf(goods), goods.option ?? 0) : undefined,
      color: !hasChip && goods.rgbCd ? getOptionColor(goods.rgbCd) : undefined,
    }}
  />
);

interface CosmeticItemProps {
  goods: TrendGoods;
  /**
   * Runs for a press anywhere on the row that no child takes for itself.
   */
  onClickNavigate: () => void;
  /** Pictures the option where it has a picture of its own. */
  showsOptionImage?: boolean;
  /** Whether the option's colour is a picture. */
  hasChip?: boolean;
  /** Stands above the name: a tag or the brand. */
  head?: ReactNode;
  /** Stands at the right end. */
  children?: ReactNode;
  /**
   * Bold unless the caller turns it off.
   */
  isNameBold?: boolean;
}

/** The row of a cosmetic in campaigns, magazines and applications. */
export function CosmeticItem({
  goods,
  onClickNavigate,
  showsOptionImage,
  hasChip = !!goods.colorImg,
  head,
  children,
  isNameBold = true,
}: CosmeticItemProps) {
  // The pieces stay strings because picture names need them as written: "007_0012" gives "007" and
  // "0012", where parsed numbers would lose the zeros.
  const [shopId, goodsNo] = piecesOf(goods);
  // Zero stands for goods without an option, and the option line is then left out.
  const option = goods.option ?? 0;
  return (
    <Pressable role="link" hitSlop={layout.hitSlop} onPress={onClickNavigate} style={styles.row}>
      <View style={styles.frame}>
        {showsOptionImage ? (
          <GoodsImage
            shopId={shopId}
            goodsNo={goodsNo}
            chasu={option}
            chasuImg={goods.chasuImg}
            imgStyle={styles.picture}
          />
        ) : (
          <CachedImage source={{ uri: getProductImgUri(shopId, goodsNo) }} style={styles.picture} />
        )}
      </View>
      <View style={styles.words}>
        {head}
        <Text numberOfLines={2} style={[isNameBold ? font.baseB28 : font.baseR28, c.gray_800]}>
          {goods.name}
        </Text>
        {option > 0 && <CosmeticOption goods={goods} hasChip={hasChip} />}
      </View>
      {children}
    </Pressable>
  );
}

/**
 * The frame clips its content, otherwise the square picture would cover the rounded corners.
 */
const styles = StyleSheet.create({
  row: { ...layout.flexRow, gap: unit2x(12) },
  frame: { ...layout.thumbBorder, borderRadius: unit2x(6), overflow: 'hidden' },
  picture: { width: unit2x(72), height: unit2x(72) },
  words: { flex: 1, gap: unit2x(4) },
  tag: { width: unit2x(46), height: unit2x(20) },
});
