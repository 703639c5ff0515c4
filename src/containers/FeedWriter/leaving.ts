import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useBackHandler } from '@/components/Animation';
import { showAlert } from '@/platform/alert';
import { t } from '@/store/texts';

/** Neither a swipe nor the back key leaves the screen; the key does this instead. */
export function useGuardedBack(onBackKey?: () => void) {
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
  useBackHandler(() => {
    onBackKey?.();
    return true;
  }, useIsFocused());
}

/** Gives what a header's back button does; the back key does the same. */
export function useExitQuestion(question: string, stay = 'cancel', leave = 'exit') {
  const navigation = useNavigation();
  const ask = () =>
    showAlert(t(question), '', [
      { text: t(stay), style: 'cancel' },
      { text: t(leave), style: 'destructive', onPress: () => navigation.isFocused() && navigation.goBack() },
    ]);
  useGuardedBack(ask);
  return ask;
}
