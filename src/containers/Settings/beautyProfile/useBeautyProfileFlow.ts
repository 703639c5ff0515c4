/*
 * Drives the beauty profile screen: which step is shown, what has been picked, and how it is
 * saved. Picks are laid over the loaded profile to give the age and gender on show, and the same
 * merge is made against a fresh copy when saving. After a successful save the rest of the app is
 * told first; then a first-time member gets the celebration popup, and anyone else leaves with a
 * toast. The screen moves forward through setStep and back through stepBack.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { saveUserCollection } from '@/api/graphql/users';
import { stickerAction } from '@/entities/mission/stickers';
import { currentUserProfileCollection, onSaveUserProfileLog } from '@/entities/person/beautyProfile/model';
import { useBeautyProfile } from '@/entities/person/beautyProfile/useBeautyProfile';
import { profileChanged } from '@/entities/person/changes';
import { showShortToast } from '@/shared/toasts';
import { ActionTypes } from '@/store/actionTypes';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { useSaving } from '../parts/saving';

type Step = 'intro' | 'basic' | 'loading' | 'userType';

export function useBeautyProfileFlow(showIntro: boolean) {
  const navigation = useNavigation();
  const profile = useBeautyProfile();
  const { userProfile, selectUserTags, savedProfile } = profile;
  const firstStep = showIntro ? 'intro' : 'basic';
  // A member whose profile is already saved starts at userType and skips the rest. This is read
  // once, at mount, so the save below doesn't move the step by itself.
  const [step, setStep] = useState<Step>(savedProfile === 'Y' ? 'userType' : firstStep);
  const [isCelebrating, setCelebrating] = useState(false);
  const shown = currentUserProfileCollection(userProfile, selectUserTags);
  // The age on show may be a string while the profile holds a number, so it is converted first;
  // otherwise '1994' would differ from 1994 and an untouched form would count as changed.
  const isPicked =
    shown.saveGender !== userProfile.gender || Number(shown.saveAgePeriod) !== userProfile.agePeriod;
  // The flag drops while the popup is up, even if the picks still differ from the loaded profile.
  const { isSaving, saving, leave, refuse, finish, whenBack } = useSaving(isPicked && !isCelebrating);

  /** The profile is saved whole, so what wasn't picked here goes as the server has it by now. */
  async function save() {
    // If the reload gives nothing, the save stops before anything is sent.
    const newest = await profile.reload();
    if (!newest) return undefined;
    const record = currentUserProfileCollection(newest, selectUserTags);
    const { saveGender, saveSkinTypeId, savePersonalColor } = record;
    const age = String(record.saveAgePeriod);
    const answer = await saveUserCollection(saveGender, age, saveSkinTypeId, savePersonalColor);
    // Only a positive number counts as saved: '12' passes, while '0', or undefined, which becomes
    // NaN, does not. The picks are laid over the reloaded profile so that the log reports what was
    // sent.
    return Number(answer) > 0 ? { ...newest, gender: saveGender, age } : undefined;
  }

  const handleClickSaveProfile = saving(async () => {
    const saved = await save();
    if (!saved) {
      refuse(() => showShortToast(t('toast/rozozaReviewErrorSubmit')));
      return;
    }

    profileChanged();
    // The savedProfile tested further down is the one captured by this render, so this dispatch
    // doesn't turn a first save into a repeated one.
    dispatchStore({ type: ActionTypes.LOAD_AUTH, data: { savedProfile: 'Y' } });
    void stickerAction('input_tag');
    onSaveUserProfileLog({
      gender: saved.gender,
      age: saved.age,
      personalColor: saved.personalColorName ?? '',
      skinId: String(saved.skinTypeId ?? ''),
      skinType: saved.logSkinTypeName,
      skinConcern: saved.skinConcern,
    });
    // Only the first save is celebrated.
    if (savedProfile !== 'Y') {
      finish(() => setCelebrating(true));
      return;
    }
    whenBack(() => showShortToast(t('editProfile/success')));
    leave();
  });

  /** The step before this one, or out of the screen. */
  function stepBack() {
    // The test against firstStep comes before the one for basic, so basic leads to intro only when
    // the flow began there. With showIntro false, basic leaves the screen; loading and userType
    // both go to basic.
    const before =
      savedProfile === 'Y' || step === firstStep ? undefined : step === 'basic' ? 'intro' : 'basic';
    if (before) setStep(before);
    else navigation.goBack();
  }

  // Leaving waits for this on a first save, since the popup would otherwise go away with the
  // screen.
  function onClosePopup() {
    setCelebrating(false);
    leave();
  }

  return {
    profile,
    age: shown.saveAgePeriod,
    gender: shown.saveGender,
    step,
    setStep,
    isSaving,
    isCelebrating,
    stepBack,
    onClosePopup,
    handleClickSaveProfile,
  };
}
