/*
 * Shows a short menu in a bottom sheet that its caller opens through a ref, handing over the items
 * each time. `open` stores the items and opens the sheet; a press on a row closes the sheet first
 * and runs the item's `onClick` after a delay. The items stay in state after closing, so the rows
 * don't vanish while the sheet slides out.
 */
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { t } from '@/store/texts';
import { color, font, getBottomSpaceForIPhoneX, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CustomModalize, type SheetHandle } from '../Sheet';

export interface MenuItem {
  label: string;
  icon?: ImageSourcePropType | '';
  onClick?: () => void;
  /** One of several choices, in place of a command. */
  type?: 'sort';
}

export interface ListModalHandle {
  open: (items: readonly MenuItem[], selectedIndex?: number | null) => void;
}

/** Lets the sheet get out of the way of an alert or a new screen. */
const CLOSING_TIME = 300;

/** A bottom sheet with a short menu, or with choices of which one is marked. */
export function SimpleListModal({ ref }: { ref: Ref<ListModalHandle> }) {
  const sheet = useRef<SheetHandle>(null);
  const chosen = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Undefined until the first `open`, and replaced as a whole by each later one, so a mark from an
  // earlier menu can't linger.
  const [shown, setShown] = useState<{ items: readonly MenuItem[]; selectedIndex: number | null }>();

  useImperativeHandle(ref, () => ({
    open(items, selectedIndex = null) {
      setShown({ items, selectedIndex });
      sheet.current?.open();
    },
  }));
  // If the component unmounts during the delay, the chosen command is dropped and never runs.
  useEffect(() => () => clearTimeout(chosen.current), []);

  function choose({ onClick }: MenuItem) {
    sheet.current?.close();
    // Only the last press counts: it cancels a command that still waits, even if the new item has
    // no `onClick` of its own.
    clearTimeout(chosen.current);
    // The delay of 300 ms is slightly longer than the sheet's default slide of 280 ms. It counts
    // from the press and does not wait for the sheet to report that it has closed.
    if (onClick) chosen.current = setTimeout(onClick, CLOSING_TIME);
  }

  return (
    <CustomModalize ref={sheet} aria-label={t('header/more')}>
      <View style={styles.list}>
        {shown?.items.map((item, index) => {
          // Compared with null because 0 is a valid index: it marks the first row. Null makes a
          // menu of plain buttons, while an index outside the list, such as -1, makes radio rows
          // with none marked.
          const isChoice = shown.selectedIndex !== null;
          const isSelected = index === shown.selectedIndex;
          return (
            <Pressable
              key={item.label}
              role={isChoice ? 'radio' : 'button'}
              aria-checked={isChoice ? isSelected : undefined}
              onPress={() => choose(item)}
              style={[styles.row, item.type === 'sort' && styles.centred]}
            >
              {!!item.icon && <Image source={item.icon} style={styles.icon} />}
              {isChoice && (
                <Image source={images.ic_12_checkmark} style={[styles.check, !isSelected && styles.unseen]} />
              )}
              <Text style={[styles.label, isSelected && font.baseB30]}>{item.label}</Text>
            </Pressable>
          );
        })}
      </View>
    </CustomModalize>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: unit2x(25), paddingBottom: getBottomSpaceForIPhoneX(unit2x(20)) + unit2x(5) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: unit2x(20),
    paddingVertical: unit2x(15),
  },
  centred: { justifyContent: 'center', paddingRight: unit2x(38) },
  icon: { width: unit2x(20), height: unit2x(20), marginRight: unit2x(10) },
  check: { width: unit2x(12), height: unit2x(12), marginRight: unit2x(6) },
  unseen: { opacity: 0 },
  label: { ...font.baseR30, ...line2x(20), color: color.gray_800 },
});
