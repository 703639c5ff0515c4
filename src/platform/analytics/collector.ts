import { settings } from '@/config/settings';

export type Service = 'analytics' | 'amplitude' | 'facebook' | 'attribution' | 'crash';
export type Properties = Record<string, unknown>;

const PAUSE = 400;
const waiting = new Map<Service, string[]>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** Sends what waits, one request a service, so that events never crowd out content. */
export async function flushEvents() {
  clearTimeout(timer);
  timer = undefined;
  const requests = [...waiting].map(([service, events]) =>
    fetch(`${settings.BACKEND_URL}/collect/${service}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: `{"events":[${events.join()}]}`,
      // The page may be on its way out.
      keepalive: true,
    }),
  );
  waiting.clear();
  await Promise.allSettled(requests);
}

/** Hands an event to a service's collector, as `{events: [{…event, at}]}`. Never fails. */
export function collect(service: Service, event: Properties) {
  try {
    const text = JSON.stringify({ ...event, at: Date.now() });
    waiting.set(service, [...(waiting.get(service) ?? []), text]);
    timer ??= setTimeout(flushEvents, PAUSE);
  } catch {
    // What can't be written down is no event.
  }
}

// A restart or a closed page must not swallow the last events.
globalThis.addEventListener?.('pagehide', flushEvents);
