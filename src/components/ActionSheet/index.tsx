/*
 * Shows a list of choices in a bottom sheet and gives the chosen index as a promise.
 * showActionSheet opens a layer with the sheet in it; a press or a change of screen notes an index
 * and starts the closing, and only when the sheet has closed is the layer removed and the promise
 * resolved. A flag of the module keeps it to one sheet at a time.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { navigationRef } from '@/store/navigation';
import { color, font, getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { Blank } from '../Layout';
import { openLayer } from '../Portal';
import { CustomModalize, type SheetHandle } from '../Sheet';

/**
 * Indexes count through options as given, the cancel entry included. A cancelButtonIndex outside
 * the list, such as -1, draws no cancel entry but is still the result when the sheet is dismissed.
 */
interface ActionSheetOptions {
  title?: string;
  options: readonly string[];
  /** Stands last, whatever its index. The first entry unless told otherwise. */
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
}

interface ActionSheetProps extends ActionSheetOptions {
  cancelButtonIndex: number;
  onClosed: (index: number) => void;
}

function ActionSheet({
  title,
  options,
  cancelButtonIndex,
  destructiveButtonIndex,
  onClosed,
}: ActionSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  // Stays undefined until something is chosen, and onClosed then falls back to the cancel index.
  // As a ref it can change during the closing without a new render.
  const chosen = useRef<number>(undefined);
  useEffect(() => {
    sheet.current?.open();
    const openedOn = navigationRef.getCurrentRoute()?.key;
    // The navigation state also changes while the same screen stays on top, so the route keys are
    // compared. The returned function ends the listening on unmount.
    return navigationRef.addListener('state', () => {
      if (navigationRef.getCurrentRoute()?.key === openedOn) return;
      // Overrides an earlier press: if entry 2 was pressed and the screen changes before the sheet
      // has closed, the result is cancel.
      chosen.current = cancelButtonIndex;
      sheet.current?.close();
    });
  }, [cancelButtonIndex]);

  // Draws the list entries and the cancel entry alike. Each keeps its index in options, though
  // cancel is moved to the footer.
  const entry = (label: string | undefined, index: number) => (
    <Pressable
      key={index}
      role="button"
      style={({ pressed }) => [
        styles.entry,
        index === cancelButtonIndex && styles.cancel,
        pressed && styles.pressed,
      ]}
      onPress={() => {
        // The first press counts, even if another entry is hit while the sheet closes. Index 0 is
        // kept too, as only null and undefined are replaced.
        chosen.current ??= index;
        sheet.current?.close();
      }}
    >
      <Text style={[styles.label, index === destructiveButtonIndex && styles.destructive]}>{label}</Text>
    </Pressable>
  );
  return (
    <CustomModalize
      ref={sheet}
      aria-label={title}
      isUsingPortal={false}
      withHandle={false}
      openAnimationDuration={200}
      onClosed={() => onClosed(chosen.current ?? cancelButtonIndex)}
      HeaderComponent={title ? <Text style={styles.title}>{title}</Text> : <Blank size={unit2x(8)} />}
      FooterComponent={
        <>
          {cancelButtonIndex in options && entry(options[cancelButtonIndex], cancelButtonIndex)}
          <Blank size={getBottomSpaceForIPhoneX()} />
        </>
      }
    >
      {options.map((label, index) => index !== cancelButtonIndex && entry(label, index))}
    </CustomModalize>
  );
}

/**
 * Shared by all callers, and reset in onClosed alone.
 */
let isOpen = false;

/**
 * Gives the index of the pressed entry once the sheet has gone. Every other way of closing gives that of the
 * cancel entry, and so does a second call while one is open.
 */
export function showActionSheet({ cancelButtonIndex = 0, ...options }: ActionSheetOptions): Promise<number> {
  if (isOpen) return Promise.resolve(cancelButtonIndex);
  isOpen = true;
  return new Promise((resolve) =>
    openLayer((remove) => (
      <ActionSheet
        {...options}
        cancelButtonIndex={cancelButtonIndex}
        onClosed={(index) => {
          // Reset before the promise resolves, so the caller can open the next sheet straight
          // away.
          isOpen = false;
          remove();
          resolve(index);
        }}
      />
    )),
  );
}

const styles = StyleSheet.create({
  title: { ...font.baseR26, color: color.gray_400, textAlign: 'center', padding: unit2x(18) },
  entry: {
    minHeight: unit2x(52),
    paddingHorizontal: unit2x(20),
    alignItems: 'center',
    justifyContent: 'center',
  },
  cancel: { borderTopWidth: unit2x(6), borderTopColor: color.gray_50, minHeight: unit2x(58) },
  pressed: { backgroundColor: color.gray_10 },
  label: { ...font.baseR30, color: color.black3, textAlign: 'center' },
  destructive: { color: '#e5322d' },
});
