/*
 * Loads one report when the screen opens and shows a spinner until it arrives. A route id picks a
 * stored report; without one, the last result that the test's client holds is used. A failed load
 * is logged and then turned into a popup whose button goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { logError } from '@/api/logging/errors';
import { LoadingSpinner } from '@/components/Loading';
import { Page } from '@/components/Page';
import { CommonCustomPopUp } from '@/components/Popup';
import type { ScreenProps } from '@/components/screens';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import { layout } from '@/theme';
import { loadLastMatchingResult, loadMatchingResult } from './load';
import { PersonalColorMatchResult } from './PersonalColorMatchResult';

/**
 * Rethrows after logging, since a catch that returned would make the load look successful and no
 * popup would appear.
 */
function handleErrorCase(error: unknown): never {
  logError('PersonalColorResultEntry', error);
  throw error;
}

export default function PersonalColorResultEntry({ route }: ScreenProps<'PersonalColorResult'>) {
  const navigation = useNavigation();
  // Taken once at mount, so later changes to the route's params don't switch the report. Only null
  // and undefined mean no id; 0 is looked up.
  const [id] = useState(route.params?.id ?? undefined);
  // Hides the popup as soon as its button is pressed, before going back.
  const [isLeaving, setLeaving] = useState(false);
  const { data: matchingResult, hasFailed } = useLoad(() =>
    (id === undefined ? loadLastMatchingResult() : loadMatchingResult(id)).catch(handleErrorCase),
  );
  const leave = useDebouncedPress(() => {
    setLeaving(true);
    navigation.goBack();
  });

  return matchingResult ? (
    <PersonalColorMatchResult matchingResult={matchingResult} id={id} />
  ) : (
    <SpinnerWithErrorPopup showErrorModal={hasFailed && !isLeaving} onClickOk={leave} />
  );
}

const SpinnerWithErrorPopup = ({
  showErrorModal,
  onClickOk,
}: {
  showErrorModal: boolean;
  onClickOk: () => void;
}) => (
  <Page showHeaderBottom={false}>
    <View style={[layout.flex, layout.center]}>{!showErrorModal && <LoadingSpinner />}</View>
    <CommonCustomPopUp
      isVisible={showErrorModal}
      mainTitle="alertError"
      colorButtonText="confirmed"
      onClickColorButton={onClickOk}
    />
  </Page>
);
