import { useMemo } from 'react';
import { redDotNames, useRedDot } from '@/components/RedDot';

/** The last cookie that was opened on this phone. */
export interface FortuneCookieHistory {
  fortuneCookieIdx: number;
  messageIdx: number;
  message: string;
  createDate: Date;
  like: boolean;
}

type History = FortuneCookieHistory | null | undefined;

// At-signs part the fields, so those of a message are doubled. Any other message is stored as it ever was.
export function writeHistory(history: History) {
  if (!history || Number.isNaN(history.createDate.getTime())) return '';
  const { fortuneCookieIdx, messageIdx, message, createDate, like } = history;
  return [fortuneCookieIdx, messageIdx, message.replaceAll('@', '@@'), createDate.toISOString(), like].join(
    '@',
  );
}

export function readHistory(stored: unknown): FortuneCookieHistory | undefined {
  if (!stored || typeof stored !== 'string') return undefined;
  const parts = stored.split('@');
  return {
    fortuneCookieIdx: Number(parts[0]),
    messageIdx: Number(parts[1]),
    message: parts.slice(2, -2).join('@').replaceAll('@@', '@'),
    createDate: new Date(parts.at(-2) ?? ''),
    like: parts.at(-1) === 'true',
  };
}

export function useFortuneCookieHistory() {
  const [stored, store] = useRedDot(redDotNames.fortuneCookieEvent, '');
  const setHistory = (next: History | ((current: FortuneCookieHistory | undefined) => History)) =>
    store((current) => writeHistory(typeof next === 'function' ? next(readHistory(current)) : next));
  return [useMemo(() => readHistory(stored), [stored]), setHistory] as const;
}
