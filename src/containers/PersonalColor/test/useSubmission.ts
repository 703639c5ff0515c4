import { useState } from 'react';
import { stickerAction } from '@/entities/mission/stickers';
import { submit } from '@/entities/personalColor/client';
import { useAfter } from '@/store/hooks/timing';
import { useScreen } from '@/store/navigation/screen';

/** Saves a finished test, and then puts its report in the place of this screen. */
export function useSubmission() {
  const screen = useScreen();
  const [picks, setPicks] = useState<number[]>([]);
  const [outcome, setOutcome] = useState<'saved' | 'failed'>();
  useAfter(4000, () => screen.replace('PersonalColorResult'), outcome === 'saved');

  async function save(made: number[]) {
    setPicks(made);
    setOutcome(undefined);
    const [, saved] = await submit(made);
    if (saved) void stickerAction('personal_color_match');
    setOutcome(saved ? 'saved' : 'failed');
  }
  return {
    hasFailed: outcome === 'failed',
    save: (made: number[]) => void save(made),
    retry: () => void save(picks),
  };
}
