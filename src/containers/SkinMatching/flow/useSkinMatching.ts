/*
 * Holds the state of one skin test and moves it through its steps. The questionnaires load while
 * the camera page is already open, and their arrival starts the reads of the birth year and the
 * previous answers. The end of the saving page submits what has been gathered; the outcome then
 * opens the result screen or stays as a failure until a retry clears it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useId, useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { needed } from '@/api/graphql/answer';
import { logEvent } from '@/api/logging/analytics';
import { useAfter, useOnMount } from '@/store/hooks/timing';
import { useScreen } from '@/store/navigation/screen';
import { ownRead, queryClient } from '@/store/queryCache';
import { getUserId } from '@/store/session';
import { fetchQuestions, type Questionnaires } from '../model/files';
import { submitSkinMatch, type AnalyzeResult, type CameraResult } from '../model/submit';

export type Step = 'camera' | 'self' | 'pause' | 'skin' | 'saving';

/**
 * 'pause' and 'saving' have no number and are not logged.
 */
const loggedSteps: Partial<Record<Step, number>> = { camera: 1, self: 2, skin: 3 };

/** Null when the person has named none. */
async function readBirthYear() {
  const { userTags } = await needed(graphqlApi.userProfile(getUserId()));
  // A missing year becomes NaN, which || turns into null. It must not be undefined, since a query
  // function may not resolve to that.
  return Number(userTags?.birthYy) || null;
}

const readPreviousAnswers = async () => (await needed(graphqlApi.listSkinMatchHistory(1)))[0]?.answers ?? [];

/** What the server knows of the person. A test takes minutes, so there is time to ask until an answer comes. */
const useKnown = <Data>(read: () => Promise<Data>, enabled: boolean) =>
  useQuery({ ...ownRead, queryKey: [useId()], queryFn: read, retry: true, enabled }, queryClient).data;

/** One skin test, from the camera to its saved result. */
export function useSkinMatching() {
  const isFocused = useIsFocused();
  const screen = useScreen();
  const [step, setStep] = useState<Step>('camera');
  const [questions, setQuestions] = useState<Questionnaires>();
  // useKnown takes its key from useId, so these two reads do not share a cache entry.
  const birthYear = useKnown(readBirthYear, questions !== undefined);
  // The empty list stands for an unfinished read as well as for no earlier test; the skip is
  // offered in neither case.
  const previousAnswers = useKnown(readPreviousAnswers, questions !== undefined) ?? [];
  const [camera, setCamera] = useState<CameraResult>();
  const [answers, setAnswers] = useState<number[]>([]);
  const [skip, setSkip] = useState<'declined' | 'taken'>();
  const [outcome, setOutcome] = useState<AnalyzeResult | 'failed'>();

  async function initialize() {
    setOutcome(undefined);
    // An empty first try is repeated once before the test counts as failed.
    const loaded = (await fetchQuestions()) ?? (await fetchQuestions());
    if (loaded) setQuestions(loaded);
    else setOutcome('failed');
  }
  useOnMount(() => void initialize());

  useEffect(() => {
    if (loggedSteps[step]) logEvent('skinmatch_test', { step: loggedSteps[step] });
  }, [step]);

  async function submit() {
    setOutcome(undefined);
    setOutcome((await submitSkinMatch(camera, questions, answers)) ?? 'failed');
  }

  // Replaces the stored answers, so the caller passes the full list.
  const goOn = (next: Step, given: number[]) => {
    setAnswers(given);
    setStep(next);
  };
  const skipAnswers = () => goOn('saving', previousAnswers);
  // The choice closes the offer at once; the step changes 500 ms later.
  useAfter(500, skipAnswers, skip === 'taken');

  // A test that was left is saved all the same, but nothing opens over what is in front.
  useEffect(() => {
    // Only a real result is an object here: undefined and 'failed' open nothing.
    if (isFocused && typeof outcome === 'object')
      screen.replace('SkinMatchingResult', { analyzeResult: outcome });
  }, [isFocused, outcome, screen]);

  return {
    step,
    questions,
    birthYear,
    hasFailed: outcome === 'failed',
    /** Goes on with all that the person has done. */
    retry: () => void (questions ? submit() : initialize()),
    offersSkip: step === 'self' && !skip && previousAnswers.length > 0,
    answerSkip: setSkip,
    onAnalyzed: (result: CameraResult) => {
      setCamera(result);
      setStep('self');
    },
    onSelfAnswers: (given: number[]) => goOn('pause', given),
    onPaused: () => setStep('skin'),
    // Self answers come first: [1, 0] followed by [2] is stored as [1, 0, 2].
    onSkinAnswers: (given: number[]) => goOn('saving', [...answers, ...given]),
    gotoResultPage: () => void submit(),
  };
}
