import { Pressable } from 'react-native';
import { isNewUserInDay } from '@/store/session/newUser';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { NewUserTooltip, type NewUserTooltipProps } from './NewUserTooltip';

interface ClosableHintProps extends NewUserTooltipProps {
  /** Its place in its parent, in points of the design. */
  top: number;
  left: number;
  onPress: () => void;
}

/** A new user's hint that lies over something until it is tapped. */
export const ClosableHint = ({ top, left, onPress, ...hint }: ClosableHintProps) =>
  isNewUserInDay() && (
    <Pressable
      role="button"
      aria-label={t('hint/close')}
      onPress={onPress}
      style={{ position: 'absolute', zIndex: 2, top: unit2x(top), left: unit2x(left) }}
    >
      <NewUserTooltip {...hint} />
    </Pressable>
  );
