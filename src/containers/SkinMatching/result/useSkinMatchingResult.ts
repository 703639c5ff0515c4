/*
 * Loads the data of a result screen and runs what follows from it: the mission check, the logs,
 * the alert on failure, and keeping the type of a first test. A second hook, for a result that is
 * already loaded, builds a link and opens the system's share dialog. Loading comes first, since
 * the other steps wait for data or for hasFailed.
 */
import { useEffect, useState } from 'react';
import { facebookEventLogger, facebookLogEventName } from '@/api/logging/facebook';
import { actionTypes } from '@/entities/mission/context';
import { onMatchOnboardingCheckMission } from '@/entities/mission/matchOnboarding';
import { useCelebration } from '@/entities/mission/onboarding/MatchOnboardingCompletedPopup';
import { calculateTypeNo } from '@/entities/skinType/skinType';
import { useKeptSkinType } from '@/entities/skinType/useSkinType';
import { generateUri, previewFactories, shareSystem } from '@/shared/links';
import { NEW_USER_CHECK_SKIN_MATCHING } from '@/store/constants/app';
import { useAfter, useOnMount } from '@/store/hooks/timing';
import { useLoad } from '@/store/hooks/useLoad';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import stack from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { reserveNewUserPopup } from '@/store/session';
import { t } from '@/store/texts';
import { getSkinMatchingResultThumbnail } from '@/store/urls/media';
import { alertAndClose } from '@/store/utils/alerts';
import { keepSkinType, KEPT, tell } from '../model/keep';
import { onExtractorSkinData, type ResultParams, type SkinResultData } from './data';
import { logKept, skinMatchingResultLog, skinMatchingShareLog } from './logs';

const tellOfFirstType = () =>
  tell(KEPT, {
    buttonTitle: t('check2'),
    onPress: () => stack.navigate('SkinMatchingHistory', { from: 'skinmatchresult' }),
  });

/** Makes the type of a first test the person's own, and says so where nothing lies over it. */
function useFirstType(result: SkinResultData | undefined) {
  const screen = useScreen();
  // Once a type is kept this may turn true as well, but it is also true for a person who came with
  // one. That is why the notice depends on isKept instead.
  const hasOwnType = useKeptSkinType() !== undefined;
  const isCelebrating = useCelebration('skinMatch').isDue;
  const [isKept, setKept] = useState(false);

  async function keep(first: SkinResultData) {
    // A type that couldn't be kept is neither logged nor announced.
    if (!(await keepSkinType(first.skinType))) return;
    logKept(first);
    setKept(true);
  }
  // One from the history may be older than the type that another phone has kept.
  const isNew = result?.isHistoryResult === false;
  // While the result loads, isNew is false, because undefined isn't equal to false. Nothing is
  // kept before the data is there.
  useAfter(500, () => result && void keep(result), isNew && !hasOwnType);

  // Runs again when the celebration is no longer due, so a type kept during it is announced
  // afterwards.
  useEffect(() => {
    if (isKept && !isCelebrating) screen.whenBack(tellOfFirstType);
  }, [isKept, isCelebrating, screen]);
}

export function useSkinMatchingResult(params: ResultParams | undefined) {
  const screen = useScreen();
  const { data, hasFailed } = useLoad(() => onExtractorSkinData(params), String(params?.id));
  useFirstType(data);

  // Runs whether or not the loading succeeds. The Facebook event is meant for parameters without
  // an id; a result opened by its id doesn't send it.
  useOnMount(() => {
    if (params && !params.id) facebookEventLogger(facebookLogEventName.matchingSkin);
    reserveNewUserPopup(NEW_USER_CHECK_SKIN_MATCHING);
  });

  // Tied to the data object, so a re-render with the same object doesn't log the result again.
  useEffect(() => {
    if (!data) return;
    onMatchOnboardingCheckMission('skinmatch', actionTypes.SKIN_MATCH);
    skinMatchingResultLog(data);
  }, [data]);

  useEffect(() => {
    if (!hasFailed) return;
    alertAndClose(screen, t('alert/exceptionTitle'));
  }, [hasFailed, screen]);

  return { result: data, error: hasFailed };
}

export function useResultShare(result: SkinResultData) {
  const screen = useScreen();
  const share = useSingleRunCallback(async () => {
    const title = t('skinMatching/share/title', result.typeMeans.call);
    const picture = getSkinMatchingResultThumbnail(calculateTypeNo(result.skinType));
    const link = await generateUri(
      previewFactories.skinMatchingResult(picture, title, t('skinMatching/share/desc')),
    );
    // Making the link takes time, and the person may have left the screen by then. In that case no
    // dialog opens, and no error is shown either.
    if (!screen.isShown()) return;
    if (link) {
      // Logged before the dialog opens, so a share that is cancelled there counts too.
      skinMatchingShareLog(result);
      await shareSystem(title, link);
    } else tell('error/share');
  });
  return () => void share();
}
