/*
 * Draws the answers to one question and the small parts around them, for both questionnaires.
 * Nothing here holds state: the chosen index comes in, a press goes out through onClickAnswer, and
 * the page stores it with withAnswer. That function returns a new array: with [2, 0, 1], place 1
 * and answer 3 it gives [2, 3, 1], and a place equal to the length appends. A place beyond the
 * length would also just append, so questions have to be answered in order.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { SwitchAnimator } from '@/components/StyleAnimation/SwitchAnimator';
import { t } from '@/store/texts';
import { bg, c, color, font, getHitslop, layout, unit2x } from '@/theme';
import type { SkinMatchingQuestion } from '../model/calculator';
import { ANSWER_BLUE } from '../parts';

export interface QuestionProps {
  question: SkinMatchingQuestion;
  /**
   * Zero-based; undefined while the question is open, and then no answer is checked. Test it
   * against undefined and not for truth, since 0 is the first answer.
   */
  answeredIndex: number | undefined;
  onClickAnswer: (index: number) => void;
}

export interface PrevProps {
  isVisiblePrev: boolean;
  onClickPrev: () => void;
}

/** Two by two with a small picture beside the text, as bars, or two by two below large pictures. */
export const Answers = ({
  question,
  answeredIndex,
  onClickAnswer,
  shape,
}: QuestionProps & { shape: 'tile' | 'bar' | 'picture' }) => (
  <View role="radiogroup" aria-label={question.question} style={styles.answers}>
    {question.answers.map(({ text, icon }, index) => (
      <Pressable
        key={index}
        role="radio"
        aria-label={text}
        aria-checked={index === answeredIndex}
        onPress={() => onClickAnswer(index)}
      >
        <SwitchAnimator
          isOn={index === answeredIndex}
          render={(isOn) => (
            <View style={[styles.answer, styles[shape], isOn ? styles.chosen : bg.gray_50]}>
              {icon && (
                <CachedImage source={icon} style={shape === 'picture' ? styles.large : styles.small} />
              )}
              {!!text && <Text style={[font.baseM28, isOn ? c.white : c.defaultFontColor]}>{text}</Text>}
            </View>
          )}
        />
      </Pressable>
    ))}
  </View>
);

export const PrevButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" hitSlop={getHitslop(10, 10, 10, 10)} onPress={onPress}>
    <Text style={styles.prev}>{t('skinMatching/self/prevButton')}</Text>
  </Pressable>
);

/**
 * Shows `index` as it is given, so callers add 1 to their zero-based place.
 */
export const Counter = ({ index, max }: { index: number; max: number }) => (
  <Text style={styles.counter}>
    {index}
    <Text style={c.gray_400}>/{max}</Text>
  </Text>
);

/** The answers so far, with that to one question set. */
export const withAnswer = (answers: readonly number[], place: number, answer: number) => [
  ...answers.slice(0, place),
  answer,
  ...answers.slice(place + 1),
];

/**
 * The keys tile, bar and picture must match the values of `shape`, which looks them up. Widths
 * decide the columns: inside a card, 310 less twice 20 of padding leaves 270, which one bar fills,
 * while two pictures with their gap take 130 + 8 + 130 = 268.
 */
const styles = StyleSheet.create({
  answers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: unit2x(8) },
  answer: { ...layout.center, gap: unit2x(8), borderRadius: unit2x(12) },
  tile: { flexDirection: 'row', width: unit2x(158), height: unit2x(60) },
  bar: { width: unit2x(270), height: unit2x(52) },
  picture: { width: unit2x(130), height: unit2x(152) },
  chosen: { backgroundColor: ANSWER_BLUE },
  small: { width: unit2x(32), height: unit2x(32) },
  large: { width: unit2x(104), height: unit2x(104), borderRadius: unit2x(52) },
  prev: { ...font.baseR26, color: color.gray_400 },
  counter: { ...font.numberB28, color: ANSWER_BLUE, textAlign: 'center' },
});
