/*
 * Keeps the four watchers running side by side. An error that escapes one of them ends `all`,
 * which cancels the others and fails the root.
 */
import { all, call } from 'redux-saga/effects';
import { watchAllAchievementsAsync } from '@/entities/mission/achievements';
import { watchAllMissionsAsync } from '@/entities/mission/load';
import { watchAllCommerceAsync } from '@/shared/sagas/cart';
import { watchAllPostLoginAsync } from '@/shared/sagas/postLogin';

export function* rootSaga() {
  yield all([
    call(watchAllPostLoginAsync),
    call(watchAllMissionsAsync),
    call(watchAllAchievementsAsync),
    call(watchAllCommerceAsync),
  ]);
}
