/*
 * Builds the comment and the poll of the form from shared pieces: a titled section, a radio choice
 * and a text box with a counter. None of them keeps state. Values come in as props and every press
 * or edit goes out through a callback, so the parent has to pass the new value back before it
 * shows. Questions are known by their place in `items`, counted from zero, which is also the key
 * in both records of answers.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native';
import { CheckBox } from '@/components/Form/CheckBox';
import { t } from '@/store/texts';
import { bd, c, color, font, layout, line2x, unit2x } from '@/theme';
import type { TrendPollItem } from '../trend';
import type { Answers } from './application';

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" style={[font.baseB32, c.gray_800]}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * Knows nothing of its neighbours: that only one choice is marked comes from the parent keeping a
 * single index per question. The radio role tells assistive technology so, although the mark is
 * drawn as a check box.
 */
export const Choice = ({
  label,
  isChosen,
  onPress,
}: {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}) => (
  <Pressable role="radio" aria-checked={isChosen} onPress={onPress} style={styles.choice}>
    <CheckBox selected={isChosen} />
    <Text numberOfLines={2} style={[styles.text, layout.flex]}>
      {label}
    </Text>
  </Pressable>
);

/**
 * The props are spread last, so a caller can override the defaults above them, including `style`.
 * `value` and `maxLength` feed both the input and the counter: 12 characters of 200 read '12/200'.
 * The length counts UTF-16 units, so one emoji can add two or more.
 */
const CountedInput = (props: TextInputProps & { value: string; maxLength: number }) => (
  <View style={styles.box}>
    <TextInput
      multiline
      placeholderTextColor={color.placeholderDefaultColor}
      style={[styles.text, styles.input]}
      {...props}
    />
    <Text style={styles.counter}>{`${props.value.length}/${props.maxLength}`}</Text>
  </View>
);

export const ApplyComment = ({
  comment,
  onWriteApplyComment,
}: {
  comment: string;
  onWriteApplyComment: (text: string) => void;
}) => (
  <Section title={t('trendApply/desc/title')}>
    <CountedInput
      aria-label={t('trendApply/desc/title')}
      placeholder={t('trendApply/emptyComment')}
      value={comment}
      maxLength={200}
      onChangeText={onWriteApplyComment}
    />
  </Section>
);

/**
 * Mind the order of the arguments: `onSelectIndex` takes the place first, `onChangeAnswer` takes
 * it last.
 */
interface PollProps extends Answers {
  items: readonly TrendPollItem[];
  onSelectIndex: (place: number, index: number) => void;
  onChangeAnswer: (text: string, place: number) => void;
}

/**
 * The number shown is the place plus one, while the records use the place itself. Choosing the
 * third answer of question 2 calls `onSelectIndex(1, 2)`; `toRequest` then sends [null, 2] if
 * question 1 was answered in words. An empty list yields false, which renders nothing, and a
 * question with no `answer` list shows just its text.
 */
export const Poll = ({
  items,
  selectedIndices,
  onSelectIndex,
  subjectiveAnswers,
  onChangeAnswer,
}: PollProps) =>
  items.length > 0 && (
    <Section title={t('poll')}>
      {items.map(({ question, subjective, answer }, place) => (
        <View key={place} role={subjective ? undefined : 'radiogroup'} style={styles.question}>
          <Text style={[styles.text, subjective && font.baseB28]}>{`${place + 1}. ${question}`}</Text>
          {subjective ? (
            <CountedInput
              aria-label={question}
              placeholder={t('trend/apply/subjective/placeholder')}
              value={subjectiveAnswers[place] ?? ''}
              maxLength={1500}
              onChangeText={(text) => onChangeAnswer(text, place)}
            />
          ) : (
            answer?.map((label, index) => (
              <Choice
                key={index}
                label={label}
                isChosen={selectedIndices[place] === index}
                onPress={() => onSelectIndex(place, index)}
              />
            ))
          )}
        </View>
      ))}
    </Section>
  );

const styles = StyleSheet.create({
  section: { gap: unit2x(12), paddingHorizontal: unit2x(15), paddingVertical: unit2x(16) },
  text: { ...font.baseR28, ...c.gray_800, ...line2x(20) },
  question: { gap: unit2x(6) },
  choice: { ...layout.flexRow, gap: unit2x(10), minHeight: unit2x(36) },
  box: { ...bd.gray_150, padding: unit2x(12), borderWidth: 1, borderRadius: unit2x(5) },
  input: { height: unit2x(90), padding: 0, textAlignVertical: 'top' },
  counter: { ...font.numberR24, ...c.gray_400, alignSelf: 'flex-end' },
});
