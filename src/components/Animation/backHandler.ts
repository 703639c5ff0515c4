import { NavigationContext, useIsFocused, useNavigation } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { backKey } from '@/platform/backKey';
import { isAndroid } from '@/store/utils/platform';

type BackHandler = () => boolean;

/** Hands the phone's back key to a screen while it is enabled. The handler answers whether it used the key. */
export function useBackHandler(handler: BackHandler, enabled: boolean) {
  const navigation = use(NavigationContext);
  const onBack = useEffectEvent(() => {
    // oxlint-disable-next-line screens/own-turn -- what lies below another screen leaves it the key
    if (navigation && !navigation.isFocused()) return false;
    return handler();
  });
  useEffect(() => (enabled && isAndroid() ? backKey.addHandler(() => onBack()) : undefined), [enabled]);
}

/** Neither a swipe nor the back key leaves the screen; the key does this instead. */
export function useGuardedBack(onBackKey?: () => void) {
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
  useBackHandler(() => {
    onBackKey?.();
    return true;
  }, useIsFocused());
}

const removers = new Map<BackHandler, () => void>();

export function addBackHandler(handler: BackHandler) {
  removeBackHandler(handler);
  removers.set(handler, backKey.addHandler(handler));
}

export function removeBackHandler(handler: BackHandler) {
  removers.get(handler)?.();
  removers.delete(handler);
}
