/*
 * Reveals the three steps of a form one by one and scrolls along as the user answers. The count of
 * visible steps grows during render and never shrinks, and each growth starts a delayed scroll to
 * the new step, using the position that measure has stored by then.
 */
import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { unit2x } from '@/theme';

export const QUESTION_REVIEW_STEPS = ['introduction', 'tagQuestion', 'reviewTag'] as const;
type Step = (typeof QUESTION_REVIEW_STEPS)[number];

const DEFAULT_HEIGHT = unit2x(550);
const OFFSET_HEIGHT = unit2x(200);

/**
 * In units before scaling, place 2 with a base of 550 and a step of 200 gives 950.
 */
const onScrollOffsetValue = (index: number, base: number, step: number) => index * step + base;

/** Shows each step once the one before it is done, for good, and keeps the next question in view. */
export function useSteps(isFirstDone: boolean, isSecondDone: boolean) {
  const list = useRef<ScrollView>(null);
  const tops = useRef<Partial<Record<Step, number>>>({});
  const largestOffset = useRef(0);
  const [count, setCount] = useState(1);
  // At a count of 3 the lookup is undefined, which ends the growth.
  if ([isFirstDone, isSecondDone][count - 1]) setCount(count + 1);

  useEffect(() => {
    const step = QUESTION_REVIEW_STEPS[count - 1];
    if (count === 1 || !step) return undefined;
    // The position is read when the timer fires, not when it is set, which leaves the new step
    // time to be laid out and measured.
    const timer = setTimeout(
      () => list.current?.scrollTo({ y: (tops.current[step] ?? 0) - unit2x(20) }),
      500,
    );
    return () => clearTimeout(timer);
  }, [count]);

  function onScrollToItem(offset: number, isRelative = false) {
    largestOffset.current = Math.max(largestOffset.current, offset);
    list.current?.scrollTo({ y: isRelative ? largestOffset.current + offset : offset });
  }

  return {
    list,
    shows: (step: Step) => QUESTION_REVIEW_STEPS.indexOf(step) < count,
    measure: (step: Step, { nativeEvent }: LayoutChangeEvent) =>
      void (tops.current[step] = nativeEvent.layout.y),
    followSatisfaction: (position: number) =>
      onScrollToItem(onScrollOffsetValue(position, DEFAULT_HEIGHT, OFFSET_HEIGHT)),
    followTag: (position: number) =>
      onScrollToItem(onScrollOffsetValue(position, OFFSET_HEIGHT, OFFSET_HEIGHT), true),
  };
}
