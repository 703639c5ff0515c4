import { isDone } from '@/api/rest/isDone';
import { addUserCollect } from '@/api/rest/profile';
import { ActionTypes } from '@/store/actionTypes';
import { dispatchStore } from '@/store/rootStore';
import { stickerAction } from '../mission/stickers';

export type UserTags = Record<'gender' | 'birth' | 'skinType' | 'personalColor' | 'eyeShape', string>;

/** True once they are stored. Whoever has given them all has a profile from then on, not only after the next start. */
export async function saveUserTags(tags: UserTags): Promise<boolean> {
  const { gender, birth, skinType, personalColor, eyeShape } = tags;
  const isSaved = await addUserCollect(
    gender,
    birth && Number(birth),
    skinType,
    personalColor,
    eyeShape,
  ).then(isDone, () => false);
  if (isSaved && Object.values(tags).every(Boolean)) {
    dispatchStore({ type: ActionTypes.LOAD_AUTH, data: { savedProfile: 'Y' } });
    void stickerAction('input_tag');
  }
  return isSaved;
}
