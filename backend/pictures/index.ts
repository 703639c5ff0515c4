import { Hono } from 'hono';

export const pictureRoutes = new Hono();
