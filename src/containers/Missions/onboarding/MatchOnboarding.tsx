import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { LoadingWindow } from '@/components/Loading';
import { Page } from '@/components/Page';
import { CommonCustomPopUp } from '@/components/Popup';
import { isStaging } from '@/config/environment';
import { EventRows } from '@/entities/mission/page/EventRows';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import screens from '@/store/navigation';
import { t } from '@/store/texts';
import { layout } from '@/theme';
import { needsNewerApp, VersionPopup } from '../VersionPopup';
import { MatchOnboardingItem, QACheatButtons } from './blocks';
import { useMatchOnboarding } from './useMatchOnboarding';

export default function MatchOnboarding() {
  const navigation = useNavigation();
  const { onBoardingMeta, error, status, hasAttendance } = useMatchOnboarding();
  const goBack = useDebouncedPress(() => navigation.goBack());
  const close = useDebouncedPress(() =>
    hasAttendance ? screens.replace('OnBoardingEventPage') : navigation.goBack(),
  );

  function obstacle() {
    if (status) {
      const isAllOver = status === 'closeAllEvent';
      return (
        <CommonCustomPopUp
          mainTitle="matching/onboarding/close/title"
          subTitle={isAllOver ? '' : 'matching/onboarding/close/desc'}
          colorButtonText={isAllOver ? 'reviewText7' : 'matching/onboarding/close/button'}
          onClickColorButton={close}
        />
      );
    }
    if (error)
      return (
        <CommonCustomPopUp
          mainTitle="alert/exceptionTitle"
          colorButtonText="confirm"
          onClickColorButton={goBack}
        />
      );
    return onBoardingMeta ? <VersionPopup {...onBoardingMeta} /> : <LoadingWindow />;
  }

  if (status || !onBoardingMeta || needsNewerApp(onBoardingMeta)) {
    return (
      <Page title={t('webEvent')}>
        <View style={layout.flex}>{obstacle()}</View>
      </Page>
    );
  }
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
