/*
 * Joins the bold name of the sign-in method, an ending that fits it and a fixed closing text.
 */
import { StyleSheet, Text } from 'react-native';
import type { SignInType } from '@/store/storage';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

/**
 * Types not listed here, "email" included, get the short ending.
 */
const longEndings: SignInType[] = ['kakao', 'facebook'];

/** Reminds a person of the way in that they took last time. */
export const LastLoginHint = ({ type }: { type: SignInType }) => (
  <Text style={styles.hint}>
    <Text style={font.baseB26}>{t(`login/${type}`)}</Text>
    {t(longEndings.includes(type) ? 'endingWordLong' : 'endingWordShort')}
    {t('lastLoginNew')}
  </Text>
);

/**
 * Absolute, so the hint appears above the buttons without pushing them down.
 */
const styles = StyleSheet.create({
  hint: {
    ...font.baseR26,
    lineHeight: unit2x(18),
    color: color.black3,
    position: 'absolute',
    top: -unit2x(33),
    paddingTop: unit2x(10),
    paddingBottom: unit2x(7),
    pointerEvents: 'none',
  },
});
