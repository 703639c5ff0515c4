/*
 * Holds the entries of the profile edit form and carries out its actions. Typed fields and chosen
 * tags are kept only as differences laid over the stored values, and they wait for save, which
 * checks the nickname, stores the profile, then the tags, and leaves the screen. Photo changes do
 * not wait: they are uploaded or removed as soon as they are chosen. The guard against leaving
 * compares the same differences, so it covers text and tags but not the photo.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { openImgPicker } from '@/api/media';
import { showActionSheet } from '@/components/ActionSheet';
import { stickerAction } from '@/entities/mission/stickers';
import { saveProfile } from '@/entities/person/saveProfile';
import { readOwnProfile } from '@/entities/person/useOwnProfile';
import { readUserTags, saveUserTags, type UserTags } from '@/entities/person/userTags';
import { showAlert } from '@/platform/alert';
import { showShortToast } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';
import { useOnMount } from '@/store/hooks/timing';
import { useLoad } from '@/store/hooks/useLoad';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { changedFields, hasChanges } from '@/store/utils/changes';
import { yieldFor } from '@/store/utils/wait';
import { getProhibitionWord, isValidNickName } from '@/store/validators';
import { usePickedAddress } from '../address/usePickedAddress';
import { useSaving } from '../parts/saving';
import { removePhoto, roundCrop, uploadPhoto } from '../profile/photo';

const alertMessage = (text: string) => oneButtonAlert(t('alert'), text, t('confirmed'));

/**
 * Gives the text of the first objection, or undefined if the nickname may be saved. The word check
 * runs only on two or more characters without white space, so 'a' goes straight to the general
 * rule.
 */
function objectionTo(nickname: string) {
  const word = /^\S{2,}$/.test(nickname) && getProhibitionWord(nickname);
  if (word) return t('editProfile/prohibitionWord', word);
  return isValidNickName(nickname) ? undefined : t('nicknameAlert');
}

type Fields = Record<'nickname' | 'intro' | 'postNo' | 'address1' | 'address2', string>;

/**
 * The nickname is put in lower case before it is compared. The address goes whole or not at all:
 * if only address2 changes from '101' to '102', postNo and address1 are sent with it.
 */
function changesOf(fields: Fields, stored: Fields) {
  const { nickname, intro, ...address } = fields;
  // A flat goes with its house.
  return {
    ...changedFields({ nickname: nickname.toLowerCase(), intro }, stored),
    ...(hasChanges(address, stored) && address),
  };
}

/** `pickedPhoto` was chosen on another screen, and becomes the profile's at once. */
export function useEditProfile(pickedPhoto?: string) {
  const {
    nickname = '',
    intro = '',
    postNo = '',
    address1 = '',
    address2 = '',
  } = useAppSelector(({ auth }) => auth);
  const stored = { nickname, intro, postNo, address1, address2 };
  // Only what the user touched, so a field left alone keeps following the store if that changes
  // while the form is open.
  const [typed, setTyped] = useState<Partial<typeof stored>>({});
  const fields = { ...stored, ...typed };
  const change = (changes: typeof typed) => setTyped((old) => ({ ...old, ...changes }));

  const { data: savedTags, hasFailed, retry } = useLoad(readUserTags);
  const [chosenTags, setChosenTags] = useState<Partial<UserTags>>({});
  // Stays undefined until the saved tags have loaded, which tells the screen that there is nothing
  // to show yet.
  const userTagInfo = savedTags && { ...savedTags, ...chosenTags };
  // Path of the photo uploaded last, so that picking the same one again does nothing. It is set
  // only after a successful upload, which leaves a failed one free to be tried again, and removal
  // empties it.
  const uploadedImg = useRef('');
  const { saving, leave, refuse, whenBack } = useSaving(
    hasChanges(typed, stored) || hasChanges(chosenTags, savedTags ?? {}),
  );

  useLoad(readOwnProfile);
  useOnMount(() => logEvent('show_edit_profile', { user_id: String(getUserId()) }));

  // A new address empties address2, because the old detail line belonged to the former address.
  usePickedAddress(({ address = '', zonecode = '' }) =>
    change({ address1: address, address2: '', postNo: zonecode }),
  );

  async function updateProfilePhoto(path: string) {
    void stickerAction('profile_image');
    if (await uploadPhoto(path, '프로필 수정 페이지 사진 변경 오류')) uploadedImg.current = path;
  }

  // The upload function is new on each render. Wrapped as an effect event it stays out of the
  // dependencies, so the effect runs when pickedPhoto changes and not after every render.
  const takePicked = useEffectEvent(updateProfilePhoto);
  useEffect(() => {
    if (pickedPhoto) void takePicked(pickedPhoto);
  }, [pickedPhoto]);

  // The index follows the order of the options in changePhoto: 0 cancels and falls through both
  // conditions, 1 edits, 2 deletes.
  async function onClickActionsheet(index: number) {
    if (index === 2 && (await removePhoto())) uploadedImg.current = '';
    const path = index === 1 && (await openImgPicker(roundCrop));
    if (path && path !== uploadedImg.current) await updateProfilePhoto(path);
  }

  const changePhoto = () =>
    showActionSheet({ options: [t('cancel'), t('editProfile/edit'), t('editProfile/delete')] }).then(
      onClickActionsheet,
    );

  // The steps depend on their order: a refused profile stops before the tags are sent, while
  // refused tags leave a profile that is already stored. In both cases the screen stays open with
  // its entries.
  const save = saving(async () => {
    const objection = objectionTo(fields.nickname);
    if (objection) {
      alertMessage(objection);
      return;
    }
    const { isSaved, message } = await saveProfile('all', changesOf(fields, stored));
    if (!isSaved) {
      // Passing undefined lets the default of refuse apply, which is the general toast that
      // nothing was saved.
      refuse(message ? () => showAlert(message) : undefined);
      return;
    }

    // Without loaded tags there was nothing to choose from, so the tag step is skipped and the
    // profile alone counts as a success.
    if (savedTags && !(await saveUserTags(chosenTags))) {
      refuse();
      return;
    }
    whenBack(() => showShortToast(t('editProfile/success')));
    await yieldFor(500);
    leave();
  });

  return {
    fields,
    change,
    userTagInfo,
    tagsHaveFailed: hasFailed,
    reloadTags: retry,
    onChangeUserTagInfo: (values: Partial<UserTags>) => setChosenTags((old) => ({ ...old, ...values })),
    changePhoto,
    save,
  };
}
