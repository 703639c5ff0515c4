/*
 * Draws the index of a list as a column of labels and reports which one a finger or a slider
 * action picks. A touch becomes a position from 0 to 1, the position an index, and the index goes
 * to the caller only when it differs from the last one picked. The touch area lies over the labels
 * and refuses to give up a gesture once it has it, so a list beneath can't take over halfway.
 */
import { useRef, useState } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type GestureResponderEvent,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { slider } from '@/components/slider';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { predictIndex } from './sections';

/**
 * The length by which a finger's way is divided. The box is 20 taller for its padding of 10 at
 * both ends, so the labels share roughly this height and line up with the positions.
 */
const HEIGHT = unit2x(442);

interface AssistanceBarProps {
  keys: readonly string[];
  onKeySelected: (index: number) => void;
}

/** The labels of a list in a column that follows a finger. */
export function AssistanceBar({ keys, onKeySelected }: AssistanceBarProps) {
  // Unset until the first pick, so that picking the first label is also reported.
  const [selected, setSelected] = useState<number>();

  function select(index: number) {
    // A moving finger sends many events within one label, and this lets only the first through. It
    // also stops a touch on an empty index, for which predictIndex gives 0 though there is no key.
    if (index === selected || keys[index] === undefined) return;
    setSelected(index);
    onKeySelected(index);
  }

  return (
    <View style={styles.side}>
      <View style={styles.place}>
        <Indicator keys={keys} />
        <GestureInput
          {...slider({
            label: t('searchBrand/index'),
            value: selected ?? 0,
            most: keys.length - 1,
            text: keys[selected ?? 0],
            isDownward: true,
            onChange: select,
          })}
          onPositionChanged={(position) => select(predictIndex(position, keys.length))}
        />
      </View>
    </View>
  );
}

/**
 * Hidden from screen readers, as the slider laid over it already tells the label and the value.
 */
const Indicator = ({ keys }: { keys: readonly string[] }) => (
  <View aria-hidden style={styles.box}>
    {keys.map((key) => (
      <View key={key} style={[layout.flex, layout.center]}>
        <Text style={styles.key}>{key}</Text>
      </View>
    ))}
  </View>
);

/** Tells where a finger is along the column: 0 at its top, 1 at its bottom. */
function GestureInput({
  onPositionChanged,
  ...props
}: ViewProps & { onPositionChanged: (position: number) => void }) {
  // A ref, since it changes in the middle of a gesture and nothing drawn depends on it.
  const areaTop = useRef(0);
  // Once a finger has left the area, only its place on the page can be relied on.
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    onPositionChanged((nativeEvent.pageY - areaTop.current) / HEIGHT);

  return (
    <View
      {...props}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        // Has to be set before the first follow, which measures from it. A touch at 300 on the
        // page and 100 within the area puts the top at 200; a later move to 200 plus half of
        // HEIGHT then gives 0.5.
        areaTop.current = event.nativeEvent.pageY - event.nativeEvent.locationY;
        follow(event);
      }}
      onResponderMove={follow}
      onResponderRelease={follow}
      style={[styles.area, unscrolled]}
    />
  );
}

// A browser would scroll the page under the finger.
const unscrolled = { touchAction: 'none' } as ViewStyle;

/**
 * The area fills the whole place with its left padding, so a finger may land beside the labels.
 * Touches on the rest of the side pass through to what lies below.
 */
const styles = StyleSheet.create({
  side: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: unit2x(16),
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  place: { paddingLeft: unit2x(31), paddingRight: unit2x(1) },
  box: {
    width: unit2x(20),
    height: HEIGHT + 20,
    paddingVertical: 10,
    borderRadius: unit2x(10),
    borderWidth: unit2x(1),
    borderColor: color.gray_100,
    backgroundColor: color.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  key: { ...font.baseB26, color: color.black3 },
  area: { ...StyleSheet.absoluteFill, top: 10 - unit2x(5) },
});
