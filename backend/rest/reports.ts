import { Hono } from 'hono';
import { reports } from '../../src/api/endpoints/reports';
import { answer } from '../answer';

/** What the app reports about itself: whoever wants to read it finds it in the journal. */
export const reportRoutes = new Hono();

const taken = () => ({ result: true });

answer(reportRoutes, reports.logAdCtr, taken);
answer(reportRoutes, reports.multiLogAdCtr, taken);
answer(reportRoutes, reports.appLog, taken);
answer(reportRoutes, reports.log, taken);
