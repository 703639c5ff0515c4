/*
 * Draws one choice as a pill for three questions. The exported components set the role and, for
 * colours, a swatch; OptionItem does the rest. Two pills lie on top of each other, a grey one and
 * an outlined one, and the shared values from useSelectAnimation fade and scale between them as
 * isSelected changes. The selection itself belongs to the page.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { CachedImage } from '@/components/Pictures';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { SignUpOptionItem } from '../model/options';
import { useSelectAnimation } from './motion';

export interface OptionItemProps {
  item: SignUpOptionItem;
  isSelected: boolean;
  onClick: () => void;
}

export const SkinTypeItem = (props: OptionItemProps) => <OptionItem {...props} role="radio" />;

export const SkinConcernItem = (props: OptionItemProps) => <OptionItem {...props} role="checkbox" />;

/**
 * mapToOptionItem leaves colorImg out when there is no picture, so this yields undefined and not
 * an empty string, which React Native wouldn't accept outside a Text.
 */
export const FavoriteColorItem = (props: OptionItemProps) => (
  <OptionItem {...props} role="checkbox">
    {props.item.colorImg && <CachedImage source={{ uri: props.item.colorImg }} style={styles.color} />}
  </OptionItem>
);

type Shown = { shown: SharedValue<number> };

/**
 * One value drives both opacity and scale, so at 0.5 the pill is half visible and half its size.
 */
function SelectedButton({ shown }: Shown) {
  const grown = useAnimatedStyle(() => ({ opacity: shown.get(), transform: [{ scale: shown.get() }] }));
  return <Animated.View style={[styles.pill, styles.selected, grown]} />;
}

/**
 * Without shrinks the scale stays at 1 and the grey pill only fades.
 */
function UnselectedButton({ shown, shrinks }: Shown & { shrinks: boolean }) {
  const faded = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ scale: shrinks ? shown.get() : 1 }],
  }));
  return <Animated.View style={[styles.pill, styles.unselected, faded]} />;
}

interface PillProps extends OptionItemProps {
  /** One of few, a row each, or any of several, two a row. */
  role: 'radio' | 'checkbox';
  /** Stands before the name. */
  children?: React.ReactNode;
}

/** A choice as a pill, which grows out of its grey place once it is taken. */
function OptionItem({ item, isSelected, role, onClick, children }: PillProps) {
  const { selectButtonAnimationValue, unselectButtonAnimationValue, checkIconOpacity } =
    useSelectAnimation(isSelected);
  // The check mark is hidden by opacity alone. It keeps its space, so the name has the same width
  // before and after a press.
  const check = useAnimatedStyle(() => ({ opacity: checkIconOpacity.get() }));
  const press = useDebouncedPress(onClick);
  // The role also decides the layout: a checkbox is 157 wide and its grey pill shrinks, a radio is
  // 324 wide and its grey pill keeps its size.
  const isHalf = role === 'checkbox';
  // The order matters: the outlined pill is drawn over the grey one, and the content over both.
  return (
    <Pressable
      role={role}
      aria-checked={isSelected}
      aria-label={item.name}
      onPress={press}
      style={[styles.cell, { width: unit2x(isHalf ? 157 : 324) }]}
    >
      <UnselectedButton shown={unselectButtonAnimationValue} shrinks={isHalf} />
      <SelectedButton shown={selectButtonAnimationValue} />
      <View style={styles.content}>
        {children}
        <Text numberOfLines={1} style={styles.label}>
          {item.name}
        </Text>
        <Animated.View style={[styles.check, check]}>
          <Image source={images.ic_12_checkmark} style={styles.checkIcon} />
        </Animated.View>
      </View>
    </Pressable>
  );
}

/**
 * The pills fill the cell, and their radius of 30 is half its height of 60, which makes the ends
 * round. The label takes the free width and so pushes the check mark to the right end.
 */
const styles = StyleSheet.create({
  cell: { height: unit2x(60) },
  pill: { ...StyleSheet.absoluteFill, borderRadius: unit2x(30) },
  unselected: { backgroundColor: color.gray_10 },
  selected: { borderWidth: 1, borderColor: color.black, backgroundColor: color.white },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: unit2x(21) },
  color: { width: unit2x(30), height: unit2x(30), borderRadius: unit2x(15), marginRight: unit2x(10) },
  label: { ...font.baseB28, lineHeight: unit2x(20), color: color.gray_900, flex: 1 },
  check: { marginLeft: unit2x(4) },
  checkIcon: { width: unit2x(13), height: unit2x(13) },
});
