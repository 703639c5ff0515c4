/*
 * Asks the first questionnaire in a row of slides below the front camera's picture. A caption
 * passes first, then the block with the questions slides in from the right. An answer is stored
 * and scrolls to the next slide; the scroll position in turn sets `current`, which drives the
 * counter and decides which slide is within reach. The answer that completes the list hands all of
 * them to onComplete.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { usePermission } from '@/entities/makeupSdk/usePermission';
import { Camera } from '@/platform/camera';
import { outOfReach } from '@/platform/focus';
import { useOnMount } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import type { SkinMatchingQuestion } from '../model/calculator';
import { Caption, CloseButton, ENTRY, once, riseFrom, transitionTime } from '../parts';
import { Answers, Counter, PrevButton, withAnswer, type PrevProps, type QuestionProps } from './Answers';

export interface QuestionnaireProps {
  questions: SkinMatchingQuestion[];
  /**
   * Gets one zero-based answer index for each question, in the order of the questions.
   */
  onComplete: (answers: number[]) => void;
  onClickClose: () => void;
}

/**
 * Slide, block and scroll arithmetic share this width. Paging moves by the width of the scroll
 * view, so a slide of another width would come to rest off centre.
 */
const WIDTH = unit2x(360);
const rising = once(riseFrom(61), ENTRY, 600);
const passing = once(
  { from: { opacity: 0 }, '8%': { opacity: 1 }, '88%': { opacity: 1 }, to: { opacity: 0 } },
  ENTRY,
  2600,
);
/**
 * Begins at 2400 + 700 = 3100 ms, just as the caption starts to fade: that runs from 800 ms for
 * 2600 ms, and its 88% mark lies at 800 + 2288 = 3088 ms.
 */
const sliding = once(
  { from: { transform: [{ translateX: WIDTH }] }, to: { transform: [{ translateX: 0 }] } },
  2400 + transitionTime,
  700,
);

/**
 * Slides that were passed stay mounted next to the current one, so those out of view are put out
 * of reach.
 */
const QuestionItem = ({
  isCurrent,
  isVisiblePrev,
  onClickPrev,
  ...asked
}: QuestionProps & PrevProps & { isCurrent: boolean }) => (
  <View {...outOfReach(!isCurrent)} style={styles.slide}>
    <Text style={styles.question}>{asked.question.question}</Text>
    <Answers {...asked} shape="tile" />
    <View style={styles.foot}>{isVisiblePrev && <PrevButton onPress={onClickPrev} />}</View>
  </View>
);

/** Questions about what one sees in the mirror, which the front camera is. */
export function SelfQuestions({ questions, onComplete, onClickClose }: QuestionnaireProps) {
  // The camera is mounted only once permission is granted. Without it the upper part stays black
  // and the questions can be answered all the same.
  const { permissionStatus, requestPermissions } = usePermission(['CAMERA']);
  useOnMount(requestPermissions);
  const slides = useRef<ScrollView>(null);
  const [answers, setAnswers] = useState<number[]>([]);
  // Set by the scroll handler alone, so swipes and buttons keep the counter right in the same way.
  // Rounding switches at the half: an offset of 0.6 widths already counts as slide 1.
  const [current, setCurrent] = useState(0);
  const snapTo = (place: number) => slides.current?.scrollTo({ x: place * WIDTH });

  // Also handles a changed answer: with [1, 0] given out of three, a new choice at place 0 keeps
  // the length at 2 and scrolls to slide 1, while one at place 2 makes it 3 and completes.
  function answer(place: number, chosen: number) {
    const given = withAnswer(answers, place, chosen);
    setAnswers(given);
    // Checks `given`, because `answers` still holds the old list during this call. The delay lets
    // the choice be seen and gives the next slide time to be rendered; it isn't mounted before its
    // predecessor is answered, so nobody can swipe ahead.
    if (given.length === questions.length) onComplete(given);
    else setTimeout(() => snapTo(place + 1), 500);
  }

  return (
    <View style={styles.page}>
      <View style={layout.flex}>
        {permissionStatus === 'granted' && <Camera facing="front" style={StyleSheet.absoluteFill} />}
      </View>
      <CloseButton onPress={onClickClose} />
      <View style={styles.panel}>
        <Animated.View style={[styles.introduction, rising]}>
          <Animated.View style={passing}>
            <Caption
              title={t('skinMatching/self/title')}
              desc={t('skinMatching/self/desc')}
              ink={color.gray_900}
            />
          </Animated.View>
        </Animated.View>
        <Animated.View style={[styles.block, sliding]}>
          <Counter index={current + 1} max={questions.length} />
          <ScrollView
            ref={slides}
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={50}
            onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / WIDTH))}
          >
            {questions.slice(0, answers.length + 1).map((question, place) => (
              <QuestionItem
                key={place}
                isCurrent={place === current}
                question={question}
                answeredIndex={answers[place]}
                isVisiblePrev={place > 0}
                onClickAnswer={(chosen) => answer(place, chosen)}
                onClickPrev={() => snapTo(place - 1)}
              />
            ))}
          </ScrollView>
        </Animated.View>
      </View>
    </View>
  );
}

/**
 * The introduction remains mounted after it has faded, so it must not take touches. The foot has a
 * fixed height, which keeps the slides equally tall with and without the back button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.black },
  panel: { height: unit2x(310) + bottomSpace, overflow: 'hidden', backgroundColor: color.white },
  introduction: { ...StyleSheet.absoluteFill, ...layout.center, pointerEvents: 'none' },
  block: { width: WIDTH, alignSelf: 'center', paddingTop: unit2x(28) },
  slide: { width: WIDTH, gap: unit2x(20), paddingTop: unit2x(10) },
  question: { ...font.baseB36, paddingHorizontal: unit2x(15), color: color.gray_900, textAlign: 'center' },
  foot: { flexDirection: 'row', height: unit2x(30), paddingHorizontal: unit2x(20) },
});
