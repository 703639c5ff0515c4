import { setTimeout as pause } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import type { Phone } from '../../tests/journeys/fixture';
import { type Dice, Tally } from './Dice';
import { type Control, reach } from './reach';

const ODD_TEXTS = [
  '립',
  '👩‍👩‍👧💄✨',
  'ㅋㅋㅎ',
  '아주 긴 글 '.repeat(600),
  '',
  '  \n ',
  '-1',
  `<b>"100%" \\ (#[@../?&'`,
];
/** What a form takes, by a field's name and keyboard. */
const GOOD_TEXTS: [RegExp, string][] = [
  [/password/, 'sample-1234'],
  [/email|메일/, 'member@example.com'],
  [/tel|번호|연락처/, '01012345678'],
  [/numeric|decimal/, '1000'],
  [/이름|닉네임|검색/, '코랄'],
  [/./, '촉촉하고 발색이 좋아서 매일 쓰고 있어요. 향도 은은하고 오래가서 친구에게도 추천했어요!'],
];
const SENDS = /(완료|저장|등록|신청|보내기|전송|제출|결제|요청|전환|로그인|다음|시작)(하기)?$/;
const WRITES = /확정|삭제|받기|참여|신고|차단|담기|구매|투표|팔로우|응모|출석|해제|인증|더 ?보기$/;
const WAY_BACK = /뒤로|돌아가기|닫기|건너뛰기|나가기|그만|확인|^예$|^네$/;
/** In milliseconds: far longer than the slowest answer. */
const PATIENCE = 12_000;

const isHome = (controls: Control[]) =>
  controls.some(({ kind, name }) => (kind === 'tab' ? name === '마이' : /카카오로/.test(name)));

const goodText = ({ name, wants }: Control) => GOOD_TEXTS.find(([sign]) => sign.test(name + wants))![1];
const isBlank = ({ kind, isChosen }: Control) => /field|radio|checkbox/.test(kind) && !isChosen;

async function type({ keyboard }: Page, text: string) {
  await keyboard.press('ControlOrMeta+A');
  await (text ? keyboard.insertText(text) : keyboard.press('Backspace'));
}

/** The hand: it does one thing at a time, and likes best what it has done least. */
export class Monkey {
  readonly screens = new Tally();
  private pressed = new Tally();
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
      if (!isHome(controls)) hasLeftHome = true;
      else if (hasLeftHome) moves -= 10;
      first ??= screen;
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
        const keyOf = ({ name }: Control) => `${screen} ${name.replaceAll(/\d/g, '')}`;
        const control = dice.pick(controls, (one) => this.pressed.novelty(keyOf(one)) * this.appeal(one));
        this.pressed.add(keyOf(control));
        await this.use(phone, control, say);
      },
      fill: async () => {
        say('fills in the form, and sends it');
        for (const blank of controls.filter(isBlank).slice(0, 10)) {
          await page.touchscreen.tap(blank.x, blank.y);
          if (blank.kind === 'field') await type(page, goodText(blank));
        }
        const send = (await this.see(phone)).controls.findLast(({ name }) => SENDS.test(name));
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
    if (this.isWriting()) await (dice.chance(0.25) ? moves.back() : this.insist(phone, say));
  }

  /** An impatient person presses again what led to a write: its button, and the question that follows. */
  private async insist(phone: Phone, say: (move: string) => void) {
    for (const last of this.taps.slice(this.taps.at(-1)?.isInDialog ? -2 : -1)) {
      const { controls } = await this.see(phone);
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
      if (!screen || isHome(controls)) return undefined;
      if (!tries.has(screen)) end = Date.now() + PATIENCE;
      if (Date.now() > end) return screen;

      const ways = controls.filter(({ name, isInDialog }) => isInDialog || WAY_BACK.test(name));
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

  /** Writes matter most, then fields and what stands at the bottom. The way back is taken often enough. */
  private appeal({ kind, name, y }: Control) {
    if (/뒤로|닫기|홈으로|^취소$/.test(name)) return 0.02;
    if (SENDS.test(name) || WRITES.test(name)) return 10;
    return kind === 'field' || kind === 'frame' || y > 690 ? 4 : 1;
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
      if (manner === 'double-taps') await pause(dice.pick([0, 0, 150])).then(tap);
    }
  }
}
