/*
 * Offers a sheet that opens as it mounts, and the radio rows for choosing a sort order. The
 * caller's `onClose` goes to the sheet as `onClosed`, so it runs after the slide out, which is the
 * time to stop drawing `SlideUp`. `SortModal` brings no sheet with it: it returns bare rows and
 * reports through its two callbacks.
 */
import { useEffect, useRef, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle, Image } from 'react-native';
import { color, font, getHitslop, isIPhoneX, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Sheet } from './Sheet';
import type { SheetHandle } from './types';

interface SlideUpProps {
  onClose: () => void;
  children: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A sheet that is open for as long as its caller draws it. */
export function SlideUp({ onClose, children, containerStyle }: SlideUpProps) {
  const sheet = useRef<SheetHandle>(null);
  // The sheet starts out closed and draws nothing until it is told to open. React fills a child's
  // ref before the parent's effects run, so the handle is there by now.
  useEffect(() => sheet.current?.open(), []);
  return (
    <Sheet
      ref={sheet}
      withHandle={false}
      panGestureEnabled={false}
      overlayStyle={styles.backdrop}
      onClosed={onClose}
    >
      <View style={[styles.sheet, containerStyle]}>{children}</View>
    </Sheet>
  );
}

interface SortChoice<Code = string> {
  code: Code;
  txt: string;
}

interface SortModalProps<Code> {
  sortArr?: readonly SortChoice<Code>[] | null;
  selectedSort: Code;
  setSelectedSort: (code: Code) => void;
  closeModal: () => void;
}

const rowSlop = getHitslop(10, 15, 10, 40);

/**
 * Without a `sortArr` nothing is drawn. The codes serve as React keys too, so each may occur only
 * once in the list.
 */
export const SortModal = <Code extends string | number>({
  sortArr,
  selectedSort,
  setSelectedSort,
  closeModal,
}: SortModalProps<Code>) =>
  sortArr?.map(({ code, txt }) => (
    <Pressable
      key={code}
      role="radio"
      aria-checked={code === selectedSort}
      hitSlop={rowSlop}
      style={styles.row}
      onPress={() => {
        // The choice is handed over before the closing starts. A press on the row that is already
        // marked does the same again, with the same code.
        setSelectedSort(code);
        closeModal();
      }}
    >
      {code === selectedSort ? (
        <Image source={images.icon_check_sub_category} style={styles.mark} />
      ) : (
        <View style={[styles.mark, styles.circle]} />
      )}
      <Text style={styles.text}>{txt}</Text>
    </Pressable>
  ));

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0,0,0,.7)' },
  sheet: { paddingTop: unit2x(30), paddingBottom: unit2x(isIPhoneX() ? 40 : 30) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(10),
    paddingHorizontal: unit2x(20),
    marginBottom: unit2x(20),
  },
  mark: { width: unit2x(20), height: unit2x(20) },
  circle: { borderRadius: unit2x(10), borderWidth: 1, borderColor: '#ddd' },
  text: { ...font.baseR28, color: color.black3 },
});
