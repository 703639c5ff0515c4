/*
 * Lets somebody choose one entry of a list in a sheet. The box shows the label that belongs to
 * `value`, a press on it opens the sheet, and a press on a row reports that row's value and closes
 * the sheet again. The choice itself is kept by the parent: until it passes the new `value` back
 * in, the box and the marked row stay as they were. A ref carries the news of a pick from the row
 * to the closing of the sheet, which is when `onPicked` runs.
 */
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { bd, color, font, getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CustomModalize, type SheetHandle } from '../Sheet';

export interface DomainItem {
  label: string;
  value: string;
}

interface DomainPickerProps {
  /**
   * Values have to differ from each other: they are the React keys of the rows, and the first
   * match decides which row is marked.
   */
  items: readonly DomainItem[];
  /**
   * Compared exactly with the items' values. One that matches no item shows the "select" text in
   * the placeholder colour and leaves each row unchecked.
   */
  value: string;
  invalid?: boolean;
  onPick: (value: string) => void;
  /** The list has gone: the next field may take the focus. */
  onPicked?: () => void;
}

/** The part of an address behind the "@", from a list. */
export function DomainPicker({ items, value, invalid = false, onPick, onPicked }: DomainPickerProps) {
  const sheet = useRef<SheetHandle>(null);
  // A ref and not state, because nothing on the screen depends on it and `onClosed` has to read
  // the latest value.
  const picked = useRef(false);
  const chosen = items.find((item) => item.value === value);

  const open = () => {
    // Without this reset, a sheet opened a second time and dismissed without a choice would still
    // count as picked, and `onPicked` would move the focus.
    picked.current = false;
    sheet.current?.open();
  };
  const pick = (item: DomainItem) => {
    // Has to be set before the sheet is told to close, since `onClosed` reads it to tell a pick
    // from a dismissal.
    picked.current = true;
    onPick(item.value);
    sheet.current?.close();
  };

  return (
    <>
      <Pressable
        role="button"
        aria-haspopup="dialog"
        aria-label={`${t('emailInput/choose')} ${chosen?.label ?? ''}`}
        onPress={open}
        style={[pickerOptStyle.picker, invalid && bd.primary_pink]}
      >
        <Text numberOfLines={1} style={[pickerOptStyle.text, !chosen && pickerOptStyle.placeholder]}>
          {chosen?.label ?? t('emailInput/select')}
        </Text>
        <Image source={images.icon_triangle_black} style={pickerOptStyle.triangle} />
      </Pressable>
      <CustomModalize
        ref={sheet}
        aria-label={t('emailInput/choose')}
        onClosed={() => picked.current && onPicked?.()}
      >
        <View style={styles.list}>
          <Text role="heading" style={styles.title}>
            {t('emailInput/choose')}
          </Text>
          <View role="radiogroup" aria-label={t('emailInput/choose')}>
            {items.map((item) => (
              <Pressable
                key={item.value}
                role="radio"
                aria-checked={item === chosen}
                onPress={() => pick(item)}
                style={styles.row}
              >
                <Text style={[pickerOptStyle.text, item === chosen && styles.chosen]}>{item.label}</Text>
                {item === chosen && <Image source={images.ic_12_checkmark_pink} style={styles.check} />}
              </Pressable>
            ))}
          </View>
        </View>
      </CustomModalize>
    </>
  );
}

const pickerOptStyle = StyleSheet.create({
  picker: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: unit2x(140),
    height: unit2x(44),
    paddingHorizontal: unit2x(12),
    borderWidth: 1,
    borderColor: color.gray_100,
    borderRadius: unit2x(5),
  },
  text: { ...font.baseR28, color: color.black3, flexShrink: 1 },
  placeholder: { color: color.placeholderDefaultColor },
  triangle: { width: unit2x(8), height: unit2x(8), marginLeft: unit2x(4) },
});

const styles = StyleSheet.create({
  list: { paddingTop: unit2x(32), paddingBottom: unit2x(16) + getBottomSpaceForIPhoneX() },
  title: { ...font.baseB32, color: color.gray_900, paddingHorizontal: unit2x(24), marginBottom: unit2x(8) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: unit2x(46),
    paddingHorizontal: unit2x(24),
  },
  chosen: { ...font.baseB28, color: color.primary_pink },
  check: { width: unit2x(12), height: unit2x(12) },
});
