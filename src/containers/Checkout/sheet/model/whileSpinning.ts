/*
 * Keeps the spinner on while work runs, and turns it off even when work rejects.
 */
import type { SwitchSpinner } from './types';

export async function whileSpinning<Result>(switchSpinner: SwitchSpinner, work: () => Promise<Result>) {
  switchSpinner(true);
  try {
    return await work();
  } finally {
    switchSpinner(false);
  }
}
