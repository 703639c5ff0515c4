import { Hono } from 'hono';

export const restRoutes = new Hono();
