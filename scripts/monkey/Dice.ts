/** Chance that a seed repeats. What the app makes of it also depends on timing, so a run repeats only roughly. */
export class Dice {
  constructor(private state: number) {}

  /** From 0 up to, but not including, 1. */
  roll() {
    this.state = (this.state + 0x9e3779b9) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 16), 0x21f0aaad);
    mixed = Math.imul(mixed ^ (mixed >>> 15), 0x735a2d97);
    return ((mixed ^ (mixed >>> 15)) >>> 0) / 2 ** 32;
  }

  chance = (share: number) => this.roll() < share;
  between = (least: number, most: number) => Math.round(least + this.roll() * (most - least));

  pick<Item>(items: readonly Item[], weightOf: (item: Item) => number = () => 1) {
    const weights = items.map(weightOf);
    let left = this.roll() * weights.reduce((sum, weight) => sum + weight, 0);
    return items[weights.findIndex((weight) => (left -= weight) < 0)] ?? items.at(-1)!;
  }
}

/** Counts what was met, so that the rest gets its turn. */
export class Tally extends Map<string, number> {
  add = (name: string) => this.set(name, (this.get(name) ?? 0) + 1);
  novelty = (name: string) => 1 / (1 + (this.get(name) ?? 0)) ** 2;
}
