/*
 * Draws one sign-in button from its `SocialButton` entry. The entry's `login` isn't called here;
 * the press goes to the parent.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { c, font, unit2x } from '@/theme';
import type { SocialButton } from './socialButtons';

interface SocialLoginButtonProps {
  button: SocialButton;
  onPress: () => void;
}

export const SocialLoginButton = ({ button, onPress }: SocialLoginButtonProps) => {
  // The border is there for every button and takes the background's colour unless `hasBorder` is
  // set, so all have the same inner space.
  const { iconImage, backgroundColor, hasBorder, label, loginTextColor } = button;
  return (
    <Pressable role="button" onPress={onPress} style={styles.touch}>
      <View style={[styles.box, { backgroundColor, borderColor: hasBorder ? '#dddddd' : backgroundColor }]}>
        <Image source={iconImage} style={styles.icon} />
        <Text style={[styles.label, c[loginTextColor]]}>{t(label)}</Text>
      </View>
    </Pressable>
  );
};

/**
 * Padding, icon and margin of 20 each start every label 60 in from the border, which lines the
 * labels up.
 */
const styles = StyleSheet.create({
  touch: { marginTop: unit2x(12) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: unit2x(260),
    height: unit2x(44),
    paddingHorizontal: unit2x(20),
    borderWidth: 1,
    borderRadius: 5,
  },
  icon: { width: unit2x(20), height: unit2x(20) },
  label: { ...font.baseB28, lineHeight: unit2x(20.5), marginLeft: unit2x(20) },
});
