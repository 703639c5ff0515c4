/*
 * Draws the lines of the settings menu. A row translates its text key, fills in an optional code,
 * and becomes pressable only if it gets a handler; a second text at the right end can carry an
 * action of its own. The hint is a separate line that opens the phone's settings for the app.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { opener } from '@/platform/opener';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, getHitslop, layout, unit2x } from '@/theme';

interface RenderItemProps {
  text: string;
  /** Without it the row only tells something. */
  onClickText?: () => void;
  /** Fills the label. */
  numberCode?: string;
  /**
   * A text key like the label's; without it no action is drawn and onClickRightText goes unused.
   */
  rightText?: string;
  onClickRightText?: () => void;
}

const hitSlop = getHitslop(10, 10, 10, 10);

export function RenderItem({
  text,
  onClickText,
  numberCode = '',
  rightText,
  onClickRightText,
}: RenderItemProps) {
  // The code is passed as the argument of the text, so it shows only where the text has a slot for
  // it. Rows without a code pass an empty string.
  const label = <Text style={styles.label}>{t(text, numberCode)}</Text>;
  return (
    <View style={styles.row}>
      {onClickText ? (
        <Pressable role="button" hitSlop={hitSlop} onPress={() => onClickText()} style={layout.flex}>
          {label}
        </Pressable>
      ) : (
        label
      )}
      {rightText && (
        <Pressable role="button" hitSlop={hitSlop} onPress={onClickRightText}>
          <Text style={styles.action}>{t(rightText)}</Text>
        </Pressable>
      )}
    </View>
  );
}

export function NotificationOffHint() {
  const openSettings = useDebouncedPress(() => void opener.openSettings());
  return (
    <Pressable role="button" onPress={openSettings} style={styles.hint}>
      <Text style={styles.hintText}>{t('notification/offInformation')}</Text>
      <Text style={styles.hintText}>{t('on')}</Text>
    </Pressable>
  );
}

/**
 * Shared by the row and the hint so that their edges line up. The const assertion keeps
 * 'space-between' a literal type, which the style types require; a plain string would be rejected.
 */
const line = { ...layout.flexRow, justifyContent: 'space-between', marginHorizontal: unit2x(12) } as const;

const styles = StyleSheet.create({
  row: line,
  label: { ...font.baseM32, lineHeight: unit2x(22), color: color.gray_800 },
  action: { ...font.baseR28, color: color.primary_skyblue },
  hint: {
    ...line,
    marginTop: unit2x(14),
    paddingTop: unit2x(14),
    borderTopWidth: unit2x(1),
    borderColor: color.gray_50,
  },
  hintText: { ...font.baseR26, color: color.gray3 },
});
