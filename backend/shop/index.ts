import { Hono } from 'hono';

export const shopRoutes = new Hono();
