/*
 * Starts the four watchers side by side; as `call` blocks, rootSaga lasts until all have returned,
 * and an error that escapes one cancels the others.
 */
import { all, call } from 'redux-saga/effects';
import { watchAllAchievementsAsync } from '../missions/achievements';
import { watchAllMissionsAsync } from '../missions/load';
import { watchAllCommerceAsync } from './cart';
import { watchAllPostLoginAsync } from './postLogin';

export function* rootSaga() {
  yield all([
    call(watchAllPostLoginAsync),
    call(watchAllMissionsAsync),
    call(watchAllAchievementsAsync),
    call(watchAllCommerceAsync),
  ]);
}
