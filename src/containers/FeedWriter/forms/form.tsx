import { useRef, type ReactNode, type Ref } from 'react';
import { Keyboard, ScrollView, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { OpacityAnimator } from '@/components/Animation';
import { LoadingWindow } from '@/components/Loading';
import type { SheetHandle } from '@/components/Sheet';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { toggled } from '@/store/utils/lists';
import { color, unit2x } from '@/theme';
import { useExitQuestion } from '../leaving';
import { HashTagAddButton, HashTagButton, HashTagSheet, WriterPage } from '../parts';
import { validateHashTags } from '../rules';

interface FormPageProps {
  /** The key of the header's button. */
  btnLabel?: string;
  /** The key of an alert that says what is lacking; nothing when the form is ready. */
  lacking: string | false;
  onSubmit: () => void;
  isUploading: boolean;
  cover?: ReactNode;
  children: ReactNode;
}

/** The page of the question and vote forms. It asks before it is left. */
export function FormPage({
  btnLabel = 'feed/register/title',
  lacking,
  onSubmit,
  isUploading,
  cover,
  children,
}: FormPageProps) {
  const askToLeave = useExitQuestion(
    'feed/cancel/alert',
    'rozozaReview/cancelDelete',
    'rozozaReview/cancelAlertTitle',
  );
  const action = {
    label: t(btnLabel),
    isReady: !lacking,
    onPress: lacking ? () => alertWithOK(t(lacking)) : onSubmit,
  };
  return (
    <WriterPage onBack={askToLeave} action={action} cover={isUploading ? <LoadingWindow /> : cover}>
      {children}
    </WriterPage>
  );
}

export const FeedTextInput = ({ style, ...props }: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput
    aria-label={props.placeholder}
    autoCorrect={false}
    placeholderTextColor={color.placeholderDefaultColor}
    {...props}
    style={[styles.input, style]}
  />
);

interface HashTagViewProps {
  tags: string[];
  /** Without it the tags only show. */
  onChange?: (tags: string[]) => void;
  /** A tap in the sheet never takes a tag away. */
  onlyAdds?: boolean;
}

/** The chosen tags in a row, and the sheet in which they are chosen. */
export function HashTagView({ tags, onChange, onlyAdds }: HashTagViewProps) {
  const sheet = useRef<SheetHandle>(null);

  function open() {
    Keyboard.dismiss();
    sheet.current?.open();
  }

  function handleClickHashTag(tag: string) {
    const next = onlyAdds ? [...tags, tag] : toggled(tags, tag);
    if (validateHashTags(next)) onChange?.([...new Set(next)]);
    else {
      sheet.current?.close();
      alertWithOK(t('select/hashTag/max'));
    }
  }

  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        bounces={tags.length > 0}
        style={styles.row}
        contentContainerStyle={styles.chips}
      >
        {onChange && <HashTagAddButton onPress={open} />}
        {tags.map((tag) => (
          <OpacityAnimator key={tag} initialPlay>
            <HashTagButton
              name={`#${tag}`}
              onClickDelete={onChange && (() => onChange(toggled(tags, tag)))}
            />
          </OpacityAnimator>
        ))}
      </ScrollView>
      <HashTagSheet ref={sheet} tags={tags} onPick={handleClickHashTag} />
    </>
  );
}

const styles = StyleSheet.create({
  input: {
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    textAlignVertical: 'top',
    color: color.gray_800,
  },
  row: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: unit2x(8), paddingHorizontal: unit2x(15), paddingVertical: unit2x(10) },
});
