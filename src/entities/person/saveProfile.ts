/*
 * Saves profile fields and reports the outcome without throwing when the request fails.
 */
import type { ProfileFields, ProfileScope } from '@/api/endpoints/profile';
import { isDone } from '@/api/rest/isDone';
import { updateProfile } from '@/api/rest/profile';
import { dispatchStore } from '@/store/rootStore';
import { getNickname } from '@/store/session';
import { profileChanged } from './changes';

export async function saveProfile(scope: ProfileScope, changes: ProfileFields) {
  // Read before the save, to compare with the session's nickname afterwards: a difference makes
  // `profileChanged` refresh whatever carries the name.
  const nickname = getNickname();
  const answer = await dispatchStore(updateProfile(scope, changes)).catch(() => undefined);
  const isSaved = isDone(answer);
  if (isSaved) profileChanged(changes, getNickname() !== nickname);
  const row = answer?.response?.[0];
  return { isSaved, isTaken: Number(row?.C00) === -1, message: String(row?.C01 ?? '') };
}
