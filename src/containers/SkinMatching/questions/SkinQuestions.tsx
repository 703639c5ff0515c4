/*
 * Asks the second questionnaire as a deck of cards and ends with the year of birth. One shared
 * value, scrollingIndex, says where the deck stands, and each card derives its own position from
 * it, while `current` names the card that takes presses. Answers, swipes and the back button all
 * go through moveTo, which keeps the deck between the first card and the first open question. The
 * last card calls `complete`, which hands the answers on.
 */
import { useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { Easing, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { graphqlApi } from '@/api/graphql';
import { amplitudeLogger } from '@/api/logging/analytics';
import { getUserAgeGroup } from '@/entities/person/ageGroup';
import { useOnMount } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { layout, windowH } from '@/theme';
import { ANSWER_BLUE, Caption, CloseButton, ENTRY, once, riseFrom, transitionTime } from '../parts';
import { withAnswer } from './Answers';
import { BirthYearItem, ImageQuestionItem, TextQuestionItem, type BirthYearProps } from './cards';
import { DragPanel } from './DragPanel';
import type { QuestionnaireProps } from './SelfQuestions';

const rising = once(riseFrom(50), ENTRY, 1000);
/**
 * Fades from 93%, at 800 + 2790 = 3590 ms, while the first card is already on its way: that one
 * starts at 2620 ms and travels for 1500.
 */
const passing = once(
  { from: { opacity: 0 }, '27%': { opacity: 1 }, '93%': { opacity: 1 }, to: { opacity: 0 } },
  ENTRY,
  3000,
);

/** A deck of cards that travel upwards: the questions, and last the year of birth. */
export function SkinQuestions({
  questions,
  birthYear,
  onComplete,
  onClickClose,
}: QuestionnaireProps & BirthYearProps) {
  // At -1 the deck stands one step before the first card, which leaves room for the introduction.
  const scrollingIndex = useSharedValue(-1);
  // The window's height serves until the layout is known; a reported height of 0 is ignored.
  const [parentHeight, setParentHeight] = useState(windowH);
  const [answers, setAnswers] = useState<number[]>([]);
  const [current, setCurrent] = useState(0);
  useOnMount(() => scrollingIndex.set(withDelay(1920 + transitionTime, withTiming(0, { duration: 1500 }))));

  // With two answers given, a target of 5 becomes 2, the first open question. Once all are
  // answered, the limit equals the number of questions, which is the place of the birth year card.
  // `current` changes at once, so the target card takes presses while it is still moving.
  function moveTo(target: number, lastOpen = answers.length) {
    const index = Math.min(lastOpen, Math.max(0, target));
    setCurrent(index);
    scrollingIndex.set(withTiming(index, { duration: 1000, easing: Easing.linear }));
  }
  // Reads the live position, which may lie between cards: at 1.4 this aims for 3 and movePrev for
  // 1, before moveTo applies its limits.
  const moveNext = () => moveTo(Math.ceil(scrollingIndex.get() + 1));
  const movePrev = () => moveTo(Math.ceil(scrollingIndex.get() - 1));

  // Passes the new length along, since `answers` isn't updated until the next render; with the old
  // length the deck would stay on the card just answered.
  function answer(place: number, chosen: number) {
    const given = withAnswer(answers, place, chosen);
    setAnswers(given);
    moveTo(place + 1, given.length);
  }

  // Can't be pressed before all questions are answered, as moveTo doesn't let the deck get here
  // earlier. A missing or unchanged year is not sent.
  function complete(year?: number) {
    if (year && year !== birthYear) {
      amplitudeLogger.setUserProfile({ birthYear: year, ageGroup: getUserAgeGroup(year) });
      // The result doesn't need it, so nobody waits for it.
      void graphqlApi.updateUserCollectionKey('birth', String(year));
    }
    onComplete(answers);
  }

  const placeOf = (index: number) => ({ index, scrollingIndex, parentHeight, isCurrent: index === current });
  return (
    <DragPanel
      style={styles.page}
      onSwipeUp={moveNext}
      onSwipeDown={movePrev}
      onLayout={({ nativeEvent }) => setParentHeight(nativeEvent.layout.height || parentHeight)}
    >
      <Animated.View style={[styles.introduction, rising]}>
        <Animated.View style={passing}>
          <Caption title={t('skinMatching/skin/title')} desc={t('skinMatching/skin/desc')} />
        </Animated.View>
      </Animated.View>
      {questions.map((question, index) => {
        // One answer with an icon is enough for the picture card.
        const Item = question.answers.some(({ icon }) => icon) ? ImageQuestionItem : TextQuestionItem;
        return (
          <Item
            key={index}
            place={placeOf(index)}
            max={questions.length}
            question={question}
            answeredIndex={answers[index]}
            onClickAnswer={(chosen) => answer(index, chosen)}
            isVisiblePrev={index > 0}
            onClickPrev={movePrev}
          />
        );
      })}
      <BirthYearItem place={placeOf(questions.length)} birthYear={birthYear} onComplete={complete} />
      <CloseButton onPress={onClickClose} />
    </DragPanel>
  );
}

const styles = StyleSheet.create({
  // "clip": a browser would scroll a hidden overflow to whichever card gets the focus.
  page: {
    flex: 1,
    overflow: 'hidden',
    overflowY: 'clip',
    overflowX: 'clip',
    backgroundColor: ANSWER_BLUE,
    touchAction: 'none',
  } as ViewStyle,
  introduction: { ...StyleSheet.absoluteFill, ...layout.center, pointerEvents: 'none' },
});
