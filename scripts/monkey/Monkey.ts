/*
 * Plays on an open page like a restless person, drawing each step from weighted dice. Every round
 * of `play` looks at the page for the screen's name and what a finger can hit, then hands both to
 * `move`, which picks one kind of action and grows impatient if a write is still open.
 * `findWayOut` takes the same looks to get back to the tabs. The tallies and the list of taps
 * outlive a call, so one outing shapes the next. Moves are told before they are done, because the
 * caller uses that moment to tell a wished write from a repeated one.
 */
import type { Page } from '@playwright/test';
import { setTimeout as pause } from 'node:timers/promises';
import type { Phone } from '../../tests/journeys/fixture';
import { type Dice, Tally } from './Dice';
import { type Control, reach } from './reach';
import { appeal, goodText, isBlank, isHome, ODD_TEXTS, ONWARDS_ONLY, SENDS, WAY_BACK } from './words';

/** In milliseconds: far longer than the slowest answer. */
const PATIENCE = 12_000;

async function type({ keyboard }: Page, text: string) {
  // Selecting everything first lets the new text replace the old. Empty text has nothing to
  // insert, so Backspace clears the selection instead.
  await keyboard.press('ControlOrMeta+A');
  await (text ? keyboard.insertText(text) : keyboard.press('Backspace'));
}

/** The hand: it does one thing at a time, and likes best what it has done least. */
export class Monkey {
  /**
   * Counts looks rather than visits: `see` adds one whenever it finds a screen, also when `insist`
   * or `findWayOut` asks. `letLoose` reads it to choose the next start and to list what was
   * missed.
   */
  readonly screens = new Tally();
  private pressed = new Tally();
  /**
   * Oldest first, without fields and frames; `insist` relies on that order.
   */
  private taps: Control[] = [];

  constructor(
    private dice: Dice,
    private tell: (move: string) => void,
    private isWriting: () => boolean,
  ) {}

  /** Some dozen moves. Whoever falls back to the tabs soon stops: all roads lead there. */
  async play(phone: Phone) {
    let hasLeftHome = false;
    let first: string | undefined;
    for (let moves = this.dice.between(15, 40); moves > 0; moves -= 1) {
      const { screen, controls } = await this.see(phone);
      if (!screen) return;
      // Once home has been left, a look at it costs eleven moves instead of one: 30 left become
      // 19, then 8, then none.
      if (!isHome(controls)) hasLeftHome = true;
      else if (hasLeftHome) moves -= 10;
      first ??= screen;
      // The count spans the whole run, and is at least 1 because `see` has just added this screen.
      // The screen where the round began never bores, however often it was seen before.
      const boredom = screen === first ? 0 : Math.min(50, this.screens.get(screen)!);
      await this.move(phone, screen, controls, boredom);
    }
  }

  private async move(phone: Phone, screen: string, controls: Control[], boredom: number) {
    const { dice } = this;
    const { page } = phone;
    const say = (move: string) => this.tell(`${screen}: ${move}`);
    const moves = {
      press: async () => {
        // Without its digits, a button that shows a changing count stays the same button.
        const keyOf = ({ name }: Control) => `${screen} ${name.replaceAll(/\d/g, '')}`;
        // Habit wears appeal down: a button of appeal 10 weighs 10 / 9 after two presses, still
        // more than an untouched one of appeal 1, but 10 / 16 after three.
        const control = dice.pick(controls, (one) => this.pressed.novelty(keyOf(one)) * appeal(one));
        this.pressed.add(keyOf(control));
        await this.use(phone, control, say);
      },
      fill: async () => {
        say('fills in the form, and sends it');
        for (const blank of controls.filter(isBlank).slice(0, 10)) {
          await page.touchscreen.tap(blank.x, blank.y);
          if (blank.kind === 'field') await type(page, goodText(blank));
        }
        // Typing may have moved or enabled the button, and `reach` leaves out what is disabled, so
        // the first look no longer serves.
        const { controls: ready } = await this.see(phone);
        const send = ready.findLast(({ name, kind }) => kind !== 'field' && SENDS.test(name));
        if (send) await this.use(phone, send, say);
      },
      scroll: async () => {
        const [x, y] = dice.chance(0.2) ? [dice.pick([-360, 360]), 0] : [0, dice.between(-600, 1500)];
        say(`scrolls by ${x || y}${x ? ' sideways' : ''}`);
        await page.mouse.move(180, dice.between(120, 660));
        await page.mouse.wheel(x, y);
      },
      key: () => {
        const key = dice.pick(['Enter', 'Enter', 'Escape']);
        say(key);
        return page.keyboard.press(key);
      },
      back: () => {
        say('back key');
        return phone.back();
      },
      away: async () => {
        say('goes to the background and returns');
        await page.evaluate(() => window.device.appState('background'));
        await pause(dice.between(0, 400));
        await page.evaluate(() => window.device.appState('active'));
      },
      wait: () => pause(600),
    };
    const isForm = controls.some(isBlank) && controls.some(({ name }) => SENDS.test(name));
    // Shares, not percentages. A weight of 0 is never picked, which keeps `press` from drawing out
    // of an empty list. Without a form, `back` has 1 of 97 at no boredom and 51 of 147 at the
    // most.
    const weights = {
      press: controls.length ? 72 : 0,
      fill: isForm ? 20 : 0,
      scroll: 14,
      key: 3,
      back: 1 + boredom,
      away: 2,
      wait: 5,
    };
    const names = Object.keys(moves) as (keyof typeof moves)[];
    await moves[dice.pick(names, (name) => weights[name])]();
    await pause(dice.pick([0, 60, 120, 250]));
    // The pause before this is at most 250 ms, less than `Weather` holds any write, so a write
    // that the move has just set off is still open here.
    if (this.isWriting()) await (dice.chance(0.25) ? moves.back() : this.insist(phone, say));
  }

