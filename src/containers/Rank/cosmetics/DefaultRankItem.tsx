/*
 * Draws one row of a cosmetics ranking, from the rank on the left to the heart on the right. The
 * row asks useDefaultRankItem once for all its press handlers and hands them down, so the parts
 * below it only draw. The row as a whole is pressable, and the flag, the rating and the heart lie
 * inside it with handlers of their own.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { HeartButton } from '@/entities/cosmetic/HeartButton';
import { memo } from '@/platform/memo';
import { color, font, unit2x } from '@/theme';
import type { RankCategorySelection } from '../constants';
import type { RankItem } from '../ranking/converters';
import { CosmeticTexts, GoodsPicture, MatchingFlag } from './parts';
import { useDefaultRankItem } from './useDefaultRankItem';

interface DefaultRankItemProps {
  rankNumber: number;
  item: RankItem;
  selectedCategories: RankCategorySelection;
}

/** A cosmetic in its ranking. */
export const DefaultRankItem = memo(function DefaultRankItem({
  rankNumber,
  item,
  selectedCategories,
}: DefaultRankItemProps) {
  // The fourth argument is left out, so isRankHome stays false and presses count as made in a full
  // ranking, not on the Pick.
  const presses = useDefaultRankItem(rankNumber, item, selectedCategories);
  return (
    <Pressable role="link" onPress={presses.onPressCosmeticBox} style={styles.row}>
      <Text style={styles.rank}>{rankNumber}</Text>
      <CosmeticRankDefaultCard
        rankItem={item}
        mainCategoryId={selectedCategories.mainCategory}
        onPressMatching={presses.onPressMatching}
        onPressReviews={presses.onPressReviews}
      />
      <HeartButton item={item} size={unit2x(20)} onPress={presses.onPressLikeIcon} />
    </Pressable>
  );
});

interface CardProps {
  rankItem: RankItem;
  /**
   * Settles whether the rating shows: CosmeticTexts leaves it out for the letters in
   * UNITY_SORT_GROUP.
   */
  mainCategoryId: string;
  onPressMatching: () => void;
  onPressReviews: () => void;
}

/**
 * Returns a fragment, so that both parts are direct children of the row. Only there does the flex:
 * 1 of the texts take up the width left between picture and heart.
 */
const CosmeticRankDefaultCard = ({
  rankItem,
  mainCategoryId,
  onPressMatching,
  onPressReviews,
}: CardProps) => (
  <>
    <View>
      <GoodsPicture uri={rankItem.goodsImage} style={styles.picture} />
      {rankItem.isPossibleCosmeticMatching && <MatchingFlag size={unit2x(20)} onPress={onPressMatching} />}
    </View>
    <CosmeticTexts
      item={rankItem}
      rankType={mainCategoryId}
      onPressReviews={onPressReviews}
      style={styles.texts}
    />
  </>
);

/**
 * The fixed width of the rank keeps the pictures of all rows in one column, for rank 1 as for rank
 * 100.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: unit2x(15),
    paddingBottom: unit2x(20),
    backgroundColor: color.white,
  },
  rank: { ...font.baseB32, width: unit2x(46), textAlign: 'center', color: color.black3 },
  picture: { width: unit2x(104), height: unit2x(104), borderRadius: unit2x(4) },
  texts: { flex: 1, marginHorizontal: unit2x(14) },
});
