/*
 * Draws the alarm icon of a header and pushes the notifications screen when it is pressed. The
 * icon and the button's label read the same red dot target with the same default, so what is heard
 * follows what is seen.
 */
import { Pressable } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation, { getCurrentRouteName } from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { layout } from '@/theme';
import { images } from '@/theme/images';
import { IconWithRedDot, useRedDot } from '../RedDot';

/** Opens the notifications from a header; a dot tells of new ones. */
export function NotificationButton() {
  const [hasNews] = useRedDot('notification', false);
  // The route is read inside the press and before the push, so the event names the screen that was
  // left.
  const open = useDebouncedPress(() => {
    logEvent('click_navi_notice', { place: getCurrentRouteName().currentRouteName });
    navigation.push('Notification');
  }, debounceDefaultTime());

  return (
    <Pressable
      role="button"
      aria-label={t(hasNews ? 'header/notifications/new' : 'header/notifications')}
      hitSlop={layout.hitSlop}
      onPress={open}
    >
      <IconWithRedDot source={images.ic_24_alarm} redDotTarget="notification" defaultValue={false} />
    </Pressable>
  );
}
