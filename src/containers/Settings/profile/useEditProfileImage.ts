/*
 * Manages the profile photo within the edit form: it offers the action sheet, remembers a picked
 * file and uploads it when `savePhoto` is called. The address it returns is the picked file, or
 * else the stored picture with a changing suffix. `savePhoto` may be called again after a refused
 * save.
 */
import { useRef, useState } from 'react';
import { userRelation } from '@/api/graphql/users';
import { openCamera, openImgPicker } from '@/api/media';
import { showActionSheet } from '@/components/ActionSheet';
import { actionTypes, clientAction } from '@/entities/mission/context';
import { stickerAction } from '@/entities/mission/stickers';
import { useAppSelector } from '@/store/hooks/state';
import { useLoad } from '@/store/hooks/useLoad';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { getMyProfileImgForUpdate } from '@/store/urls/content';
import { removePhoto, roundCrop, uploadPhoto } from './photo';

/**
 * The position is the meaning: `onClickActionsheet` compares indexes 1, 2 and 3. Deletion must
 * stay last, because it is cut off when there is no picture.
 */
const profileActionSheet = ['cancel', 'takePhoto', 'editProfile/edit', 'editProfile/delete'];

/** A chosen photo waits for the form's save; a deletion happens at once. */
export function useEditProfileImage() {
  const version = useAppSelector(({ profile }) => profile);
  // `Date.now` is passed as the initializer and runs once per mount. The address thus stays the
  // same across renders but differs at the next opening.
  const [shownSince] = useState(Date.now);
  const [chosen, setChosen] = useState('');
  // The rest of the form may be refused: then the photo is there already.
  const stored = useRef('');
  // Undefined until a photo is stored or deleted here; from then on it overrules the loaded
  // relation, which still describes the earlier state.
  const [changedTo, setChangedTo] = useState<'own' | 'default'>();
  const relation = useLoad(userRelation);
  // While loading, no deletion is offered. Afterwards anything but 'N' counts as a picture, even
  // when no data came.
  const hasPicture = changedTo ? changedTo === 'own' : !relation.isLoading && relation.data?.profile !== 'N';

  async function remove() {
    if (!(await removePhoto())) return;
    setChangedTo('default');
    setChosen('');
  }

  // Index 0 and any unknown index do nothing. An empty path from the camera or picker keeps the
  // earlier choice.
  async function onClickActionsheet(index: number) {
    if (index === 3) await remove();
    if (index !== 1 && index !== 2) return;
    const path = await (index === 1 ? openCamera(roundCrop) : openImgPicker(roundCrop));
    if (path) setChosen(path);
  }

  async function onClickChangeProfile() {
    const options = profileActionSheet.slice(0, hasPicture ? 4 : 3).map((key) => t(key));
    await onClickActionsheet(await showActionSheet({ options }));
  }

  /** False when a chosen photo is not stored. */
  async function savePhoto() {
    // With nothing picked, or the same file already uploaded, there is nothing to do and the save
    // counts as successful.
    if (!chosen || chosen === stored.current) return true;
    void stickerAction('profile_image');
    if (!(await uploadPhoto(chosen, 'error_EditProfilePage'))) return false;
    stored.current = chosen;
    setChangedTo('own');
    clientAction(actionTypes.PROFILE_IMAGE);
    return true;
  }

  return {
    uri: chosen || getMyProfileImgForUpdate(getUserId(), `${version}_${shownSince}`),
    isChanged: chosen !== '',
    onClickChangeProfile,
    savePhoto,
  };
}
