import { Hono } from 'hono';

export const gatewayRoutes = new Hono();
