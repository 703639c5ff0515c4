import { useRef } from 'react';
import { graphqlApi } from '@/api/graphql';
import { succeeded } from '@/api/graphql/answer';
import { logEvent, type EventParams } from '@/api/logging/analytics';
import { sinceNow, type IsNewer } from '@/api/press';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertAndClose } from '@/store/utils/alerts';
import { SELECT_EVENT, toOutcome, type EventItem, type MatchingCosmetic } from './matching';

/** Of a screen, not of a matching: one that follows two others is tried once. */
const ATTEMPTS = 2;
const NEWEST = 6;

/** The matchings whose answers came: none of them stands for another one. */
const answered = new Set<number>();

/** After a missing answer: the matching may be stored all the same. Null when it isn't, nothing when nobody can tell. */
async function findStored(
  { shopId, goodsNo }: MatchingCosmetic,
  skinType: number | undefined,
  isNewer: IsNewer,
) {
  const newest = await graphqlApi.listGoodsMatchHistory(0, 0, NEWEST);
  const stored = newest?.find(
    (row) =>
      row.shopId === shopId &&
      row.goodsNo === goodsNo &&
      row.skinType === (skinType ?? row.skinType) &&
      !answered.has(row.id) &&
      isNewer(row.createdAt),
  );
  return stored ? (await graphqlApi.detailGoodsMatchHistory(stored.id))?.result : newest && null;
}

function useLoadedMatchingResult() {
  const attempts = useRef(0);
  async function loadGoodsMatchResult(cosmetic: MatchingCosmetic, skinType?: number) {
    const isNewer = sinceNow();
    let stored;
    do {
      attempts.current += 1;
      const answer = await graphqlApi.saveGoodsMatch(cosmetic.shopId, cosmetic.goodsNo, skinType);
      if (succeeded(answer)) {
        if (answer.saveGoodsMatch) answered.add(answer.saveGoodsMatch.id);
        return { isSuccess: true, matchResult: answer.saveGoodsMatch };
      }
      stored = await findStored(cosmetic, skinType, isNewer);
      if (stored) return { isSuccess: true, matchResult: stored };
    } while (stored === null && attempts.current < ATTEMPTS);
    return { isSuccess: false, matchResult: null };
  }
  return { loadGoodsMatchResult };
}

/** Without a skin type the server takes the one that it keeps. */
export type Match = (skinType: number | undefined, moreLog: EventParams) => void;

/**
 * Matches the cosmetic, one request at a time, and puts the outcome in this screen's place. Who chooses another skin
 * type meanwhile gets the outcome for that one.
 */
export function useMatching(cosmetic: MatchingCosmetic, eventItem: EventItem): Match {
  const screen = useScreen();
  const { loadGoodsMatchResult } = useLoadedMatchingResult();

  const wanted = useRef<Parameters<Match>>([undefined, {}]);

  const match = useSingleRunCallback(async () => {
    let skinType: number | undefined;
    let answer;
    do {
      [skinType] = wanted.current;
      answer = await loadGoodsMatchResult(cosmetic, skinType);
      if (screen.isClosed()) return;
    } while (skinType !== wanted.current[0]);

    const { isSuccess, matchResult } = answer;
    if (!isSuccess) {
      // Without a question to answer, whoever returns to this screen finds it trying anew.
      if (skinType !== undefined || screen.isShown()) alertAndClose(screen, t('error/network'));
      return;
    }
    const outcome = toOutcome(cosmetic, matchResult, eventItem);
    logEvent(SELECT_EVENT, { ...outcome.logParams, ...wanted.current[1] });
    screen.replace(outcome.screen, outcome.navigationParams);
  });
  return (...choice) => {
    wanted.current = choice;
    void match();
  };
}
