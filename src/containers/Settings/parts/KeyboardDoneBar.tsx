/*
 * Puts a bar with a single button on the keyboard, which dismisses it; this helps with inputs
 * whose keyboard has no key for that.
 */
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { KeyboardBar } from '@/components/Layout';
import { keyboard } from '@/platform/keyboard';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';

export default function KeyboardDoneBar(props: ComponentProps<typeof KeyboardBar>) {
  // The caller's props are spread after the style, so a style passed in replaces the bar's look as
  // a whole and is not merged with it.
  return (
    <KeyboardBar style={styles.bar} {...props}>
      <Pressable role="button" hitSlop={layout.hitSlop} onPress={() => keyboard.dismiss()}>
        <Text style={styles.done}>{t('keyboard/done')}</Text>
      </Pressable>
    </KeyboardBar>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'flex-end',
    paddingHorizontal: unit2x(20),
    paddingVertical: unit2x(10),
    backgroundColor: color.gray_10,
  },
  done: { ...font.baseB28, color: color.defaultFontColor },
});
