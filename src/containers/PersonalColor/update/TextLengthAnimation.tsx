import { useState } from 'react';
import { StyleSheet, Text, View, type TextProps } from 'react-native';
import { useEvery } from '@/store/hooks/useEvery';

interface TextLengthAnimationProps extends TextProps {
  text: string;
  /** From one letter to the next, in milliseconds. */
  duration?: number;
}

/** Writes a text letter by letter, over and over, in the room that all of it takes. */
export function TextLengthAnimation({ text, duration = 500, style, ...props }: TextLengthAnimationProps) {
  const [pace] = useState(duration);
  const [counter, setCounter] = useState(0);
  useEvery(pace, () => setCounter((count) => count + 1));

  if (!text) return null;
  return (
    <View aria-hidden>
      <Text {...props} style={[style, styles.room]}>
        {text}
      </Text>
      <Text {...props} style={[style, StyleSheet.absoluteFill]}>
        {text.slice(0, (counter % text.length) + 1)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ room: { opacity: 0 } });
