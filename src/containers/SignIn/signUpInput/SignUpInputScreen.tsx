import { useGuardedBack } from '@/components/Animation';
import type { ScreenProps } from '@/components/screens';
import { completeAuthentication } from '@/store/actions';
import { dispatchStore } from '@/store/rootStore';
import { loggingEvent } from './logs';
import { NicknameAndAgreement } from './NicknameAndAgreement';

/** What a new account still needs. There is no way back from here. */
export default function SignUpInput({ route }: ScreenProps<'SignUpInput'>) {
  useGuardedBack();

  return (
    <NicknameAndAgreement
      onConfirmAgreeModal={() => {
        loggingEvent(route.params?.accountType ?? '');
        dispatchStore(completeAuthentication());
      }}
    />
  );
}
