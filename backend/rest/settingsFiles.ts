import { Hono } from 'hono';

/** The settings files that the app reads from the content network. */
const files: Record<string, object> = {
  'start.json': {
    serverStatus: 'online',
    maintenanceMsg: '',
    maintenancePage: '',
    startCount: 1_000_000,
    endCount: 2_923_161,
  },
};

export const settingsFileRoutes = new Hono().get('/content/settings/:file', (c, skip) => {
  const file = files[c.req.param('file')];
  return file ? c.json(file) : skip();
});
