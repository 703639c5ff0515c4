/*
 * A white header bar with a back button wired to the current navigation, and a separator below it
 * on request.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { goBack } from '@/store/utils/navigation';
import { color, getHitslop, unit2x } from '@/theme';
import { Separator } from '../Layout';
import { BackIcon } from './buttons';
import { HeaderBar, type HeaderBarProps } from './HeaderBar';

interface CustomHeaderProps extends HeaderBarProps {
  showLine?: boolean;
  /**
   * Added to the bar's own style, whereas a `containerStyle` replaces both.
   */
  addStyle?: StyleProp<ViewStyle>;
}

/** The plain header: a way back, and what else a screen gives it. */
export function CustomHeader({
  showLine = false,
  addStyle,
  statusBarColor = 'white',
  ...bar
}: CustomHeaderProps) {
  const navigation = useNavigation();
  // The caller's props are spread last, so a `leftComponent` of its own takes the place of the
  // back button.
  return (
    <>
      <HeaderBar
        containerStyle={[styles.bar, addStyle]}
        leftComponent={<BackIcon hitSlop={getHitslop(10, 20, 14, 14)} onPress={goBack(navigation)} />}
        statusBarColor={statusBarColor}
        {...bar}
      />
      {showLine && <Separator />}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: unit2x(14), marginBottom: unit2x(5), backgroundColor: color.white },
});
