/*
 * Offers two sheets for sorting a post: a radio list of categories and a cloud of hashtag chips.
 * Neither keeps a selection of its own; the parent passes in what is chosen, gets every press
 * through a callback, and has to pass the new choice back before a mark moves. The categories are
 * fixed in the record module, while the hashtags are codes from the app's store and may not be
 * there yet.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { color, font, getBottomSpaceForIPhoneX, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { feedTabEmoji, writeFeedCategoryTab } from './record';

export type HashTag = { key?: string; label: string };

const HASH_TAG_CODE = 10106;
/**
 * The empty list is made outside the selector. Made inside, it would be a new array at every run
 * and look like a changed state.
 */
export const useHashTagCodes = () => useAppSelector((state) => state.commonCode[HASH_TAG_CODE]) ?? [];

interface CategoryListProps {
  /** Places count from 1; they are no room codes. */
  currentCategory?: number;
  onClickCategory: (position: number) => void;
}

/**
 * The default 0 marks no row, because positions start at 1. With the two tabs that
 * writeFeedCategoryTab returns, position 1 is "recent" and position 2 is "concern", so reordering
 * categoryTabList changes what a position means.
 */
export const FeedCategoryModalList = ({ currentCategory = 0, onClickCategory }: CategoryListProps) => (
  <View role="radiogroup" style={styles.sheet}>
    <Text role="heading" style={styles.title}>
      {t('categorySelect')}
    </Text>
    {writeFeedCategoryTab().map(({ key }, index) => {
      // For currentCategory 2 the row at index 1 is marked, as 1 + 1 equals 2.
      const isMarked = index + 1 === currentCategory;
      return (
        <Pressable
          key={key}
          role="radio"
          aria-checked={isMarked}
          onPress={() => onClickCategory(index + 1)}
          style={styles.row}
        >
          <Image source={images[feedTabEmoji[index] ?? 'emo_100_palette']} style={styles.emoji} />
          <Text style={[styles.label, isMarked && font.baseB30]}>{t(`feed/category/${key}`)}</Text>
          {isMarked && <Image source={images.ic_12_checkmark} style={styles.check} />}
        </Pressable>
      );
    })}
  </View>
);

interface HashTagListProps {
  currentFeedHashTag: readonly HashTag[];
  onClickHashTag: (tag: Required<HashTag>) => void;
}

/**
 * A press on a marked chip is reported just like one on an unmarked chip, so the parent decides
 * whether to add or remove the tag. The parent must also keep to hashTagsLimit, which is not
 * checked here.
 */
export function FeedHashTagModalList({ currentFeedHashTag, onClickHashTag }: HashTagListProps) {
  const codes = useHashTagCodes();
  // Without codes the heading is left out too, so no empty sheet appears.
  if (codes.length === 0) return null;
  return (
    <View style={styles.sheet}>
      <Text role="heading" style={styles.title}>
        {t('select/hashTag')}
      </Text>
      <View style={styles.chips}>
        {codes.map(({ cdId, cdNm }) => {
          // Tags are compared by label, since the key of a HashTag is optional.
          const isMarked = currentFeedHashTag.some(({ label }) => label === cdNm);
          return (
            <Pressable
              key={cdId}
              role="checkbox"
              aria-checked={isMarked}
              onPress={() => onClickHashTag({ key: cdNm, label: cdNm })}
              style={[styles.chip, isMarked && styles.markedChip]}
            >
              <Text style={[styles.tag, isMarked && styles.markedTag]}>#{cdNm}</Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * A chip's radius of 18 is half its height of 36, which makes its ends round.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: unit2x(18), paddingBottom: getBottomSpaceForIPhoneX() },
  title: {
    ...font.baseB32,
    ...line2x(44),
    marginVertical: unit2x(20),
    textAlign: 'center',
    color: color.black3,
  },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: unit2x(30) },
  emoji: { width: unit2x(20), height: unit2x(20), marginRight: unit2x(10) },
  label: { ...font.baseR30, color: color.gray_800 },
  check: { width: unit2x(12), height: unit2x(12), marginLeft: unit2x(6) },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: unit2x(8),
    rowGap: unit2x(10),
    marginBottom: unit2x(30),
  },
  chip: {
    height: unit2x(36),
    paddingHorizontal: unit2x(14),
    justifyContent: 'center',
    borderRadius: unit2x(18),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  markedChip: { borderColor: color.primary_pink, backgroundColor: color.primary_pink },
  tag: { ...font.baseR28, color: color.gray_400 },
  markedTag: { color: color.white },
});