  /** An impatient person presses again what led to a write: its button, and the question that follows. */
  private async insist(phone: Phone, say: (move: string) => void) {
    // If the last tap was in a dialog, the one before it probably opened that dialog, so both are
    // repeated in their order.
    for (const last of this.taps.slice(this.taps.at(-1)?.isInDialog ? -2 : -1)) {
      const { controls } = await this.see(phone);
      // Something else may stand at the old place by now; only the same name at the same height is
      // tapped again.
      if (!controls.some(({ name, y }) => name === last.name && y === last.y)) continue;
      say(`taps "${last.name}" again`);
      await phone.page.touchscreen.tap(last.x, last.y);
    }
  }

  /**
   * Goes back until the tabs or the sign-in show, or the app closes: by the back key, and where that does nothing
   * by a button. Gives the screen that won't let go.
   */
  async findWayOut(phone: Phone) {
    const tries = new Tally();
    for (let end = Date.now() + PATIENCE; ;) {
      const { screen, controls } = await this.see(phone);
      if (!screen || isHome(controls) || ONWARDS_ONLY.has(screen)) return undefined;
      // Only a screen that is new to this search renews the patience. Going round between known
      // screens therefore ends too.
      if (!tries.has(screen)) end = Date.now() + PATIENCE;
      if (Date.now() > end) return screen;

      const ways = controls.filter(({ name, isInDialog }) => isInDialog || WAY_BACK.test(name));
      // The first try on a screen is the back key. After that a button gets six tries in ten, and
      // in a dialog any control counts as one.
      const way = tries.has(screen) && ways.length && this.dice.chance(0.6) && this.dice.pick(ways);
      tries.add(screen);
      this.tell(`${screen}: leaves by ${way ? `"${way.name}"` : 'the back key'}`);
      await (way ? phone.page.touchscreen.tap(way.x, way.y) : phone.back());
      await pause(Math.min(100 * tries.get(screen)!, 400));
    }
  }

  /** No screen when the app is closed, or starts anew. */
  private async see({ page }: Phone) {
    const { screen, controls } = await page.evaluate(reach);
    if (controls.some(({ name }) => name === '다시 열기')) return { controls };
    if (screen) this.screens.add(screen);
    return { screen, controls };
  }

  private async use(phone: Phone, control: Control, say: (move: string) => void) {
    const { kind, name, x, y } = control;
    const { dice } = this;
    const { page } = phone;
    const tap = () => page.touchscreen.tap(x, y);

    if (kind === 'field') {
      const text = dice.chance(0.3) ? goodText(control) : dice.pick(ODD_TEXTS);
      const enters = dice.pick([0, 0, 0, 1, 2]);
      say(`types ${JSON.stringify(text.slice(0, 24))} into "${name}"${', Enter'.repeat(enters)}`);
      await tap();
      await type(page, text);
      for (let count = 0; count < enters; count += 1) await page.keyboard.press('Enter');
    } else if (kind === 'frame') {
      const buttons = await page.frames().at(-1)!.getByRole('button').all();
      say('presses in a web page');
      await (buttons.length ? dice.pick(buttons).tap({ timeout: 500 }).catch(tap) : tap());
    } else {
      const manner = dice.pick(['taps', 'taps', 'taps', 'double-taps', 'double-taps'] as const);
      this.taps.push(control);
      say(`${manner} "${name}"`);
      await tap();
      // The second tap isn't told, so to `Writes` both belong to one touch.
      if (manner === 'double-taps') await pause(dice.pick([0, 0, 150])).then(tap);
    }
  }
}
