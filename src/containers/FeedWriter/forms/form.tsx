/*
 * Shared parts of the writer's forms: the page with its header button, the text input and the row
 * of tags. `FormPage` passes the header's props on to `FeedHeader`, which decides what a press
 * does from the form's status. The parts keep no form data; text and tags belong to the caller and
 * come back through callbacks.
 */
import { useRef, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { OpacityAnimator } from '@/components/Animation';
import { LoadingWindow } from '@/components/Loading';
import type { SheetHandle } from '@/components/Sheet';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { toggled } from '@/store/utils/lists';
import { isIOS } from '@/store/utils/platform';
import { color, unit2x } from '@/theme';
import { HashTagAddButton, HashTagButton, HashTagSheet } from '../parts';
import { validateHashTags } from '../rules';
import { WriterFrame, WriterHeader } from '../WriterPage';

/**
 * Takes a text key, not a text, and translates it here.
 */
export const alertMessageBuilder = (key: string) => alertWithOK(t(key));

interface FeedHeaderProps {
  /**
   * `canNext` decides whether a press goes on or explains what is missing. `btnLabel` is already
   * translated, and it also selects the action, so it is more than a caption.
   */
  formStatus: { canNext: boolean; btnLabel: string };
  /** What the ready button does while it reads "next". */
  onClickNext?: () => void;
  uploadToS3: () => void;
  /** Says what the form still lacks. */
  onClickDeactive: () => void;
}

function FeedHeader({
  formStatus: { canNext, btnLabel },
  onClickNext,
  uploadToS3,
  onClickDeactive,
}: FeedHeaderProps) {
  // The step is read from the label: the text of "next" leads to `onClickNext`, and any other
  // label sends. A form that shows "next" without giving `onClickNext` gets a button that takes no
  // presses.
  const goOn = btnLabel === t('next') ? onClickNext : uploadToS3;
  // A button that is not ready still gets an `onPress`, since `WriterHeader` disables one without
  // it and the author would not learn what is missing.
  return (
    <WriterHeader action={{ label: btnLabel, isReady: canNext, onPress: canNext ? goOn : onClickDeactive }} />
  );
}

interface FormPageProps extends FeedHeaderProps {
  isUploading: boolean;
  cover?: ReactNode;
  children: ReactNode;
}

/** The page of the question and vote forms. */
export function FormPage({ isUploading, cover, children, ...header }: FormPageProps) {
  // The guard is on from the first render, whether or not anything has been written, and is told
  // when a sending is under way.
  useLeaveGuard(true, { isSending: isUploading });
  // While uploading, the loading window takes the place of the caller's cover, so an open picker
  // does not show during it.
  return (
    <WriterFrame header={<FeedHeader {...header} />} cover={isUploading ? <LoadingWindow /> : cover}>
      {children}
    </WriterFrame>
  );
}

interface FeedTextInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /** A question's last lines stay well above what is attached to it. */
  isGeneralFeed?: boolean;
}

/**
 * `props` come after the defaults, so a caller can override `autoCorrect` or the label, whereas
 * `style` comes last and is merged. The question padding ends the list and wins at the bottom: the
 * question form asks for 10 vertically, yet its bottom gets 90 on iOS and 66 elsewhere.
 */
export const FeedTextInput = ({ style, isGeneralFeed, ...props }: FeedTextInputProps) => (
  <TextInput
    aria-label={props.placeholder}
    autoCorrect={false}
    dataDetectorTypes="all"
    placeholderTextColor={color.placeholderDefaultColor}
    {...props}
    style={[styles.input, style, isGeneralFeed && styles.question]}
  />
);

interface HashTagViewProps {
  addHashTag: string[];
  /** Without it the tags only show. */
  onChange?: (addHashTag: string[]) => void;
  /** A tap in the sheet never takes a tag away. */
  onlyAdds?: boolean;
}

/** The chosen tags in a row, and the sheet in which they are chosen. */
export function HashTagView({ addHashTag, onChange, onlyAdds }: HashTagViewProps) {
  const sheet = useRef<SheetHandle>(null);

  // Tags are removed by value, which takes out one chip because `handleClickHashTag` keeps the
  // list free of duplicates.
  const onClickDeleteHashTag = (tag: string) => onChange?.(addHashTag.filter((other) => other !== tag));

  // Works out the new list and hands it on only if it passes `validateHashTags`. With `onlyAdds`,
  // tapping "a" when "a" is chosen gives two of them, which the set reduces to one, so the tag
  // stays. A refused list is dropped and the chosen tags remain as they were.
  function handleClickHashTag(tag: string) {
    const next = onlyAdds ? [...addHashTag, tag] : toggled(addHashTag, tag);
    if (validateHashTags(next)) onChange?.([...new Set(next)]);
    else {
      // The sheet is closed first, so that the alert does not come up over an open sheet.
      sheet.current?.close();
      alertMessageBuilder('select/hashTag/max');
    }
  }

  // Without `onChange` there is neither an add button nor a delete mark. As that button is what
  // opens the sheet, the row is then for reading only.
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        bounces={addHashTag.length > 0}
        style={styles.row}
        contentContainerStyle={styles.chips}
      >
        {onChange && <HashTagAddButton onPress={() => sheet.current?.open()} />}
        {addHashTag.map((tag) => (
          <OpacityAnimator key={tag} initialPlay>
            <HashTagButton
              name={`#${tag}`}
              isVisibleDelete={!!onChange}
              onClickDelete={() => onClickDeleteHashTag(tag)}
            />
          </OpacityAnimator>
        ))}
      </ScrollView>
      <HashTagSheet ref={sheet} tags={addHashTag} onPick={handleClickHashTag} />
    </>
  );
}

const styles = StyleSheet.create({
  input: {
    padding: 0,
    textAlignVertical: 'top',
    color: color.gray_800,
  },
  question: { paddingBottom: unit2x(isIOS() ? 90 : 66) },
  row: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: unit2x(8), paddingHorizontal: unit2x(15), paddingVertical: unit2x(10) },
});
