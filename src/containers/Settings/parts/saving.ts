import type { ProfileFields, ProfileScope } from '@/api/endpoints/profile';
import { isDone } from '@/api/rest/isDone';
import { updateProfile } from '@/api/rest/profile';
import { profileChanged } from '@/entities/person/changes';
import { showShortToast } from '@/shared/toasts';
import { useBusy } from '@/store/hooks/useBusy';
import { useScreen } from '@/store/navigation/screen';
import { dispatchStore } from '@/store/rootStore';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';

export const toastNotSaved = () => showShortToast(t('settings/notSaved'));

export async function saveProfile(scope: ProfileScope, changes: ProfileFields) {
  const nickname = getNickname();
  const answer = await dispatchStore(updateProfile(scope, changes)).catch(() => undefined);
  const isSaved = isDone(answer);
  if (isSaved) profileChanged(getNickname() !== nickname);
  const row = answer?.response?.[0];
  return { isSaved, isTaken: Number(row?.C00) === -1, message: String(row?.C01 ?? '') };
}

/** One save at a time. What its answer leads to waits until the screen shows. */
export function useSaving() {
  const screen = useScreen();
  const [isSaving, whileSaving] = useBusy();

  return {
    isSaving,
    whenBack: screen.whenBack,
    leave: () => screen.whenBack(() => screen.goBack()),
    /** Makes a press handler of the work. */
    saving: (work: () => Promise<void>) => () => whileSaving(work),
  };
}
