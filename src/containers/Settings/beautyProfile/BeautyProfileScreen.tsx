/*
 * Leads the user through the beauty profile in steps: intro, basic data, a loading animation and
 * the form with the results. `useBeautyProfileFlow` holds the profile, the current step and the
 * saving, while this component maps each step to its view and connects the handlers. The sheets
 * for birth year and gender lie beside the steps and write their picks into the shared selection,
 * from which the views are drawn again. The tests for personal colour and skin type are screens of
 * their own, pushed on top.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useGuardedBack } from '@/components/Animation';
import { LoadingWindow } from '@/components/Loading';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import type { SheetHandle } from '@/components/Sheet';
import { USUAL_BIRTH_YEAR } from '@/entities/person/beautyProfile/BirthYear';
import { defaultGender, type UserTagPicks } from '@/entities/person/beautyProfile/model';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { BeautyProfileCompletedPopup } from './BeautyProfileCompletedPopup';
import { BeautyProfileUserTypeForm } from './BeautyProfileUserTypeForm';
import { UserAgePeriodSelectModal, UserGenderSelectModal } from './sheets';
import { BeautyProfileBasicForm, BeautyProfileIntro, BeautyProfileLoading } from './steps';
import { useBeautyProfileFlow } from './useBeautyProfileFlow';

export default function BeautyProfileScreen({ route }: ScreenProps<'BeautyProfile'>) {
  // The intro is shown unless the route says otherwise.
  const { profile, age, gender, step, setStep, ...flow } = useBeautyProfileFlow(
    route.params?.showIntro ?? true,
  );
  const isFocused = useIsFocused();
  // The header's back button gets the same `stepBack`, so both ways back follow the same steps.
  useGuardedBack(flow.stepBack);
  const ageSheet = useRef<SheetHandle>(null);
  const genderSheet = useRef<SheetHandle>(null);

  // Both sheets are mounted whatever the step, so the basic form and the result form can open them
  // alike.
  const openSheet = (field: 'age' | 'gender') => (field === 'age' ? ageSheet : genderSheet).current?.open();
  // Merges into the latest selection, so picking an age keeps the gender picked before.
  const pick = (picks: Partial<UserTagPicks>) => profile.setSelectUserTags((old) => ({ ...old, ...picks }));

  // A user with an earlier result goes to the history, others straight to the test.
  const testPersonalColor = useDebouncedPress(() => {
    profile.onGoToPersonalColor();
    navigation.push(profile.hasMatchHistoryUser.personalColor ? 'PersonalColorHistory' : 'PersonalColor');
  });
  const matchSkin = useDebouncedPress(() => {
    profile.onGoToSkinType();
    // Only `undefined` leads to the introduction. Any other value opens the history.
    navigation.push(
      profile.hasMatchHistoryUser.skinType === undefined ? 'SkinMatchingIntroduction' : 'SkinMatchingHistory',
    );
  });

  // Called at the end of the animation, so the animation sets the length of the loading step.
  const handleChangeUserTypeScreen = () => setStep('userType');

  // All four elements are created on each render, but only the one for `step` is mounted. A view
  // therefore loses its local state when the step changes.
  const steps = {
    intro: <BeautyProfileIntro onClickButton={() => setStep('basic')} />,
    basic: (
      <BeautyProfileBasicForm
        initAgePeriod={USUAL_BIRTH_YEAR}
        initGender={defaultGender}
        age={age}
        gender={gender}
        onClickAgeButton={() => openSheet('age')}
        onClickGenderButton={() => openSheet('gender')}
        onClickNextStep={() => setStep('loading')}
      />
    ),
    loading: <BeautyProfileLoading isFocused={isFocused} onEndAnimation={handleChangeUserTypeScreen} />,
    userType: (
      <BeautyProfileUserTypeForm
        userProfile={profile.userProfile}
        selectUserTags={profile.selectUserTags}
        alreadyCompleted={profile.alreadyCompleted}
        onClickEditBasicInfo={openSheet}
        onClickEditPersonalColor={testPersonalColor}
        onClickEditSkinType={matchSkin}
        onClickSaveProfile={flow.handleClickSaveProfile}
      />
    ),
  };

  // `profile.loading` comes before the step, so the error and its retry are seen only while it is
  // true. The sheets, the saving window and the popup come after the step, over whatever it shows.
  return (
    <Page title={t('editProfile/beautyProfile/title')} onClickBackButton={flow.stepBack}>
      {profile.loading ? <Waiting error={profile.error} onRetry={profile.reload} /> : steps[step]}
      <UserAgePeriodSelectModal
        ref={ageSheet}
        currentAgePeriod={age}
        onClickAgePeriod={(agePeriod) => pick({ agePeriod })}
      />
      <UserGenderSelectModal
        ref={genderSheet}
        currentUserGender={gender}
        onClickUserGender={(code) => pick({ gender: code })}
      />
      {flow.isSaving && <LoadingWindow />}
      {flow.isCelebrating && <BeautyProfileCompletedPopup onClose={flow.onClosePopup} />}
    </Page>
  );
}
