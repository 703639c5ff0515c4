/*
 * Builds the cards of the deck: questions with bars, questions with pictures, and the year of
 * birth. Carrier positions all three from the shared scrollingIndex, so they travel without a new
 * render for each frame. The question cards pass presses straight to the page and keep nothing,
 * whereas BirthYearItem holds the wheel's year itself until the button is pressed.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { Button } from '@/components/HomeBlock/Button';
import { BirthYear } from '@/entities/person/beautyProfile/BirthYear';
import { outOfReach } from '@/platform/focus';
import { getOffsetYear } from '@/store/dates';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { ANSWER_BLUE } from '../parts';
import { Answers, Counter, PrevButton, type PrevProps, type QuestionProps } from './Answers';
import { moveEase, opacityEase } from './curves';

const NEXT_VISIBLE_HEIGHT = unit2x(60);
/**
 * Each leaves the same room above the answers: less 40 of padding, LOW has 336 for four bars and
 * three gaps, 4 × 52 + 3 × 8 = 232, and TALL has 416 for two rows of pictures, 2 × 152 + 8 = 312.
 * Both times 104 remain for head and question.
 */
const [LOW, TALL] = [unit2x(376), unit2x(456)];

interface DeckPlace {
  index: number;
  scrollingIndex: SharedValue<number>;
  parentHeight: number;
  /** Only the card in the middle takes presses. */
  isCurrent: boolean;
}

/**
 * Expects a height that is known beforehand, because the movement is computed from it and not from
 * a measured layout.
 */
function Carrier({
  index,
  scrollingIndex,
  parentHeight,
  isCurrent,
  contentHeight,
  children,
}: DeckPlace & { contentHeight: number; children: ReactNode }) {
  // The difference is 0 for the card in the middle, negative for those still to come and positive
  // for those gone by: at 1.5, card 1 gets 0.5 and card 2 gets -0.5.
  const moved = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: moveEase(scrollingIndex.get() - index, parentHeight, contentHeight, NEXT_VISIBLE_HEIGHT),
      },
    ],
  }));
  // Goes on the inner view, so the text fades while the white card itself stays solid.
  const shown = useAnimatedStyle(() => ({ opacity: opacityEase(scrollingIndex.get() - index) }));
  return (
    <Animated.View
      {...outOfReach(!isCurrent)}
      style={[styles.card, !isCurrent && styles.resting, { height: contentHeight }, moved]}
    >
      <Animated.View style={[styles.content, shown]}>{children}</Animated.View>
    </Animated.View>
  );
}

type QuestionItemProps = QuestionProps & PrevProps & { place: DeckPlace; max: number };

const Head = ({ place, max, isVisiblePrev, onClickPrev }: QuestionItemProps) => (
  <View style={styles.head}>
    <Counter index={place.index + 1} max={max} />
    {isVisiblePrev && <PrevButton onPress={onClickPrev} />}
  </View>
);

/**
 * The question is cut after two lines, as the card can't grow. The debounced handler comes after
 * the spread to replace the plain one, and its hook runs on every render, which React requires.
 */
export const TextQuestionItem = (item: QuestionItemProps) => (
  <Carrier {...item.place} contentHeight={LOW}>
    <Head {...item} />
    <Text numberOfLines={2} style={styles.question}>
      {item.question.question}
    </Text>
    <Answers {...item} shape="bar" onClickAnswer={useDebouncedPress(item.onClickAnswer)} />
  </Carrier>
);

export const ImageQuestionItem = (item: QuestionItemProps) => (
  <Carrier {...item.place} contentHeight={TALL}>
    <Head {...item} />
    <Text style={styles.question}>{item.question.question}</Text>
    <Answers {...item} shape="picture" onClickAnswer={useDebouncedPress(item.onClickAnswer)} />
  </Carrier>
);

export interface BirthYearProps {
  /** Null when the person has named none, undefined as long as that isn't known. */
  birthYear: number | null | undefined;
}

/** Gives no year when it neither was chosen nor can be the first one: it would take the place of the true one. */
export function BirthYearItem({
  place,
  birthYear,
  onComplete,
}: BirthYearProps & { place: DeckPlace; onComplete: (year?: number) => void }) {
  // Stays undefined until the wheel leaves its first year. With 1990 first, a report of 1990
  // changes nothing; after 1985 was chosen, going back to 1990 counts as a choice.
  const [chosen, setChosen] = useState<number>();
  // Starts with a default year, as the true one may not be known yet. Setting it during the render
  // below doesn't loop: in the next pass it equals birthYear.
  const [first, setFirst] = useState(getOffsetYear);
  // A year that comes late turns the wheel, unless the person has.
  if (birthYear && birthYear !== first && chosen === undefined) setFirst(birthYear);

  // The wheel also tells where it was set.
  const choose = (year: number) => setChosen((earlier) => (year === first ? earlier && year : year));
  // With an untouched wheel, an unknown birthYear sends no year, null sends the year on display,
  // which is then stored, and a known year sends itself, which the page recognises as unchanged.
  return (
    <Carrier {...place} contentHeight={TALL}>
      <Text numberOfLines={2} style={[styles.question, styles.last]}>
        {t('skinMatching/skin/birthYear/title')}
      </Text>
      <BirthYear initialYear={first} onSelectYear={choose} />
      <Button
        fill
        round
        containerStyle={styles.done}
        textStyle={font.baseB32}
        onPress={() => onComplete(chosen ?? (birthYear === undefined ? undefined : first))}
      >
        {t('completeSelect')}
      </Button>
    </Carrier>
  );
}

/**
 * Cards all lie at the top, one over the other, and it is the translation in Carrier that spreads
 * them out.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: unit2x(310),
    borderRadius: unit2x(24),
    backgroundColor: color.white,
  },
  resting: { pointerEvents: 'none' },
  content: { flex: 1, justifyContent: 'space-between', padding: unit2x(20) },
  head: { ...layout.flexRow, justifyContent: 'space-between' },
  question: { ...font.baseB36, lineHeight: unit2x(26), color: color.gray_900 },
  last: { marginTop: unit2x(20), textAlign: 'center' },
  done: { height: unit2x(50), backgroundColor: ANSWER_BLUE },
});
