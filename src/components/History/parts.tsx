/*
 * Supplies the pieces around the list of a history: the head that folds, the link that starts
 * editing, the button for a new matching and the view for an empty list. keptResultHead returns a
 * height together with a render function, and FoldingHead needs that height to animate, so the two
 * must agree.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { Button } from '../HomeBlock/Button';
import { LazyUnmounter } from '../Tooltip/LazyUnmounter';

/** The head of a history, which folds away while the list is edited. */
export function FoldingHead({
  isShown,
  height,
  children,
}: {
  isShown: boolean;
  height: number;
  children: ReactNode;
}) {
  // Runs from 1, unfolded, to 0, folded, and drives opacity and height together. It starts at 1,
  // so a head shown from the start does not unfold first.
  const editButtonVisible = useSharedValue(1);
  // Returns a function, so that no animation starts during rendering.
  const turn = (to: number) => () => editButtonVisible.set(withTiming(to, { duration: 250 }));
  const [showEditButton, hideEditButton] = [turn(1), turn(0)];
  // Halfway, a head of height 159 is 79.5 high and half transparent. The list below moves up with
  // it.
  const folded = useAnimatedStyle(() => ({
    opacity: editButtonVisible.get(),
    height: editButtonVisible.get() * height,
  }));
  // The delay of 500 is longer than the fold of 250, which leaves the animation time to end.
  return (
    <LazyUnmounter mounted={isShown} delay={500} entering={showEditButton} exiting={hideEditButton}>
      <Animated.View style={[styles.head, folded]}>{children}</Animated.View>
    </LazyUnmounter>
  );
}

/**
 * Has to be a component: it calls a hook, and keptResultHead is a plain function that draws it
 * only at times.
 */
const ChangeButton = ({ onPress }: { onPress: () => void }) => (
  <Button round onPress={useDebouncedPress(onPress)}>
    {t('change2')}
  </Button>
);

/** A head that shows the result which the person keeps. Changing it, and editing, take more than one result. */
export function keptResultHead(
  kept: ReactNode,
  results: readonly unknown[] | undefined,
  onChange: () => void,
) {
  // Results that have not arrived count as none.
  const hasSeveral = (results?.length ?? 0) > 1;
  // 159 is the kept row of 121 plus the edit link of 38. Change it along with either of them, or
  // the head is cut off or leaves a gap.
  return {
    height: unit2x(hasSeveral ? 159 : 121),
    render: (startEditing: () => void) => (
      <>
        <View style={styles.kept}>
          {kept}
          {hasSeveral && <ChangeButton onPress={onChange} />}
        </View>
        {hasSeveral && <EditLink onPress={startEditing} />}
      </>
    ),
  };
}

export const EDIT_BUTTON_CONTAINER_HEIGHT = unit2x(38);

export const EditLink = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" style={styles.edit} onPress={onPress}>
    <Text style={styles.editText}>{t('matching/history/edit')}</Text>
  </Pressable>
);

/** Leads to a new matching. */
export const MatchButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Button
    fill
    round
    containerStyle={styles.match}
    textStyle={font.baseB30}
    onPress={useDebouncedPress(onPress)}
  >
    {label}
  </Button>
);

/**
 * Everything except text goes on to MatchButton.
 */
export const EmptyHistory = ({ text, ...button }: { text: string; label: string; onPress: () => void }) => (
  <View style={styles.empty}>
    <Text style={styles.emptyText}>{text}</Text>
    <MatchButton {...button} />
  </View>
);

/**
 * Without the hidden overflow the content would show over the list while the head shrinks. The
 * kept row's thick bottom border lies within its 121.
 */
const styles = StyleSheet.create({
  head: { overflow: 'hidden' },
  kept: {
    ...layout.flexRow,
    height: unit2x(121),
    paddingHorizontal: unit2x(15),
    borderBottomWidth: unit2x(8),
    borderColor: color.gray_50,
  },
  edit: {
    height: EDIT_BUTTON_CONTAINER_HEIGHT,
    paddingHorizontal: unit2x(15),
    alignSelf: 'flex-start',
    justifyContent: 'center',
  },
  editText: { ...font.baseR26, color: color.gray_400 },
  match: { height: unit2x(46), paddingHorizontal: unit2x(32) },
  empty: { ...layout.center, flex: 1, gap: unit2x(20), padding: unit2x(30) },
  emptyText: { ...font.baseR30, lineHeight: unit2x(22), color: color.gray_400, textAlign: 'center' },
});
