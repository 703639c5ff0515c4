import { Hono } from 'hono';
import { missions } from '../../src/api/endpoints/missions';
import { answerMember } from '../answer';

/** Nobody has a mission yet, which the app asks for at every sign-in. */
export const missionRoutes = new Hono();

answerMember(missionRoutes, missions.loadMissions, () => ({
  open: {},
  history: {},
  meta: { version: '1', actions: {}, defines: {} },
}));
answerMember(missionRoutes, missions.loadMissionsLight, () => ({ open: {}, history: {} }));
