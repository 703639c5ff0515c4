import { addUserCollect, findUserCollect } from '@/api/rest/profile';
import { ActionTypes } from '@/store/actionTypes';
import { dispatchStore } from '@/store/rootStore';
import { stickerAction } from '../mission/stickers';
import { profileChanged } from './changes';

export type UserTags = Record<'gender' | 'birth' | 'skinType' | 'personalColor' | 'eyeShape', string>;

export async function readUserTags(): Promise<UserTags> {
  const { list } = await findUserCollect();
  if (!list) throw new Error('The saved tags could not be read');
  const [row] = list;
  return {
    gender: row?.GENDER ?? '',
    birth: String(Number(row?.BIRTH_YY) || ''),
    skinType: String(row?.SKIN_TYPE ?? ''),
    personalColor: String(row?.PERSONAL_COLOR ?? ''),
    eyeShape: String(row?.EYE_SHAPE ?? ''),
  };
}

const save = ({ gender, birth, skinType, personalColor, eyeShape }: UserTags) =>
  addUserCollect(gender, birth && Number(birth), skinType, personalColor, eyeShape);

/**
 * True once they are stored. The server takes all tags at once, so the others go as it has them. Whoever has given them
 * all has a profile from then on, not only after the next start.
 */
export async function saveUserTags(changes: Partial<UserTags>): Promise<boolean> {
  try {
    const tags = { ...(await readUserTags()), ...changes };
    if (!(await save(tags))) return false;
    profileChanged();
    if (Object.values(tags).every(Boolean)) {
      dispatchStore({ type: ActionTypes.LOAD_AUTH, data: { savedProfile: 'Y' } });
      void stickerAction('input_tag');
    }
    return true;
  } catch {
    return false;
  }
}
