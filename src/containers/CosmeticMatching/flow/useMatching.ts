import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { graphqlApi } from '@/api/graphql';
import { succeeded } from '@/api/graphql/answer';
import { logEvent, type EventParams } from '@/api/logging/analytics';
import { useIsMounted } from '@/store/hooks/timing';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { SELECT_EVENT, toOutcome, type EventItem, type MatchingCosmetic } from './matching';

/** Of a screen, not of a matching: one that follows two others is tried once. */
const ATTEMPTS = 2;

function useLoadedMatchingResult() {
  const attempts = useRef(0);
  async function loadGoodsMatchResult({ shopId, goodsNo }: MatchingCosmetic, skinType?: number) {
    do {
      attempts.current += 1;
      const answer = await graphqlApi.saveGoodsMatch(shopId, goodsNo, skinType);
      if (succeeded(answer)) return { isSuccess: true, matchResult: answer.saveGoodsMatch };
    } while (attempts.current < ATTEMPTS);
    return { isSuccess: false, matchResult: null };
  }
  return { loadGoodsMatchResult };
}

/** Without a skin type the server takes the one that it keeps. */
export type Match = (skinType: number | undefined, moreLog: EventParams) => void;

/** Gives what matches the cosmetic, one request at a time, and puts the outcome in this screen's place. */
export function useMatching(cosmetic: MatchingCosmetic, eventItem: EventItem): Match {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isMounted = useIsMounted();
  const { loadGoodsMatchResult } = useLoadedMatchingResult();

  const match = useSingleRunCallback(async (skinType: number | undefined, moreLog: EventParams) => {
    const { isSuccess, matchResult } = await loadGoodsMatchResult(cosmetic, skinType);
    if (!isMounted()) return;
    if (!isSuccess) {
      // Whoever returns to this screen finds it trying anew.
      if (navigation.isFocused()) oneButtonAlert(t('error/network'), '', t('ok'), () => navigation.goBack());
      return;
    }
    const { screen, navigationParams, logParams } = toOutcome(cosmetic, matchResult, eventItem);
    logEvent(SELECT_EVENT, { ...logParams, ...moreLog });
    // By its key, because another screen may lie over this one by now.
    navigation.dispatch({
      ...StackActions.replace(screen, navigationParams),
      source: key,
      target: navigation.getState()?.key,
    });
  });
  return (skinType, moreLog) => void match(skinType, moreLog);
}
