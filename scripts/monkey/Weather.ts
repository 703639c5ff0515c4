import { setTimeout as pause } from 'node:timers/promises';
import { app } from '../../backend/app';
import type { Dice } from './Dice';
import type { Storms } from './Storms';
import type { Writes } from './writes';

/** Longer than a double tap, so that its second half always meets an open write. */
const QUICKEST_WRITE = 350;
const SLOWEST = 2500;
const MISHAPS = ['refused', 'cut', 'done, but cut', 'cut halfway'] as const;

type Listener = { note: (line: string) => void; wrote: (name: string) => void };

/** Without the headers that let a page read it, this is no answer. A closed socket the browser would try again. */
const noAnswer = () => new Response(null, { status: 502 });

/** Stands before the back end, and lets it be slow, refuse and cut. */
export class Weather {
  /** The share of requests that fail. As many more are slow. */
  roughness = 0;
  private heldUntil = 0;

  constructor(
    private dice: Dice,
    private writes: Writes,
    private storms: Storms,
    private listener: Listener,
  ) {}

  fetch = async (request: Request, ...rest: object[]) => {
    const { dice, roughness, listener } = this;
    const url = new URL(request.url);
    const isAppsOwn = request.method !== 'OPTIONS' && request.headers.get('sec-fetch-dest') === 'empty';
    if (!isAppsOwn || /^\/collect\/|\/appLog$/.test(url.pathname)) return app.fetch(request, ...rest);

    const body = await request.clone().text();
    const write = this.writes.begin(request, url, body);
    const name = write?.name ?? /"operationName":"(\w+)/.exec(body)?.[1] ?? url.pathname;
    this.storms.add(name, request.url + body);
    const share = write && roughness ? Math.max(roughness, 0.3) : roughness;
    const mishap = dice.chance(share) ? dice.pick(MISHAPS) : undefined;
    if (write) listener.wrote(name);
    if (write || mishap) listener.note(`  ${name}: ${mishap ?? 'sent'}`);

    const delay = Math.max(write ? QUICKEST_WRITE : 0, dice.chance(share) ? dice.between(0, SLOWEST) : 0);
    if (write) this.heldUntil = Math.max(this.heldUntil, Date.now() + delay);

    try {
      await pause(delay);
      if (mishap === 'cut') return noAnswer();
      if (mishap === 'refused') return this.refusal(request);

      const answer = await app.fetch(request, ...rest);
      if (mishap === 'done, but cut') return noAnswer();
      return mishap ? new Response((await answer.text()).slice(0, 9) || null, answer) : answer;
    } finally {
      write?.end();
    }
  };

  /** Lets the writes that are held back arrive, or they would change the next start's world. */
  async calm() {
    this.roughness = 0;
    await pause(Math.max(0, this.heldUntil + 100 - Date.now()));
  }

  private refusal(request: Request) {
    const headers = {
      'access-control-allow-origin': request.headers.get('origin') ?? '*',
      'access-control-allow-credentials': 'true',
    };
    const status = this.dice.pick([400, 404, 500, 503]);
    return Response.json({ message: '요청을 처리하지 못했어요.' }, { status, headers });
  }
}
