import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { csvToArray } from '@/store/utils/parse';
import { bg, c, color, font, line2x, unit2x } from '@/theme';
import { CONVERT_REVIEW_TITLE } from '../record';

interface ReviewEvaluationsProps {
  /** The names of the cosmetic's detail items, joined by commas. */
  scoreName: string | null | undefined;
  scores: readonly number[] | null | undefined;
  isDark?: boolean;
}

/** The detail items that the writer has voted on, each with the word for the vote. */
export const votesOf = ({ scoreName, scores }: ReviewEvaluationsProps) =>
  csvToArray(scoreName).flatMap((name, index) => {
    const vote = CONVERT_REVIEW_TITLE[scores?.[index] ?? 0];
    return vote ? [{ name, vote: t(`rozozaReview/${vote}`) }] : [];
  });

/** The writer's detail votes beside their names. */
export function ReviewEvaluations({ isDark, ...review }: ReviewEvaluationsProps) {
  const votes = votesOf(review);
  return votes.length ? (
    <View style={[styles.box, isDark && bg.gray_900]}>
      {votes.map(({ name, vote }) => (
        <Text key={name} style={[styles.name, isDark && c.gray6]}>
          {name} <Text style={[font.baseM24, isDark ? c.white : c.gray_800]}>{vote}</Text>
        </Text>
      ))}
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: unit2x(14),
    paddingHorizontal: unit2x(12),
    paddingVertical: unit2x(8),
    borderRadius: unit2x(5),
    backgroundColor: color.gray_10,
  },
  name: { ...font.baseR24, ...line2x(20), color: color.gray_400 },
});
