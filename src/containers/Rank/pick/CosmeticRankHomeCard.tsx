/*
 * Draws a ranked cosmetic as an upright card: the picture, then rank and heart, a line, and the
 * texts. Parts and presses are those of the ranking rows, but the hook is told that the card is on
 * the Pick, which changes the logs and the type given to the matching screen.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Blank, Separator } from '@/components/Layout';
import { HeartButton } from '@/entities/cosmetic/HeartButton';
import { memo } from '@/platform/memo';
import { color, font, unit2x } from '@/theme';
import type { RankCategorySelection } from '../constants';
import { CosmeticTexts, GoodsPicture, hasStarBlock, MatchingFlag } from '../cosmetics/parts';
import { useDefaultRankItem } from '../cosmetics/useDefaultRankItem';
import type { RankItem } from '../ranking/converters';

interface CosmeticRankHomeCardProps {
  item: RankItem;
  rankNumber: number;
  /** The ranking that the card is an extract of. */
  mainCategoryId: string;
  /**
   * Serves the logs and the sticker for likes, while mainCategoryId only settles whether the
   * rating shows.
   */
  selection: RankCategorySelection;
}

/** Design points below the texts of a card without stars, and how many at any card's foot take no press. */
const WITHOUT_STARS = 40;
/**
 * These 20 are the card's margin, outside the pressable. A card without stars gets the other 40 -
 * 20 = 20 as a blank inside it, where a press still opens the cosmetic.
 */
const UNTOUCHED = 20;

/**
 * The same for all cards, so one object is enough.
 */
const onPick = { isRankHome: true };

/** A ranked cosmetic in a strip of the Pick. */
export const CosmeticRankHomeCard = memo(function CosmeticRankHomeCard({
  item,
  rankNumber,
  mainCategoryId,
  selection,
}: CosmeticRankHomeCardProps) {
  const presses = useDefaultRankItem(rankNumber, item, selection, onPick);
  // The flag is placed from the corner of the card. That is also the corner of the picture, as
  // long as the card has no padding and the picture comes first.
  return (
    <Pressable role="link" onPress={presses.onPressCosmeticBox} style={styles.card}>
      <GoodsPicture uri={item.goodsImage} style={styles.picture} />
      {item.isPossibleCosmeticMatching && (
        <MatchingFlag size={unit2x(22)} onPress={presses.onPressMatching} />
      )}
      <View style={styles.rankRow}>
        <Text style={styles.rank}>{rankNumber}</Text>
        <HeartButton item={item} size={unit2x(18)} onPress={presses.onPressLikeIcon} />
      </View>
      <Separator color={color.gray_150} customStyle={styles.line} />
      <CosmeticTexts item={item} rankType={mainCategoryId} onPressReviews={presses.onPressReviews} />
      {!hasStarBlock(item, mainCategoryId) && <Blank size={unit2x(WITHOUT_STARS - UNTOUCHED)} />}
    </Pressable>
  );
});

/**
 * The picture isn't filled, so a square one is fitted into the frame of 140 by 168 as 140 by 140,
 * with 14 free above and below.
 */
const styles = StyleSheet.create({
  card: { width: unit2x(140), marginBottom: unit2x(UNTOUCHED) },
  picture: { width: unit2x(140), height: unit2x(168), borderRadius: unit2x(5) },
  rankRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: unit2x(8),
  },
  rank: { ...font.baseB32, color: color.black3 },
  line: { marginVertical: unit2x(6) },
});
