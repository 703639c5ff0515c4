import { useEffect, useEffectEvent, useState } from 'react';

interface Outcome<Data> {
  question?: string;
  hasFailed?: boolean;
  latest?: Data;
}

/**
 * Asks once for each `question`, and not while that is false. Nothing is cached, and an answer to an older question
 * is dropped. `data` answers the present question; `latest` stays until another answer comes.
 */
export function useLoad<Data>(load: () => Promise<Data>, question: string | false = '') {
  const [outcome, setOutcome] = useState<Outcome<Data>>({});
  const ask = useEffectEvent(load);
  const isLoading = question !== false && outcome.question !== question;

  useEffect(() => {
    if (!isLoading) return undefined;
    let isWanted = true;
    ask().then(
      (latest) => isWanted && setOutcome({ question, latest }),
      () => isWanted && setOutcome(({ latest }) => ({ question, latest, hasFailed: true })),
    );
    return () => {
      isWanted = false;
    };
  }, [isLoading, question]);

  const isAnswered = outcome.question === question;
  return {
    data: isAnswered && !outcome.hasFailed ? outcome.latest : undefined,
    latest: outcome.latest,
    isLoading,
    hasFailed: isAnswered && !!outcome.hasFailed,
    retry: () => setOutcome(({ latest }) => ({ latest })),
  };
}
