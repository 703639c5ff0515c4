/*
 * Lists the event screens to visit, with parameters built from the sample events, and hands the
 * rows to `tour`. That opens them with sample data and again with requests refused; steps run only
 * the first time.
 */
import { sampleEvents } from '../../../backend/world/events/drafts';
import { tour, type Hands } from './guide';

const press =
  (name: string) =>
  ({ page }: Hands) =>
    page.getByRole('button', { name, exact: true }).click();

/**
 * Shared by both EventResult rows, which are therefore alike once steps are left out, so the
 * refused run opens only one of them.
 */
const winners = {
  idx: sampleEvents.winners,
  suggestEvents: [501, 502].map((idx) => ({ idx, stsCd: 'A', img: `${idx}.png` })),
};

tour([
  { route: 'EventBoard' },
  { route: 'EventDetail', name: 'template', params: { idx: sampleEvents.pouch } },
  { route: 'EventDetail', name: 'page', params: { idx: sampleEvents.tint } },
  { route: 'EventDetail', name: 'web', params: { idx: sampleEvents.palette, stsCd: 'M' } },
  { route: 'EventDetail', name: 'point guide', params: { idx: sampleEvents.pointGuide } },
  { route: 'EventApply' },
  { route: 'EventApply', name: 'none', as: 'fresh member' },
  { route: 'EventResult', params: winners },
  { route: 'EventResult', name: 'won', params: winners, step: press('내 당첨 결과 확인하기') },
  { route: 'FortuneCookieEvent' },
  {
    route: 'FortuneCookieEvent',
    name: 'opened',
    // Waits for the 포춘쿠키 button to leave the page, so the screen is judged after the cookie has
    // opened.
    async step(hands) {
      await press('쿠키 열기')(hands);
      await hands.page.getByRole('button', { name: '포춘쿠키', exact: true }).waitFor({ state: 'detached' });
    },
  },
  { route: 'CosmeticBattle' },
  { route: 'SpecialEvent' },
  { route: 'SpecialEvent', name: 'sheet', step: press('아이디 남기기') },
  { route: 'CollaborationEvent' },
  { route: 'CollaborationEvent', name: 'sheet', step: press('아이디 남기기') },
  { route: 'RouletteEvent', printsValues: true },
]);
