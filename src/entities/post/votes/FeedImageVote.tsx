/*
 * Draws a vote between two photos at most, with its footer. The cards and the footer read the same
 * `useVote` result, so a press on a card marks it and also makes the footer's submit button ready.
 * Without a mode nothing is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { debounceShortTime } from '@/store/utils/debounce';
import { color, unit2x } from '@/theme';
import type { ImageChoice } from '../unpack';
import { Choice, People, VoteFooter, VoteMark } from './parts';
import { countVoters, HIGHLIGHT, useVote, type VoteProps } from './vote';

type LabelProps = { isHighlight: boolean; count: number; countVisible: boolean; short?: boolean };

/**
 * The number of people needs both visible results and a wide card; a narrow card keeps the mark
 * alone.
 */
const Label = ({ isHighlight, count, countVisible, short }: LabelProps) => (
  <View style={styles.label}>
    <VoteMark isChecked={isHighlight} isFaint={countVisible} short={short} />
    {countVisible && !short && <People count={count} />}
  </View>
);

interface FeedImageVoteProps extends VoteProps<ImageChoice> {
  /** "low" names the photos by their shortened labels. */
  labelHeight?: 'auto' | 'high' | 'low';
}

/**
 * `labelHeight` changes only the accessible name of a card. An empty label falls back to the
 * photo's number, counted from 1.
 */
export function FeedImageVote({ labelHeight = 'auto', ...props }: FeedImageVoteProps) {
  // Stands before the early return, because hooks have to run in the same order on every render.
  const vote = useVote(props, debounceShortTime());
  if (!props.mode) return null;
  // Choices after the second are neither drawn nor counted in the footer's sum.
  const shown = props.votes?.slice(0, 2) ?? [];

  return (
    <View style={styles.block}>
      <View style={styles.cards}>
        {shown.map(({ imageSource, label, truncatedLabel, count }, index) => {
          const labelHighlight = vote.marked === index;
          return (
            <Choice
              key={index}
              name={(labelHeight === 'low' ? truncatedLabel : label) || t('feed/photoNumber', index + 1)}
              isChecked={labelHighlight}
              onClick={vote.choose && (() => vote.choose?.(index))}
              style={[styles.card, props.short && styles.shortCard, labelHighlight && styles.highlight]}
            >
              <CachedImage source={imageSource} style={styles.photo} />
              <Label
                isHighlight={labelHighlight}
                count={count}
                countVisible={vote.countVisible !== 'hidden'}
                short={props.short}
              />
            </Choice>
          );
        })}
      </View>
      <VoteFooter {...props} kind="image" vote={vote} voters={countVoters(shown)} />
    </View>
  );
}

/**
 * The photo is a square as wide as its card, and the label fills the rest: 150 - 110 = 40 units on
 * a full card, 86 - 60 = 26 on a short one.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', maxWidth: '100%' },
  cards: { flexDirection: 'row', gap: unit2x(12) },
  card: {
    width: unit2x(110),
    height: unit2x(150),
    borderRadius: unit2x(10),
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  shortCard: { width: unit2x(60), height: unit2x(86) },
  highlight: { backgroundColor: HIGHLIGHT },
  photo: { width: '100%', aspectRatio: 1, backgroundColor: color.gray_50 },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: unit2x(4) },
});
