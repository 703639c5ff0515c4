import { Hono } from 'hono';
import { createHash } from 'node:crypto';

/** Stands in for the services that the app asks without the back end in between. */
export const partnerRoutes = new Hono();

for (const path of ['/partners/v0/reco-lite', '/partners/v1/recsys/reco-lite']) {
  partnerRoutes.post(path, (c) => c.json({ items: [] }));
}

interface TrackingLink {
  routingData?: { deeplinkData?: { deeplinkUrl?: string }; fallbackData?: { web?: string } };
}

const targets = new Map<string, string>();
const appAddress = `http://localhost:${process.env.APP_PORT ?? 8081}/`;

function targetOf({ routingData: { deeplinkData, fallbackData } = {} }: TrackingLink): string {
  if (deeplinkData?.deeplinkUrl) return `${appAddress}?link=${encodeURIComponent(deeplinkData.deeplinkUrl)}`;
  return /^https?:/.test(fallbackData?.web ?? '') ? fallbackData!.web! : appAddress;
}

partnerRoutes.post('/partners/tracking-link/v2/apps/:app', async (c) => {
  const target = targetOf(await c.req.json<TrackingLink>());
  const name = createHash('sha256').update(target).digest('base64url').slice(0, 8);
  targets.set(name, target);
  return c.json({ data: { trackingLink: { shortURL: `${new URL(c.req.url).origin}/s/${name}` } } });
});

/** The browser plays the phone, so a shared link opens the app there. */
partnerRoutes.get('/s/:name', (c) => c.redirect(targets.get(c.req.param('name')) ?? appAddress));
