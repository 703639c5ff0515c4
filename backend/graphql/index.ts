import { Hono } from 'hono';

export const graphqlRoutes = new Hono();
