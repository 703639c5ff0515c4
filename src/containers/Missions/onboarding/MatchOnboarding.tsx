/*
 * Shows the matching mission as a column of blocks taken from its downloaded settings, or a single
 * obstacle in their place. The hook supplies settings, status and error; any status, missing
 * settings or a needed app update keeps the rows from rendering. Staging builds get the cheat
 * buttons on top of the rows.
 */
import { View } from 'react-native';
import { LoadingWindow } from '@/components/Loading';
import { Page } from '@/components/Page';
import { CommonCustomPopUp } from '@/components/Popup';
import { isStaging } from '@/config/environment';
import { EventRows } from '@/entities/mission/page/EventRows';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { layout } from '@/theme';
import { VersionPopup } from '../VersionPopup';
import { MatchOnboardingItem, QACheatButtons } from './blocks';
import { useMatchOnboarding } from './useMatchOnboarding';

/** Says that the mission is over, and offers the attendance unless that is over too. */
const onCloseMissionPopup = (isAllOver: boolean, onClick: () => void) => (
  <CommonCustomPopUp
    mainTitle="matching/onboarding/close/title"
    subTitle={isAllOver ? '' : 'matching/onboarding/close/desc'}
    colorButtonText={isAllOver ? 'reviewText7' : 'matching/onboarding/close/button'}
    onClickColorButton={onClick}
  />
);

export default function MatchOnboarding() {
  const screen = useScreen();
  const { onBoardingMeta, showUpdateVersionPopup, error, status, hasAttendance } = useMatchOnboarding();
  const goBack = useDebouncedPress(() => screen.goBack());
  // Replaces this screen instead of pushing, so going back from the attendance page doesn't return
  // to a finished mission.
  const close = useDebouncedPress(() =>
    hasAttendance ? screen.replace('OnBoardingEventPage') : screen.goBack(),
  );

  // The order matters: a status comes before an error, so a mission that has ended says so even
  // when its settings failed to load.
  function obstacle() {
    if (status) return onCloseMissionPopup(status === 'closeAllEvent', close);
    if (error)
      return (
        <CommonCustomPopUp
          mainTitle="alert/exceptionTitle"
          colorButtonText="confirm"
          onClickColorButton={goBack}
        />
      );
    // Settings get this far only when the app is too old for them, given the condition below.
    // Without settings and without an error, the load is still running.
    return onBoardingMeta ? <VersionPopup {...onBoardingMeta} /> : <LoadingWindow />;
  }

  if (status || !onBoardingMeta || showUpdateVersionPopup) {
    return (
      <Page title={t('webEvent')}>
        <View style={layout.flex}>{obstacle()}</View>
      </Page>
    );
  }
  // From here on the settings are known to be present, which the rows and their share data rely
  // on.
  return (
    <View style={layout.container}>
      <EventRows
        rows={onBoardingMeta.contents}
        renderRow={(data) => <MatchOnboardingItem data={data} share={onBoardingMeta.share} />}
      />
      {isStaging() && <QACheatButtons />}
    </View>
  );
}
