/*
 * Runs the test as a small state machine: steps 0 to 2 show a page component, step 3 shows
 * nothing. Each finish handler scores its answers through the client, and the score decides which
 * chips the next step draws. `goTo` then stores the step with its chips and tells the parent to
 * show the loading layer. Only the last step's picks leave this component; the earlier answers
 * live on just in the choice of chips.
 */
import { useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { facebookEventLogger, facebookLogEventName } from '@/api/logging/facebook';
import { personalColorTestClient } from '@/entities/personalColor/client';
import { t } from '@/store/texts';
import {
  getDetailTestColorChips,
  getSeasonTestColorChips,
  getToneSeasonCode,
  getToneTestColorChips,
  isResultWarm,
  isSpringSummer,
  isWarmColorChipName,
  type PersonalColorChip,
} from './chips';
import { ColorPreferenceChecker, type ColorAnswer } from './ColorPreferenceChecker';
import { ColorSelector, type ColorPick } from './ColorSelector';

/** How many of the three steps are done. */
export type StepsDone = 1 | 2 | 3;

interface MatcherProps {
  colorChips: readonly PersonalColorChip[];
  /**
   * Called with 1, 2 and 3 in turn as the steps end, so the next page lies ready under the layer.
   */
  onShowLoading: (step: StepsDone) => void;
  onSelectColor: (chip: PersonalColorChip) => void;
  /** Gets the picks of the last step. */
  onFinish: (picks: number[]) => void;
}

/** Leads through the three steps: warm or cool, the season, its shade. */
export function Matcher({ colorChips, onShowLoading, onSelectColor, onFinish }: MatcherProps) {
  // Step and chips share one state, so a page never gets the chips of another step. The
  // initialiser is a function because the draw is random and must not be repeated on later
  // renders.
  const [{ step, drawn }, setStep] = useState(() => ({ step: 0, drawn: getToneTestColorChips(colorChips) }));

  function goTo(next: StepsDone, chips: PersonalColorChip[] = []) {
    setStep({ step: next, drawn: chips });
    onShowLoading(next);
  }

  // Index 0 means warm and leads to WAT and WST chips; any other index leads to CWT and CST.
  function finishTone(picks: ColorPick[]) {
    const [warmCoolIndex] = personalColorTestClient.calcStageSelection(
      picks.filter(({ name }) => isWarmColorChipName(name)).length,
    );
    goTo(1, getSeasonTestColorChips(colorChips, isResultWarm(warmCoolIndex)));
  }

  // Disliked chips count for neither side. With WST, CST and WAT liked, the second letter gives
  // two for spring or summer, and the client gets 2 and 1.
  function finishSeason(answers: ColorAnswer[]) {
    const liked = answers.filter(({ like }) => like);
    const springSummer = liked.filter(({ name }) => isSpringSummer(name)).length;
    const [seasonCode] = personalColorTestClient.calcStageGoodBad(springSummer, liked.length - springSummer);
    // The season code is a place in `shortCodes`: 3 gives CW, whose row of shades is CWT, CWB and
    // CWD.
    goTo(2, getDetailTestColorChips(colorChips, getToneSeasonCode(seasonCode)));
    logEvent('ColorMatch_test', { step: 3 });
    facebookEventLogger(facebookLogEventName.viewedContent, { fb_content_type: 'ColorMatch_test' });
  }

  function finishDetail(picks: ColorPick[]) {
    goTo(3);
    onFinish(picks.map(({ index }) => index));
  }

  const page = { colorChips: drawn, onSelectColor };
  // Steps 0 and 2 use the same component without a key. The different component of step 1 between
  // them unmounts it, so no picks carry over.
  switch (step) {
    case 0:
      return <ColorSelector {...page} title={t('personalColor/toneTestTitle')} onFinish={finishTone} />;
    case 1:
      return (
        <ColorPreferenceChecker
          {...page}
          title={t('personalColor/colorPreferenceTitle')}
          onFinish={finishSeason}
        />
      );
    case 2:
      return (
        <ColorSelector
          {...page}
          title={t('personalColor/detailTestTitle')}
          numberOfChoice={3}
          onFinish={finishDetail}
        />
      );
    default:
      return null;
  }
}
