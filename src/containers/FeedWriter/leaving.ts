import { useNavigation } from '@react-navigation/native';
import { useGuardedBack } from '@/components/Animation';
import { showAlert } from '@/platform/alert';
import { t } from '@/store/texts';

/** Gives what a header's back button does; the back key does the same. */
export function useExitQuestion(question: string, stay = 'cancel', leave = 'exit') {
  const navigation = useNavigation();
  const ask = () =>
    showAlert(t(question), '', [
      { text: t(stay), style: 'cancel' },
      { text: t(leave), style: 'destructive', onPress: () => navigation.goBack() },
    ]);
  useGuardedBack(ask);
  return ask;
}
