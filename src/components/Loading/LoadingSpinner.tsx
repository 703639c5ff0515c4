/*
 * Shows a turning picture with the role and name that screen readers need. `Endless` does the
 * turning, and rests while the spinner's screen is not shown.
 */
import { Image, View, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/store/texts';
import { layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Endless } from './Endless';

export interface SpinnerProps {
  size?: 'large' | 'small';
}

interface LoadingSpinnerProps extends SpinnerProps {
  /**
   * Goes to the outer box, which does not turn.
   */
  customStyle?: StyleProp<ViewStyle>;
}

export function LoadingSpinner({ customStyle, size = 'large' }: LoadingSpinnerProps) {
  // The picture is square, so it turns within the same circle throughout.
  const side = unit2x(size === 'small' ? 30 : 50);
  return (
    <View role="progressbar" aria-label={t('loading/label')} style={[layout.center, customStyle]}>
      <Endless property="rotate" from="0deg" to="360deg" duration={500}>
        <Image source={images.ic_spinner} style={{ width: side, height: side }} />
      </Endless>
    </View>
  );
}
