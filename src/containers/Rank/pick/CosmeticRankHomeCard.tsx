import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Layout';
import { color, font, unit2x } from '@/theme';
import { UNITY_SORT_GROUP, type RankCategorySelection } from '../constants';
import { HeartButton } from '../cosmetics/HeartButton';
import { GoodsPicture, MatchingFlag, OptionLine, StarBlock } from '../cosmetics/parts';
import { useDefaultRankItem } from '../cosmetics/useDefaultRankItem';
import type { RankItem } from '../ranking/converters';

interface CosmeticRankHomeCardProps {
  item: RankItem;
  rankNumber: number;
  /** The ranking that the card is an extract of. */
  selection: RankCategorySelection;
}

const onPick = { isRankHome: true };

/** A ranked cosmetic in a strip of the Pick. */
export const CosmeticRankHomeCard = memo(function CosmeticRankHomeCard({
  item,
  rankNumber,
  selection,
}: CosmeticRankHomeCardProps) {
  const presses = useDefaultRankItem(rankNumber, item, selection, onPick);
  const isRated = item.starRate > 0 && !UNITY_SORT_GROUP.includes(selection.mainCategory);
  return (
    <Pressable role="link" onPress={presses.onPressCosmeticBox} style={styles.card}>
      <GoodsPicture isFilled uri={item.goodsImage} style={styles.picture} />
      {item.isPossibleCosmeticMatching && (
        <MatchingFlag size={unit2x(22)} onPress={presses.onPressMatching} />
      )}
      <View style={styles.rankRow}>
        <Text style={styles.rank}>{rankNumber}</Text>
        <HeartButton item={item} size={unit2x(18)} onPress={presses.onPressLikeIcon} />
      </View>
      <Separator color={color.gray_150} customStyle={styles.line} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.brand}>
          {item.brandName}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {item.goodsName}
        </Text>
        {item.option && <OptionLine option={item.option} />}
      </View>
      {isRated && <StarBlock item={item} onPress={presses.onPressReviews} />}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: { width: unit2x(140) },
  picture: { width: unit2x(140), height: unit2x(168), borderRadius: unit2x(5) },
  rankRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: unit2x(8),
  },
  rank: { ...font.baseB32, color: color.black3 },
  line: { marginVertical: unit2x(6) },
  texts: { rowGap: unit2x(3), marginBottom: unit2x(4) },
  brand: { ...font.baseB26, color: color.black3 },
  name: { ...font.baseR26, color: color.gray_800 },
});
