/*
 * Splits a text at its blank lines and sets the given component beside each paragraph, so that
 * wrapped lines stay indented.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';
import { RichText } from '@/components/RichText';
import { layout, unit2x } from '@/theme';

interface TextIndentProps {
  children?: string;
  /** Stands before every paragraph. */
  leftComponent: ReactNode;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Single line breaks stay inside a paragraph. 'a', four line feeds and 'b' split into 'a', an
 * empty piece and 'b'; the empty piece becomes a line holding one space, without the component.
 */
export const TextIndent = ({ children, leftComponent, textStyle }: TextIndentProps) =>
  !!children &&
  children.split(/\r\n\r\n|\n\n|\r\r/).map((paragraph, place) =>
    paragraph ? (
      <View key={place} style={styles.row}>
        {leftComponent}
        <RichText text={`${paragraph}\n`} style={[layout.flex, textStyle]} />
      </View>
    ) : (
      <Text key={place} style={textStyle}>
        {' '}
      </Text>
    ),
  );

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: unit2x(4) } });
