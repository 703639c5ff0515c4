import { useNavigation } from '@react-navigation/native';
import type { ProfileFields, ProfileScope } from '@/api/endpoints/profile';
import { isDone } from '@/api/rest/isDone';
import { updateProfile } from '@/api/rest/profile';
import { showShortToast } from '@/shared/toasts';
import { useBusy } from '@/store/hooks/useBusy';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';

export const toastNotSaved = () => showShortToast(t('settings/notSaved'));

export async function saveProfile(scope: ProfileScope, changes: ProfileFields) {
  const answer = await dispatchStore(updateProfile(scope, changes)).catch(() => undefined);
  const row = answer?.response?.[0];
  return { isSaved: isDone(answer), isTaken: Number(row?.C00) === -1, message: String(row?.C01 ?? '') };
}

/** One save at a time. What its answer leads to happens only while the screen still shows. */
export function useSaving() {
  const navigation = useNavigation();
  const [isSaving, whileSaving] = useBusy();

  const ifShown = (action: () => void) => {
    if (navigation.isFocused()) action();
  };

  return {
    isSaving,
    ifShown,
    leave: () => ifShown(() => navigation.goBack()),
    /** Makes a press handler of the work. */
    saving: (work: () => Promise<void>) => () => whileSaving(work),
  };
}
