/*
 * Holds the frame, the chip and the hooks that the pages of all three steps build on. A page
 * passes its current chip to `useTryOn`, which reports it upwards to be put on the lips, and asks
 * `useHasShown` whether presses may count yet. `Panel` sets the title and the page's content at
 * the bottom, over a gradient that darkens downwards.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { Gradient } from '@/components/Drawing/Gradient';
import { useAfter } from '@/store/hooks/timing';
import { color, font, layout, softTextShadow, unit2x } from '@/theme';
import type { PersonalColorChip } from './chips';

// What the pages of the three steps share.

export const PANEL_HEIGHT = unit2x(280);

/**
 * `Answer` differs by step: picks for the selector, likes and dislikes for the preference checker.
 */
export interface StepProps<Answer> {
  title: string;
  colorChips: readonly PersonalColorChip[];
  /** Gets the chip under judgement, whenever it changes. */
  onSelectColor: (chip: PersonalColorChip) => void;
  onFinish: (answers: Answer[]) => void;
}

export function useTryOn(
  chip: PersonalColorChip | undefined,
  onSelectColor: (chip: PersonalColorChip) => void,
) {
  const tryOn = useEffectEvent(onSelectColor);
  // Runs when the chip changes, not when the parent passes a new callback. The effect event still
  // calls the latest one, and a missing chip is skipped.
  useEffect(() => {
    if (chip) tryOn(chip);
  }, [chip]);
}

/** False until a page's chips have shown: the second of two quick presses would judge what nobody has seen. */
export function useHasShown(page: number) {
  // Starts at the current page, so the first page counts as shown right away. On a change from
  // page 0 to 1 this stays 0, and the result false, until the timer sets it to 1.
  const [shown, setShown] = useState(page);
  useAfter(400, () => setShown(page), shown !== page);
  return shown === page;
}

export const Panel = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.panel}>
    <Gradient colors={['#00000000', '#00000066']} direction="down" style={StyleSheet.absoluteFill} />
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * Fades the frame of a chip in and out. The frame stays mounted at opacity 0 for this, as a
 * transition needs an element that is already there.
 */
const fading = {
  transitionProperty: 'opacity',
  transitionDuration: 100,
  transitionTimingFunction: cubicBezier(0.65, 0, 0.35, 1),
} as const;

export function ColorChip({
  color: fill,
  isSelect = false,
  children,
}: {
  color: string;
  isSelect?: boolean;
  children?: ReactNode;
}) {
  return (
    <View>
      <Animated.View style={[styles.frame, fading, { opacity: isSelect ? 0.5 : 0 }]} />
      <View style={[styles.chip, { backgroundColor: fill }]}>{children}</View>
    </View>
  );
}

export const panelStyles = StyleSheet.create({
  chips: { ...layout.flexRow, justifyContent: 'center', height: unit2x(96) },
  button: {
    ...layout.flexRow,
    justifyContent: 'center',
    gap: unit2x(6),
    height: unit2x(46),
    borderRadius: unit2x(23),
    backgroundColor: color.white,
  },
  label: { ...font.baseB30, color: color.black3 },
});

/**
 * The frame reaches 5 units beyond the chip on every side, so its radius is 4.5 + 5 = 9.5 to keep
 * the corners parallel.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: unit2x(16),
    paddingBottom: unit2x(28),
  },
  title: {
    ...font.baseB32,
    // On short phones it stands on skin, where the soft shadow alone is too little.
    ...softTextShadow(6),
    textShadowColor: color.black,
    textAlign: 'center',
    color: color.white,
  },
  chip: {
    width: unit2x(63),
    height: unit2x(84),
    borderRadius: unit2x(4.5),
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  frame: { position: 'absolute', inset: unit2x(-5), borderRadius: unit2x(9.5), backgroundColor: color.white },
});
