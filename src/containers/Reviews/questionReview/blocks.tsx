/*
 * Draws the questions of a review form as four kinds of block: a scale of round grades, a grid of
 * boxes, a strip of chips that scrolls sideways, and a row of equal sides. Each block hands its
 * spacing and its way of drawing choices to one shared component, which works out the state of
 * each choice and passes it back ready to draw. Nothing here holds state: the selections come in
 * through the props, a press goes out through onClickQuestion, and the look changes once the
 * parent passes new selections.
 */
import type { ReactNode } from 'react';
import {
  Image,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { t } from '@/store/texts';
import { bg, c, color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { ReviewBoxContainer } from '../parts/cards';
import { onSplitText, type AnswerChoice, type ReviewQuestion, type SelectionMap } from './questions';

interface BlockProps {
  questions: readonly ReviewQuestion[];
  /**
   * A question id without an entry counts as having nothing chosen.
   */
  selections: SelectionMap;
  /** `itemIdx`: the question's place in its block. */
  onClickQuestion: (question: ReviewQuestion, value: string, itemIdx: number) => void;
}

/**
 * An answer with what it takes to draw it. The press already knows its question and place, so the
 * drawing code needs neither.
 */
interface Choice extends AnswerChoice {
  isChosen: boolean;
  isSingle: boolean;
  onPress: () => void;
}

interface QuestionsProps extends BlockProps {
  gap: number;
  isCentred?: boolean;
  /**
   * Asked once for each question, with that question's limit; when left out, no limit line
   * appears.
   */
  showsLimit?: (limit: number) => boolean;
  renderChoices: (choices: Choice[], question: ReviewQuestion) => ReactNode;
}

/** What the blocks have in common: each question's title, and its choices with their state. */
const Questions = ({
  questions,
  selections,
  onClickQuestion,
  gap,
  isCentred,
  showsLimit,
  renderChoices,
}: QuestionsProps) => (
  <View style={{ gap: unit2x(gap) }}>
    {questions.map((question, itemIdx) => {
      const { questionId, limitAnswerCount: limit } = question;
      // Each line of a title gets its own row, so that the required mark can sit right after the
      // last one. Joined by spaces, the lines also name the group for screen readers.
      const lines = onSplitText(question.questionTitle);
      // Derived from the selections on each render, so a choice can't show a state that the parent
      // no longer holds.
      const choices = question.answers.map((answer) => ({
        ...answer,
        isChosen: selections[questionId]?.includes(answer.value) ?? false,
        isSingle: limit === 1,
        onPress: () => onClickQuestion(question, answer.value, itemIdx),
      }));
      return (
        <View key={questionId} role="group" aria-label={lines.join(' ')}>
          {lines.map((line, index) => (
            <View key={index} style={[layout.flexRow, isCentred && layout.center]}>
              <Text style={styles.title}>{line}</Text>
              {question.isRequired && index === lines.length - 1 && (
                <Image source={images.ic_required} style={styles.required} />
              )}
            </View>
          ))}
          {showsLimit?.(limit) && <Text style={styles.limit}>{t('questionReview/limit/select', limit)}</Text>}
          {renderChoices(choices, question)}
        </View>
      );
    })}
  </View>
);

/**
 * The colour for the state comes last in the style list, so it wins over the caller's style where
 * both set the same property.
 */
const ChoiceBox = ({ choice, style }: { choice: Choice; style: StyleProp<ViewStyle> }) => (
  <Pressable
    role={choice.isSingle ? 'radio' : 'checkbox'}
    aria-checked={choice.isChosen}
    onPress={choice.onPress}
    style={[layout.center, style, choice.isChosen ? bg.primary_pink : bg.gray_50]}
  >
    <Text style={[styles.choice, choice.isChosen && [font.baseB28, c.white]]}>{choice.title}</Text>
  </Pressable>
);

/**
 * The circle shows the answer's value and the title goes below it. Values of this kind are
 * positions counted from 1, so the circles read 1, 2, 3 and so on, and a grade with an empty title
 * still has its number. The role is a radio whatever the question's limit is.
 */
export const SatisfactionQuestions = (block: BlockProps) => (
  <Questions
    {...block}
    isCentred
    gap={60}
    renderChoices={(choices) => (
      <View style={styles.scale}>
        {choices.map(({ value, title, isChosen, onPress }) => (
          <Pressable key={value} role="radio" aria-checked={isChosen} onPress={onPress} style={styles.grade}>
            <View style={[layout.center, styles.circle, isChosen ? bg.primary_pink : bg.gray_50]}>
              <Text style={[font.numberB28, isChosen ? c.white : c.gray6]}>{value}</Text>
            </View>
            <Text style={[styles.label, isChosen && c.primary_pink]}>{onSplitText(title).join('\n')}</Text>
          </Pressable>
        ))}
      </View>
    )}
  />
);

/** By the boxes in a row; the card has room for no other number. */
const BOX_WIDTHS: Record<number, number> = { 2: 140, 3: 92 };
/**
 * Evens out the two kinds of row: 2 × 140 plus one gap of 10 is 290, and 3 × 92 plus two gaps is
 * 296. With 5 or 2 on either side, both come to 300.
 */
const getGridStyle = (boxes: number) => ({ paddingLeft: unit2x(boxes === 2 ? 5 : 2) });

export const TagQuestions = (block: BlockProps) => (
  <ReviewBoxContainer title={t('questionReview/evaluate/title')}>
    <Questions
      {...block}
      gap={50}
      showsLimit={(limit) => limit > 1}
      renderChoices={(choices, { questionRow }) => {
        // Undefined for a row of neither 2 nor 3, and then the question keeps its title but draws
        // no boxes.
        const width = BOX_WIDTHS[questionRow];
        return (
          width && (
            <View style={[styles.grid, getGridStyle(questionRow)]}>
              {choices.map((choice) => (
                <ChoiceBox
                  key={choice.value}
                  choice={choice}
                  style={[styles.box, { width: unit2x(width) }]}
                />
              ))}
            </View>
          )
        );
      }}
    />
  </ReviewBoxContainer>
);

/**
 * Shows the limit line even for a limit of 1, which the grid leaves out.
 */
export const EvaluateQuestions = (block: BlockProps) => (
  <ReviewBoxContainer title={t('questionReview/tag/title')}>
    <Questions
      {...block}
      gap={60}
      showsLimit={() => true}
      renderChoices={(choices) => (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.chips}
        >
          {choices.map((choice) => (
            <ChoiceBox key={choice.value} choice={choice} style={styles.chip} />
          ))}
        </ScrollView>
      )}
    />
  </ReviewBoxContainer>
);

export function RecommendQuestion({ selections, ...block }: BlockProps) {
  // All questions of this block share one answer. Whatever is chosen for one of them is gathered
  // here and then given to each as its own selection: with questions 1 and 7 and the selections
  // {7: ['2']}, both show '2' as chosen.
  const side = block.questions.flatMap(({ questionId }) => selections[questionId] ?? []);
  return (
    <ReviewBoxContainer>
      <Questions
        {...block}
        isCentred
        gap={30}
        selections={Object.fromEntries(block.questions.map(({ questionId }) => [questionId, side]))}
        renderChoices={(choices) => (
          <View style={styles.sides}>
            {choices.map((choice) => (
              <ChoiceBox key={choice.value} choice={choice} style={styles.side} />
            ))}
          </View>
        )}
      />
    </ReviewBoxContainer>
  );
}

/**
 * The strip reaches 20 past the card's content on both sides while its chips start 20 further in,
 * so they line up with the title yet scroll up to the edge. The fixed width of the chips'
 * container is what makes them wrap into rows; in a horizontal scroller they would otherwise run
 * on in one line.
 */
const styles = StyleSheet.create({
  title: { ...font.baseB32, ...line2x(24), color: color.black3, flexShrink: 1 },
  required: { width: unit2x(12), height: unit2x(12), marginLeft: unit2x(2) },
  limit: { ...font.baseR24, marginTop: unit2x(2), color: color.gray_400 },
  choice: { ...font.baseR28, ...line2x(18), color: color.gray_400, textAlign: 'center' },
  scale: { flexDirection: 'row', justifyContent: 'space-between', marginTop: unit2x(30) },
  grade: { width: unit2x(44), alignItems: 'center', gap: unit2x(8) },
  circle: { width: unit2x(44), height: unit2x(44), borderRadius: unit2x(22) },
  label: { ...font.baseR22, ...line2x(15), width: unit2x(58), color: color.gray_400, textAlign: 'center' },
  // A little wider than the card's inside, for the row of three.
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: unit2x(10),
    marginTop: unit2x(16),
    marginLeft: unit2x(-5),
    marginRight: unit2x(-7),
  },
  box: { height: unit2x(52), borderRadius: unit2x(8) },
  strip: { marginTop: unit2x(16), marginHorizontal: unit2x(-20) },
  chips: { width: unit2x(600), flexWrap: 'wrap', gap: unit2x(8), paddingLeft: unit2x(20) },
  chip: { height: unit2x(40), paddingHorizontal: unit2x(16), borderRadius: unit2x(20) },
  sides: { flexDirection: 'row', gap: unit2x(10), marginTop: unit2x(20) },
  side: { flex: 1, height: unit2x(44), borderRadius: unit2x(8) },
});
