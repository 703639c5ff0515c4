/*
 * Holds the pieces that the text and image votes share: the mark, the number of people, the
 * pressable choice and the footer. The footer gets the same `useVote` result as the choices and
 * hands its `submit`, `revote` and `canSubmit` to the buttons. All buttons are one pill with
 * different labels and looks.
 */
import type { ReactNode } from 'react';
import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ActivitySpinner } from '@/components/Loading';
import { t } from '@/store/texts';
import { c, color, font, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { useVote, VoteProps } from './vote';

interface PillProps {
  /**
   * A key for `t`, not the words themselves; `Pill` translates it.
   */
  label: string;
  onClick?: () => void;
  isShortButton?: boolean;
  /** A spinner stands in the label's place. */
  isBusy?: boolean;
  /**
   * Each value is also the name of an entry in `styles`, so a new look needs a style of the same
   * name.
   */
  look?: 'outlined' | 'ready' | 'waiting';
}

/**
 * A busy or waiting pill takes no presses. The accessible name stays while the spinner hides the
 * text. A short pill is 125 units wide, a long one fills its row.
 */
const Pill = ({ label, onClick, isShortButton = true, isBusy, look = 'outlined' }: PillProps) => (
  <Pressable
    role="button"
    aria-label={t(label)}
    disabled={isBusy || look === 'waiting'}
    onPress={onClick}
    style={[styles.pill, styles[look], isShortButton ? styles.short : styles.long]}
  >
    {isBusy ? (
      <ActivitySpinner color={look === 'ready' ? color.white : color.black6} />
    ) : (
      <Text style={[styles.pillText, look === 'ready' && c.white]}>{t(label)}</Text>
    )}
  </Pressable>
);

type ButtonProps = Pick<PillProps, 'onClick' | 'isShortButton' | 'isBusy'>;

/**
 * Waits, greyed and disabled, until a choice is marked.
 */
const SubmitVoteButton = ({ canClick, ...props }: ButtonProps & { canClick: boolean }) => (
  <Pill {...props} label="feed/submitVote" look={canClick ? 'ready' : 'waiting'} />
);
const RevoteButton = (props: ButtonProps) => <Pill {...props} label="feed/revote" />;
const VoteEndButton = (props: ButtonProps) => <Pill {...props} label="modalList/endVote" />;

const FeedVoteTitle = ({
  note,
  lineLimit,
  textStyle,
}: {
  note?: string | null;
  lineLimit?: number;
  textStyle?: StyleProp<TextStyle>;
}) => (
  <Text numberOfLines={lineLimit} style={[styles.note, textStyle]}>
    {note}
  </Text>
);

interface FooterProps extends VoteProps<unknown> {
  vote: ReturnType<typeof useVote>;
  /**
   * Summed by the caller, since the choices are of unknown type here and their counts can't be
   * read.
   */
  voters: number;
  kind: 'text' | 'image';
}

/** Below the choices: the note of a preview, the sum of an ended vote, or the buttons. */
export function VoteFooter({
  vote,
  voters,
  kind,
  isAnimatable = true,
  isShowResultButton = true,
  ...props
}: FooterProps) {
  const { mode, isComplete, isOwner = false, short } = props;
  // Checked first, so a preview shows its note even when the vote has ended.
  if (!isAnimatable) {
    // Only a text vote changes the size; for images this is false, which a style list ignores. The
    // short style goes before both.
    const size = kind === 'text' && font.baseB30;
    return (
      <FeedVoteTitle
        note={props.note}
        lineLimit={props.lineLimit}
        textStyle={short ? styles.shortNote : size}
      />
    );
  }
  // Comes before the check of `short`, so that narrow cards show the sum of an ended vote too.
  if (isComplete) {
    return (
      <View style={[styles.pill, styles.summary, { width: unit2x(kind === 'text' ? 260 : 170) }]}>
        <Text style={styles.pillText}>{t('feed/vote/end/title', voters)}</Text>
      </View>
    );
  }
  if (!isShowResultButton || short) return null;
  // An owner gets two buttons, and two short ones fill the row exactly: 125 + 10 + 125 = 260.
  // Anyone else has a single button, which takes the whole row under a text vote and stays short
  // under images. The button that ends the vote gets neither value, so it is short and shows no
  // spinner.
  const button = { isShortButton: isOwner || kind === 'image', isBusy: props.isBusy };
  return (
    <View style={styles.buttons}>
      {mode === 'vote' ? (
        <SubmitVoteButton {...button} canClick={vote.canSubmit} onClick={vote.submit} />
      ) : (
        <RevoteButton {...button} onClick={vote.revote} />
      )}
      {isOwner && <VoteEndButton onClick={props.onClickVoteEndBotton} />}
    </View>
  );
}

/**
 * The checked picture wins over `isFaint`, which only pales the empty circles once the results are
 * visible.
 */
export function VoteMark({
  isChecked,
  isFaint,
  short,
}: {
  isChecked: boolean;
  isFaint: boolean;
  short?: boolean;
}) {
  const size = short ? styles.smallMark : styles.mark;
  if (isChecked) return <Image source={images.check_20_selected} style={size} />;
  return <View style={[size, styles.circle, isFaint && styles.faint]} />;
}

export const People = ({ count }: { count: number }) => (
  <Text numberOfLines={1} style={styles.people}>
    {t('numberOfPeople', count)}
  </Text>
);

interface ChoiceProps {
  name: string;
  isChecked: boolean;
  /**
   * Without it the choice is a plain view that has no role, name or checked state.
   */
  onClick?: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A choice takes presses only while it can be chosen; in a list they go to the row around it. */
export const Choice = ({ name, isChecked, onClick, ...props }: ChoiceProps) =>
  onClick ? (
    <Pressable role="radio" aria-label={name} aria-checked={isChecked} onPress={onClick} {...props} />
  ) : (
    <View {...props} />
  );

const styles = StyleSheet.create({
  buttons: {
    width: unit2x(260),
    marginTop: unit2x(10),
    flexDirection: 'row',
    justifyContent: 'center',
    gap: unit2x(10),
  },
  pill: { height: unit2x(40), borderRadius: unit2x(22), alignItems: 'center', justifyContent: 'center' },
  short: { width: unit2x(125) },
  long: { flex: 1 },
  outlined: { borderWidth: 1, borderColor: color.black6 },
  ready: { backgroundColor: color.black6 },
  waiting: { backgroundColor: color.gray_50 },
  summary: { marginTop: unit2x(10), backgroundColor: color.alpha_5 },
  pillText: { ...font.baseB28, color: color.black6 },
  note: { ...font.baseB32, ...line2x(22), marginTop: unit2x(20), textAlign: 'center', color: color.gray_800 },
  shortNote: { ...font.baseR24, ...line2x(16), marginTop: unit2x(10) },
  mark: { width: unit2x(20), height: unit2x(20) },
  smallMark: { width: unit2x(14), height: unit2x(14) },
  circle: { borderRadius: unit2x(10), borderWidth: 1, borderColor: color.black6 },
  faint: { opacity: 0.1 },
  people: { ...font.baseB24, ...line2x(15), color: color.gray_800 },
});
