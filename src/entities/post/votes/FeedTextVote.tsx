/*
 * Draws a vote between texts as a column of rows with a footer below. `useVote` supplies the
 * marked row, the press handler and the visibility of the results; once they are visible, a bar
 * behind each row shows its share of the votes. The rows and the footer share that one result, so
 * choosing a row also makes the submit button ready.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, line2x, unit2x } from '@/theme';
import type { TextChoice } from '../unpack';
import { Choice, People, VoteFooter, VoteMark } from './parts';
import { countVoters, HIGHLIGHT, MOST_CHOICES, useVote, type CountVisible, type VoteProps } from './vote';

/**
 * The width holds the share and stays fixed, while `scaleX` does the growing: the native driver
 * can animate transforms but not widths.
 */
function Progress({ percentage, visible }: { percentage: number; visible: CountVisible }) {
  // Read only on mount. A row mounts its bar when the results appear, so an animated bar starts at
  // 0 and a still one at its full length.
  const [grown] = useState(() => new Animated.Value(visible === 'animate' ? 0 : 1));
  useEffect(() => {
    const growth = Animated.timing(grown, { toValue: 1, duration: 600, useNativeDriver: true });
    if (visible === 'animate') growth.start();
    // Stops the growth when the bar leaves the screen or `visible` changes.
    return growth.stop;
  }, [grown, visible]);
  return (
    <Animated.View style={[styles.bar, { width: `${percentage * 100}%`, transform: [{ scaleX: grown }] }]} />
  );
}

interface VoteItemProps extends TextChoice {
  isChecked: boolean;
  percentage: number;
  countVisible: CountVisible;
  lineLimit?: number;
  short?: boolean;
  onClick?: () => void;
}

function VoteItem({
  label,
  count,
  isChecked,
  percentage,
  countVisible,
  lineLimit = 3,
  short,
  onClick,
}: VoteItemProps) {
  // Hidden results leave out both the bar and the number of people. A short row drops the number
  // but keeps its bar.
  const showsResult = countVisible !== 'hidden';
  return (
    <Choice
      name={label}
      isChecked={isChecked}
      onClick={onClick}
      style={[styles.row, short && styles.shortRow]}
    >
      {showsResult && <Progress percentage={percentage} visible={countVisible} />}
      <View style={[styles.content, short && styles.shortContent]}>
        <VoteMark isChecked={isChecked} isFaint={showsResult} short={short} />
        <View style={styles.words}>
          {showsResult && !short && <People count={count} />}
          <Text numberOfLines={lineLimit} style={[styles.label, short && font.baseR22]}>
            {label}
          </Text>
        </View>
      </View>
    </Choice>
  );
}

export function FeedTextVote(props: VoteProps<TextChoice>) {
  const vote = useVote(props, debounceDefaultTime());
  if (!props.mode) return null;
  const votes = props.votes ?? [];
  const shown = votes.slice(0, MOST_CHOICES);
  // The shares are taken of this sum: 3 of 12 voters give 0.25 and a bar of 25%. While nobody has
  // voted, `total &&` gives 0, where a division would give NaN.
  const total = countVoters(votes);

  return (
    <View style={styles.block}>
      <View style={styles.rows}>
        {shown.map((choice, index) => (
          <VoteItem
            key={index}
            {...choice}
            isChecked={vote.marked === index}
            percentage={total && choice.count / total}
            countVisible={vote.countVisible}
            lineLimit={props.lineLimit}
            short={props.short}
            onClick={vote.choose && (() => vote.choose?.(index))}
          />
        ))}
      </View>
      <VoteFooter {...props} kind="text" vote={vote} voters={countVoters(shown)} />
    </View>
  );
}

/**
 * The bar lies absolutely behind the content and grows from the left because of its
 * `transformOrigin`. The row's hidden overflow cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', maxWidth: '100%' },
  rows: { gap: unit2x(10) },
  row: {
    width: unit2x(260),
    minHeight: unit2x(40),
    justifyContent: 'center',
    borderRadius: unit2x(20),
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  shortRow: { width: unit2x(138), minHeight: unit2x(30) },
  bar: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    transformOrigin: 'left',
    backgroundColor: HIGHLIGHT,
  },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(10),
    paddingHorizontal: unit2x(10),
    paddingVertical: unit2x(4),
  },
  shortContent: { gap: unit2x(8), paddingHorizontal: unit2x(8) },
  words: { flex: 1 },
  label: { ...font.baseR26, ...line2x(17), color: color.gray_800 },
});
