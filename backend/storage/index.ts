import { Hono } from 'hono';

export const storageRoutes = new Hono();
