import { StyleSheet, Text, View } from 'react-native';
import type { ClampedTextProps } from './contract';

/** A cut text reports only the lines that it shows, so an unseen whole one is measured. */
export const ClampedText = ({ onCut, onTextLayout, ...text }: ClampedTextProps) => (
  <View>
    <Text {...text} />
    {!!text.numberOfLines && (
      <View aria-hidden style={styles.unseen}>
        <Text
          style={text.style}
          onTextLayout={(event) => {
            onCut(event.nativeEvent.lines.length > (text.numberOfLines ?? Infinity));
            onTextLayout?.(event);
          }}
        >
          {text.children}
        </Text>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  unseen: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
