/*
 * Measures the window and the text, and compares the two to decide whether the text must run.
 * While it runs, a second copy follows the first one gap behind. The shift per round is one text
 * plus one gap, which puts the copy exactly where the first began.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { unit2x } from '@/theme';
import { InfinityLoopAnimation } from '../Animation/InfinityLoopAnimation';

const GAP = unit2x(40);
/**
 * Multiplied by the distance, so long and short texts run equally fast: 200 points take 6000.
 */
const MILLISECONDS_A_POINT = 30;

/** One line of text, which runs round and round where it is wider than its place. */
export function Marquee({ children, style }: { children: string; style?: StyleProp<TextStyle> }) {
  const [room, setRoom] = useState(0);
  const [width, setWidth] = useState(0);
  // Stands still until the window is measured. The extra point absorbs rounding: in a room of 200,
  // a text of 200.5 rests and one of 202 runs.
  const isRunning = room > 0 && width > room + 1;
  return (
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={styles.window}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
    >
      <InfinityLoopAnimation
        key={`${isRunning}${children}`}
        horizontal
        isPlay={isRunning}
        loopLength={-(width + GAP)}
        duration={(width + GAP) * MILLISECONDS_A_POINT}
        style={styles.line}
      >
        <Text style={style} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          {children}
        </Text>
        {isRunning && (
          <Text aria-hidden style={style}>
            {children}
          </Text>
        )}
      </InfinityLoopAnimation>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ window: { flexGrow: 0 }, line: { flexDirection: 'row', gap: GAP } });
