import { useState } from 'react';
import { saveUserCollection } from '@/api/graphql/users';
import { stickerAction } from '@/entities/mission/stickers';
import { currentUserProfileCollection, onSaveUserProfileLog } from '@/entities/person/beautyProfile/model';
import { useBeautyProfile } from '@/entities/person/beautyProfile/useBeautyProfile';
import { showShortToast } from '@/shared/toasts';
import { ActionTypes } from '@/store/actionTypes';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { useSaving } from '../parts/saving';

type Step = 'intro' | 'basic' | 'loading' | 'userType';

export function useBeautyProfileFlow(showIntro: boolean) {
  const profile = useBeautyProfile();
  const { userProfile, selectUserTags, savedProfile } = profile;
  const firstStep = showIntro ? 'intro' : 'basic';
  const [step, setStep] = useState<Step>(savedProfile === 'Y' ? 'userType' : firstStep);
  const [isCelebrating, setCelebrating] = useState(false);
  const { isSaving, saving, leave, whenBack } = useSaving();
  const { saveGender, saveAgePeriod, savePersonalColor, saveSkinTypeId } = currentUserProfileCollection(
    userProfile,
    selectUserTags,
  );

  const handleClickSaveProfile = saving(async () => {
    const age = String(saveAgePeriod);
    const answer = await saveUserCollection(
      saveGender,
      age,
      saveSkinTypeId?.toString(),
      savePersonalColor?.toString(),
    );
    if (!(Number(answer) > 0)) {
      whenBack(() => showShortToast(t('toast/rozozaReviewErrorSubmit')));
      return;
    }

    dispatchStore({ type: ActionTypes.LOAD_AUTH, data: { savedProfile: 'Y' } });
    void stickerAction('input_tag');
    onSaveUserProfileLog({
      gender: saveGender,
      age,
      personalColor: userProfile.personalColorName ?? '',
      skinId: String(saveSkinTypeId ?? ''),
      skinType: userProfile.logSkinTypeName,
      skinConcern: userProfile.skinConcern,
    });
    // Only the first save is celebrated.
    if (savedProfile !== 'Y') {
      whenBack(() => setCelebrating(true));
      return;
    }
    whenBack(() => showShortToast(t('editProfile/success')));
    leave();
  });

  /** The step before this one, or out of the screen. */
  function stepBack() {
    const before =
      savedProfile === 'Y' || step === firstStep ? undefined : step === 'basic' ? 'intro' : 'basic';
    if (before) setStep(before);
    else leave();
  }

  function onClosePopup() {
    setCelebrating(false);
    leave();
  }

  return {
    profile,
    age: saveAgePeriod,
    gender: saveGender,
    step,
    setStep,
    isSaving,
    isCelebrating,
    stepBack,
    onClosePopup,
    handleClickSaveProfile,
  };
}
