/*
 * Loads the signed-in user's own profile row for a screen and loads it again on later visits.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { rowsOf } from '@/api/rest/isDone';
import { loadProfile } from '@/api/rest/profile';
import { useLoad } from '@/store/hooks/useLoad';
import { dispatchStore } from '@/store/rootStore';
import { getUserId } from '@/store/session';

/**
 * An empty answer is turned into an error, so that it shows up as hasFailed and can be retried.
 */
async function fetchUser() {
  const [row] = await rowsOf(dispatchStore(loadProfile(1, 1, getUserId(), '0')));
  if (!row) throw new Error('The profile is missing');
  return row;
}

/** The account's record, read anew each time the screen is shown. The last one stays meanwhile. */
export function useOwnProfile() {
  const [visit, setVisit] = useState(0);
  // The inner function is the cleanup and runs when the screen loses focus. The load key thus goes
  // from '0' to false and, on return, to '1', which is new and causes a fresh read.
  useFocusEffect(useCallback(() => () => setVisit((count) => count + 1), []));
  const { latest, hasFailed, retry } = useLoad(fetchUser, useIsFocused() && String(visit));
  return { row: latest, hasFailed, retry };
}
