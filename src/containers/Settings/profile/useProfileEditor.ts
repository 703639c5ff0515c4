/*
 * Holds the state of the profile form and saves it. Texts, social ids and photo each know whether
 * they changed; together they decide whether the save button is active and what `useSaving` is
 * told about unsaved changes. A save runs the texts and the photo side by side and leaves the
 * screen only when both succeed.
 */
import { useState } from 'react';
import { needed } from '@/api/graphql/answer';
import { userProfile } from '@/api/graphql/users';
import { logEvent } from '@/api/logging/analytics';
import { saveProfile } from '@/entities/person/saveProfile';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { alertRetry, alertWithOK } from '@/store/utils/alerts';
import { changedFields } from '@/store/utils/changes';
import { useSaving } from '../parts/saving';
import { nicknameFault } from '../rules';
import { useEditProfileImage } from './useEditProfileImage';
import { useSNSAccount } from './useSNSAccount';

/**
 * A missing profile is thrown as an error, so the screen offers a retry instead of an empty form.
 */
async function readProfile() {
  const { profile } = await needed(userProfile(getUserId()));
  if (!profile) throw new Error('The profile is missing');
  return profile;
}

export function useProfileEditor() {
  const { data: profile, hasFailed: error, reload: retry } = useFreshRead(readProfile);
  const photo = useEditProfileImage();
  const sns = useSNSAccount();

  const stored = { nickname: profile?.nick ?? '', intro: profile?.major ?? '' };
  // Undefined means not typed yet, so the stored name shows through even when it arrives later. A
  // cleared field is '' and stays empty.
  const [nickname = stored.nickname, setNickname] = useState<string>();
  const [intro = stored.intro, setIntro] = useState<string>();
  const isRenamed = nickname !== stored.nickname;
  // Kept apart from `isRenamed` because a rename to an empty name does not make the form editable
  // by itself, while each of these changes does.
  const hasMore = intro !== stored.intro || sns.isChanged || photo.isChanged;
  const { isSaving, saving, leave, refuse } = useSaving(isRenamed || hasMore);

  // Resolves to true only when everything was stored. The local checks come before any request,
  // and the social ids are sent only after the nickname and introduction were accepted.
  async function saveTexts() {
    // Reports the refusal and returns false, so that each failing step can end with a single
    // return.
    const object = (tell?: () => void) => {
      refuse(tell);
      return false;
    };
    // A partner's name can't be changed here, and may be older than the rules.
    const fault = !profile?.partner && nicknameFault(nickname);
    if (fault)
      return object(() =>
        alertWithOK(t('nick/error/title'), t(fault === 'form' ? 'nick/error/desc' : 'nick/prohibitionWord')),
      );
    if (!sns.onValidationsSNSIds())
      return object(() => alertWithOK(t('alert/sns/userId'), t('alert/sns/userId/desc')));

    const { isSaved, isTaken } = await saveProfile(
      'all',
      changedFields({ nickname: nickname.toLowerCase(), intro }, stored),
    );
    if (!isSaved) return object(isTaken ? () => alertWithOK(t('duplicatedNick')) : undefined);
    return (await sns.updateUserSNS()) || object(alertRetry);
  }

  const startUpdate = saving(async () => {
    logEvent('Myqiv_edit_profile', { type: ['photo_profile', 'nickName', 'bio', 'sns'] });
    // The photo does not wait for the texts and may be stored though they are refused. The form
    // then stays open for another try.
    const jobs = await Promise.all([saveTexts(), photo.savePhoto()]);
    if (jobs.every(Boolean)) leave();
  });

  return {
    profile,
    error,
    retry,
    photo,
    fields: { nickname, setNickname, intro, setIntro, sns },
    editable: (isRenamed && nickname !== '') || hasMore,
    isSaving,
    startUpdate,
  };
}

export type ProfileFormFields = ReturnType<typeof useProfileEditor>['fields'];
