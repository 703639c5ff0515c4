/*
 * Collects the steps, faults and writes of a run and prints them. `note` adds a step and restarts
 * the clock that `silence` reads; `report` prints the latest steps under a new fault, so a step
 * must be noted before its fault is reported. `sumUp` closes with totals.
 */
import { Tally } from './Dice';

const LAST_STEPS = 14;

const listed = (names: Iterable<string>) => [...new Set(names)].sort().join(' ');

/** Keeps what happened, and prints each new fault with the steps that led to it. */
export class Diary {
  private steps: string[] = [];
  private faults = new Tally();
  private writes = new Set<string>();
  private notedAt = Date.now();

  note = (step: string) => {
    this.notedAt = Date.now();
    this.steps.push(step);
  };
  /** Since the last step, in milliseconds. */
  silence = () => Date.now() - this.notedAt;
  /**
   * Drops the method and shortens ids, so `POST /orders/1a2b/items` counts as `/orders/…/items`.
   */
  wrote = (name: string) =>
    void this.writes.add(name.replace(/^\w+ /, '').replaceAll(/\/[\da-f-]{4,}(?=\/|$)/g, '/…'));

  report = (fault: string) => {
    const lines = fault.replaceAll(/http:\S+\/assets\//g, '').split('\n');
    const title = lines[0]!;
    // The first line identifies a fault. Repeats are counted below but not printed again.
    if (!this.faults.has(title)) {
      // The outing may have begun before the last 14 steps, so it is looked up separately.
      const outing = this.steps.findLast((step) => step.startsWith('sets out'));
      const before = [outing, '…', ...this.steps.slice(-LAST_STEPS)].map((step) => `  | ${step}`);
      console.log(['', `✗ ${title}`, ...lines.slice(1, 6), ...before].join('\n'));
    }
    this.faults.add(title);
  };

  /** Gives the number of faults. */
  sumUp(reached: string[], missed: string[]) {
    const moves = this.steps.filter((step) => /^\w+: /.test(step)).length;
    console.log(`\nReached ${reached.length} routes: ${listed(reached)}`);
    console.log(`\nOf the tour's, not: ${listed(missed) || '-'}`);
    console.log(`\nSent ${this.writes.size} kinds of writes: ${listed(this.writes)}`);
    console.log(`\n${moves} moves, ${this.faults.size} faults`);
    for (const [title, times] of this.faults) console.log(`✗ ${times} × ${title}`);
    return this.faults.size;
  }
}
