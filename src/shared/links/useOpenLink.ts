import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/store/hooks/state';
import { getCurrentRouteName } from '@/store/navigation';
import { openNotificationLink } from './openLink';
import type { PushLink } from './pushLink';

/** Opens a link from a screen, for whoever is signed in. `place` names that screen; by default the one in front. */
export function useOpenLink(place?: string) {
  const navigation = useNavigation();
  const auth = useAppSelector((state) => state.auth);
  return (link: PushLink) =>
    openNotificationLink(auth, link, place ?? getCurrentRouteName().currentRouteName ?? '', navigation);
}
