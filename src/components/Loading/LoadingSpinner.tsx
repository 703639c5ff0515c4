import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { t } from '@/store/texts';
import { layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

export interface SpinnerProps {
  size?: 'large' | 'small';
}

interface LoadingSpinnerProps extends SpinnerProps {
  customStyle?: StyleProp<ViewStyle>;
}

export function LoadingSpinner({ customStyle, size = 'large' }: LoadingSpinnerProps) {
  const side = unit2x(size === 'small' ? 30 : 50);
  return (
    <View role="progressbar" aria-label={t('loading/label')} style={[layout.center, customStyle]}>
      <Animated.Image source={images.ic_spinner} style={[{ width: side, height: side }, turning]} />
    </View>
  );
}

const turning = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: '500ms',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;
