import { Pressable, StyleSheet, Text } from 'react-native';
import { signOut } from '@/shared/signIn';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

/** The way out for who took the wrong account: no screen before a new account's first steps can be gone back to. */
export function OtherAccount() {
  const leave = useSingleRunCallback(signOut);
  return (
    <Pressable role="button" onPress={() => void leave()} style={styles.line}>
      <Text style={styles.text}>{t('signup/otherAccount')}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { alignSelf: 'center', paddingVertical: unit2x(12), paddingHorizontal: unit2x(20) },
  text: {
    ...font.baseR26,
    lineHeight: unit2x(18),
    color: color.gray_700,
    textDecorationLine: 'underline',
  },
});
