import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { createTapSequence, type Quadrant } from './tapSequence';

const quadrants: Quadrant[] = ['NW', 'NE', 'SW', 'SE'];

/** Four areas that nobody sees: who taps them in the right order gets to the sign-up with an address. */
export function DebugArea({ onOpen }: { onOpen: () => void }) {
  const [tap] = useState(createTapSequence);
  return (
    <View style={styles.area} aria-hidden>
      {quadrants.map((quadrant) => (
        <Pressable
          key={quadrant}
          testID={`quadrant-${quadrant}`}
          tabIndex={-1}
          onPress={() => tap(quadrant) && onOpen()}
          style={styles.quadrant}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, flexDirection: 'row', flexWrap: 'wrap' },
  quadrant: { width: '50%', height: '50%' },
});
