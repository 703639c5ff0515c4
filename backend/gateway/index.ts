import { Hono } from 'hono';
import { gateway } from '../../src/api/endpoints/gateway';
import { answer } from '../answer';
import { world } from '../world';

export const gatewayRoutes = new Hono();

/** The advertisements of a place. The app itself matches their filter against what it shows. */
answer(gatewayRoutes, gateway.filterAd, ({ kind, placement }) =>
  world.advertisements
    .where('placement', String(placement))
    .filter((row) => kind === 'all' || row.kind === kind)
    .sort((a, b) => a.sequence - b.sequence)
    .map(({ id, data, json, filter, context, sequence, info }) => ({
      id,
      data,
      json: JSON.stringify(json),
      filter: JSON.stringify(filter),
      context,
      sequence,
      info,
    })),
);
