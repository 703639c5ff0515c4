import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Like } from '@/components/Animation';
import { Icon } from '@/components/Pictures/Icon';
import { t } from '@/store/texts';
import { getHitslop } from '@/theme';

interface OptionHeartProps {
  isOn: boolean;
  onPress: () => void;
  size?: number;
  /** Whose heart it is, where there are several. */
  name?: string;
  offIcon?: 'ic_24_zzim_bg_w' | 'ic_24_zzim_off_icon';
  style?: StyleProp<ViewStyle>;
  /** Lies over the heart. */
  children?: ReactNode;
}

/** Key it by its option, so that it never moves out of another option's state. */
export const OptionHeart = ({
  isOn,
  onPress,
  size = 24,
  name,
  offIcon = 'ic_24_zzim_bg_w',
  style,
  children,
}: OptionHeartProps) => (
  <Pressable
    role="checkbox"
    aria-label={[name, t('rank/like')].filter(Boolean).join(' ')}
    aria-checked={isOn}
    hitSlop={getHitslop(10, 10, 10, 10)}
    onPress={() => onPress()}
    style={style}
  >
    <Like
      isOn={isOn}
      delay={150}
      onComponent={<Icon name="icon_like_pink" size={size} />}
      offComponent={<Icon name={offIcon} size={size} />}
    />
    {children}
  </Pressable>
);
