import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { getPersonalColor } from '@/api/graphql/matching';
import { logError } from '@/api/logging/errors';
import { Page, Waiting } from '@/components/Page';
import { CommonCustomPopUp } from '@/components/Popup';
import type { ScreenProps } from '@/components/screens';
import { getResponse, getResult } from '@/entities/personalColor/client';
import type { MatchResult } from '@/entities/personalColor/scoring';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import { safeJsonParse } from '@/store/utils/parse';
import { PersonalColorMatchResult } from './PersonalColorMatchResult';
import { toMatchingResult } from './result';

async function loadMatchingResult(id: number | undefined) {
  try {
    if (id === undefined) return toMatchingResult(getResponse(), getResult());
    const stored = await getPersonalColor(id);
    return toMatchingResult(stored, safeJsonParse<MatchResult | null>(stored?.matchResult, null));
  } catch (error) {
    logError('PersonalColorResultEntry', error);
    throw error;
  }
}

export default function PersonalColorResultEntry({ route }: ScreenProps<'PersonalColorResult'>) {
  const [id] = useState(route.params?.id ?? undefined);
  const { data: matchingResult, hasFailed, retry } = useLoad(() => loadMatchingResult(id));
  if (matchingResult) return <PersonalColorMatchResult matchingResult={matchingResult} id={id} />;
  return <Page showHeaderBottom={false}>{hasFailed ? <ErrorPopup /> : <Waiting onRetry={retry} />}</Page>;
}

function ErrorPopup() {
  const navigation = useNavigation();
  const [isVisible, setVisible] = useState(true);
  const leave = useDebouncedPress(() => {
    setVisible(false);
    navigation.goBack();
  });
  return (
    <CommonCustomPopUp
      isVisible={isVisible}
      mainTitle="alertError"
      colorButtonText="confirmed"
      onClickColorButton={leave}
    />
  );
}
