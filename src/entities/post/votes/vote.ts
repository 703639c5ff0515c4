import { useState } from 'react';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import type { TextChoice, VoteMode, Votes } from '../unpack';

export const HIGHLIGHT = '#fff661';

/** How many texts a vote can offer. */
export const MOST_CHOICES = 4;

export type CountVisible = 'hidden' | 'visible' | 'animate';

export interface VoteProps<Choice> {
  votes: readonly Choice[] | null;
  mode: VoteMode | null;
  note?: string | null;
  selectedVoteIndex?: number | null;
  isComplete?: boolean | null;
  isOwner?: boolean;
  /** A vote, or its withdrawal, is on its way. */
  isBusy?: boolean;
  isShowResultButton?: boolean;
  /** False makes a still preview, with the note below it. */
  isAnimatable?: boolean;
  lineLimit?: number;
  /** For the narrow cards. */
  short?: boolean;
  onSubmit?: (index: number) => void;
  onRevote?: () => void;
  onClickVoteEndBotton?: () => void;
}

export const countVoters = (choices: readonly TextChoice[]) =>
  choices.reduce((sum, { count }) => sum + count, 0);

/** Which choice is marked: the one that is about to be sent, and afterwards the own vote. */
export function useVote(
  { mode, selectedVoteIndex, isAnimatable = true, isBusy, onSubmit, onRevote }: VoteProps<unknown>,
  wait: number,
) {
  const [pending, setPending] = useState<number>();
  if (mode !== 'vote' && pending !== undefined) setPending(undefined);
  const choose = (index: number) => !isBusy && setPending(index);
  const results: CountVisible = isAnimatable ? 'animate' : 'visible';

  return {
    marked: mode === 'vote' ? pending : selectedVoteIndex,
    countVisible: mode === 'vote' ? ('hidden' as const) : results,
    choose: mode === 'vote' && onSubmit ? choose : undefined,
    canSubmit: pending !== undefined,
    submit: useDebouncedPress(() => pending !== undefined && onSubmit?.(pending), wait),
    revote: useDebouncedPress(() => onRevote?.(), wait),
  };
}

export const voteProps = <Choice>([, votes, mode, selectedVoteIndex, isComplete]: Votes<Choice>) => ({
  votes,
  mode,
  selectedVoteIndex,
  isComplete,
});
