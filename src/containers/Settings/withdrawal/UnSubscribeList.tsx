/*
 * Draws the form on which a person who is leaving picks one reason from a fixed list and may type
 * a note. It holds no answer itself: reason and note live in the parent and go back through the
 * two setters. The note can be edited only while the reason is OWN_WORDS, and choosing another
 * reason empties it, so the two stay in step.
 */
import { useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useKeyboardShow } from '@/components/Layout';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { t } from '@/store/texts';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Field } from '../parts/form';
import { OWN_WORDS, reasons, type Reason } from '../rules';

interface UnSubscribeListProps {
  /** The chosen reason. */
  isClickType: Reason | undefined;
  setIsClickType: (type: Reason) => void;
  note: string;
  setNote: (note: string) => void;
}

export function UnSubscribeList({ isClickType, setIsClickType, note, setNote }: UnSubscribeListProps) {
  const list = useRef<ScrollView>(null);
  // The note field is the last thing in the list, so scrolling to the end brings it into view
  // above the keyboard.
  useKeyboardShow(() => list.current?.scrollToEnd(), true);

  function choose(chosen: Reason) {
    // A note belongs to OWN_WORDS alone. Without this, text typed earlier would stay in the field,
    // now read-only, and in the parent's state under another reason.
    if (chosen !== OWN_WORDS) setNote('');
    setIsClickType(chosen);
  }

  return (
    <AboveKeyboard style={layout.flex}>
      <ScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      >
        <Text role="heading" style={styles.title}>
          {t('unsubscribe/list/title')}
        </Text>
        {reasons.map((type) => (
          <CheckListItem key={type} type={type} isClick={type === isClickType} onPress={() => choose(type)} />
        ))}
        <Field
          multiline
          placeholder={t('unsubscribe/input/placeholder')}
          readOnly={isClickType !== OWN_WORDS}
          value={note}
          onChangeText={setNote}
          style={styles.note}
        />
      </ScrollView>
    </AboveKeyboard>
  );
}

/**
 * The mark follows the parent's reason, so no row is checked while that is undefined. The label's
 * key is built from the reason, so a new reason also needs its text under unsubscribe/list.
 */
const CheckListItem = ({
  type,
  isClick,
  onPress,
}: {
  type: Reason;
  isClick: boolean;
  onPress: () => void;
}) => (
  <Pressable role="radio" aria-checked={isClick} onPress={onPress} style={styles.row}>
    <Image source={isClick ? images.check_20_chk_20_on : images.icon_checkbox_default} style={styles.mark} />
    <Text style={styles.label}>{t(`unsubscribe/list/${type}`)}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: unit2x(18), paddingTop: unit2x(20), paddingBottom: unit2x(20) + bottomSpace },
  title: { ...font.baseB36, marginBottom: unit2x(10), color: color.black3 },
  row: {
    ...layout.flexRow,
    paddingVertical: unit2x(20),
    columnGap: unit2x(8.5),
    borderBottomWidth: 1,
    borderColor: color.gray_50,
  },
  mark: { width: unit2x(20), height: unit2x(20) },
  label: { ...font.baseR30, color: color.black3 },
  note: { height: unit2x(120), marginTop: unit2x(20) },
});
