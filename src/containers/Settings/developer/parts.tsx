/*
 * Supplies the pieces that the developer panels are put together from: buttons made from a record
 * of actions, a strip that scrolls sideways, an input and a line of text. TextButtons wraps its
 * actions in attempt, so one that throws and one that rejects end the same way.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, TextInput, type TextInputProps } from 'react-native';
import { color, font, layout, unit2x } from '@/theme';

export type Actions = Record<string, () => unknown>;

/** A step that fails ends its button's sequence, and nothing is shown. */
export const attempt = (action: () => unknown) => () => void (async () => action())().catch(() => undefined);

/**
 * The title is both the label and the React key, which works because the keys of a record are
 * unique.
 */
export const TextButtons = ({ actions, tint = 'blue' }: { actions: Actions; tint?: string }) =>
  Object.entries(actions).map(([title, action]) => (
    <Pressable key={title} role="button" onPress={attempt(action)} style={styles.button}>
      <Text style={[font.baseR24, { color: tint }]}>{title}</Text>
    </Pressable>
  ));

export const Strip = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={layout.flexRow}
  >
    {children}
  </ScrollView>
);

/**
 * The caller's props come after the defaults and replace them. Style is taken out beforehand so
 * that it's added to the base style instead.
 */
export const DevInput = ({ style, ...input }: TextInputProps) => (
  <TextInput
    placeholder="actionId"
    aria-label={input.placeholder ?? 'actionId'}
    {...input}
    style={[styles.input, style]}
  />
);

export const Line = ({ children }: { children: string }) => <Text style={styles.line}>{children}</Text>;

const styles = StyleSheet.create({
  button: { padding: unit2x(4) },
  input: {
    ...font.baseR22,
    width: unit2x(100),
    height: unit2x(30),
    paddingHorizontal: unit2x(4),
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: 'green',
  },
  line: { ...font.baseR22, color: color.black },
});
