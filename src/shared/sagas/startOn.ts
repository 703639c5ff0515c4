import { takeEvery } from 'redux-saga/effects';
import type { WorkAction } from '@/store/state';

/** Starts the work for every such action, beside runs that still go on. A failure ends that run alone. */
export const startOn = (type: WorkAction['type'], work: () => Promise<unknown>) =>
  takeEvery(type, () => work().catch(() => undefined));
