/*
 * Draws one titled row of choices that scrolls sideways, and exports its chip for use elsewhere.
 * Each chip reports its measured place into a ref, and an effect scrolls to the chosen chip, or to
 * a starting position when none matches. Measuring may finish after the effect has started, so the
 * effect tries again on a timer until the place is known. The chosen value belongs to the parent.
 */
import { useEffect, useRef } from 'react';
import {
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type LayoutRectangle,
  type PressableProps,
} from 'react-native';
import { Gradient } from '@/components/Drawing/Gradient';
import { t } from '@/store/texts';
import { c, color, font, getHitslop, unit2x } from '@/theme';
import type { TagColumn } from './tags';

/**
 * `onLayout` is accepted next to `onPress` because the row has to measure its chips; other users
 * can leave it out.
 */
interface TagPickerItemProps extends Pick<PressableProps, 'onPress' | 'onLayout'> {
  label: string;
  isSelected: boolean;
  isWide?: boolean;
}

export const TagPickerItem = ({ label, isSelected, isWide, ...press }: TagPickerItemProps) => (
  <Pressable
    {...press}
    role="radio"
    aria-checked={isSelected}
    hitSlop={getHitslop(10, 10, 10, 10)}
    style={[styles.chip, isWide && styles.wide, isSelected && styles.selected]}
  >
    <Text style={[font.baseM28, isSelected ? c.primary_pink : c.gray_800]}>{label}</Text>
  </Pressable>
);

/**
 * Fades the chips out towards an edge. The colours run from white to clear, left to right, and the
 * `right` style turns the view by 180 degrees to mirror that. Its style lets touches through, so
 * chips beneath it can still be pressed.
 */
const GradientView = ({ position }: { position: 'left' | 'right' }) => (
  <Gradient
    colors={['#ffffff', '#ffffff00']}
    locations={[0.4, 1]}
    direction="right"
    style={[styles.fade, styles[position]]}
  />
);

interface UserTagListProps {
  column: TagColumn;
  value: string;
  onClickSelectTag: (value: string) => void;
}

/** A sideways row of chips that keeps the chosen one in its middle. */
export function UserTagList({
  column: { titleKey, items, initMovePosition },
  value,
  onClickSelectTag,
}: UserTagListProps) {
  const list = useRef<ScrollView>(null);
  // Chip layouts by index. A ref is enough because only the scroll reads them, and storing one
  // should not cause a render.
  const places = useRef(new Map<number, LayoutRectangle>());
  // Delay before the first scroll, in milliseconds. It drops to 0 once a scroll was tried, so
  // later choices move the row without that delay.
  const wait = useRef(500);
  // Is -1 when the value is in no item. No chip is then drawn as selected, although the row still
  // moves to `initMovePosition`.
  const found = items.findIndex((item) => item.value === value);
  const centre = found < 0 ? initMovePosition : found;

  useEffect(() => {
    // Without items no place would ever be measured, and the retry would go on until unmount.
    if (items.length === 0) return undefined;
    function scroll() {
      const place = places.current.get(centre);
      wait.current = 0;
      // Puts the middle of the chip at the middle of a width of 360. Taking `unit2x` as one to
      // one, a chip at 500 with width 80 gives 500 + (80 - 360) / 2 = 360, and its centre at 540
      // then lies 180 from the left edge. An unmeasured chip is tried again after 200 ms.
      if (place) list.current?.scrollTo({ x: place.x + (place.width - unit2x(360)) / 2 });
      else timer = setTimeout(scroll, 200);
    }
    let timer = setTimeout(scroll, wait.current);
    // Clears whichever timer is current, a retry included, since `scroll` writes to the same
    // variable. This stops an old choice from scrolling the row after a newer one.
    return () => clearTimeout(timer);
  }, [centre, items]);

  return (
    <View role="radiogroup" aria-label={t(titleKey)} style={styles.column}>
      <Text style={styles.title}>{t(titleKey)}</Text>
      <View>
        <ScrollView
          ref={list}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.chips}
        >
          {items.map((item, index) => (
            <TagPickerItem
              key={index}
              label={item.label}
              isSelected={index === found}
              onPress={() => onClickSelectTag(item.value)}
              onLayout={({ nativeEvent }) => places.current.set(index, nativeEvent.layout)}
            />
          ))}
        </ScrollView>
        <GradientView position="left" />
        <GradientView position="right" />
      </View>
    </View>
  );
}

/**
 * The left padding of 140 lets the first chip reach the middle: at the minimum width of 80 its
 * scroll target is 140 + (80 - 360) / 2 = 0. Chips have a border of the same width in both states,
 * with only the colour changing, so selecting one does not shift its neighbours.
 */
const styles = StyleSheet.create({
  column: { gap: unit2x(14) },
  title: { ...font.baseB30, color: color.black3, textAlign: 'center' },
  chips: { gap: unit2x(8), paddingLeft: unit2x(140), paddingRight: unit2x(196) },
  chip: {
    minWidth: unit2x(80),
    height: unit2x(44),
    paddingHorizontal: unit2x(13),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit2x(22),
    borderWidth: unit2x(2),
    borderColor: color.gray_50,
    backgroundColor: color.gray_50,
  },
  wide: { width: unit2x(120) },
  selected: { borderColor: color.primary_pink, backgroundColor: color.white },
  fade: { position: 'absolute', top: 0, bottom: 0, width: unit2x(55), pointerEvents: 'none' },
  left: { left: 0 },
  right: { right: 0, transform: [{ rotate: '180deg' }] },
});
