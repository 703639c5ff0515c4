import { graphqlApi } from '@/api/graphql';
import { needed } from '@/api/graphql/answer';
import { serverTimeSec, setServerTime } from '@/store/dates';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';

/** Asks the server for its time and for what is new since the last look. */
export async function checkUser(): Promise<void> {
  const lastCheck = Number(getRootStoreState()?.persistContent.notification.timestamp) || 0;
  const { serverTime, notification, redDot } = await needed(graphqlApi.userChecking(lastCheck));
  setServerTime(serverTime);
  // Without a real answer the next check has to look back just as far, or news of that time would never show.
  if (serverTime || notification) {
    dispatchStore({ type: 'SAVE_NOTIFICATION', data: { timestamp: serverTimeSec() } });
  }
  if (notification?.[0]) dispatchStore({ type: 'SAVE_RED_DOT', data: { notification: true } });
  if (redDot?.length) {
    const on = Object.fromEntries(redDot.map((name) => [name, true]));
    dispatchStore({ type: 'SAVE_RED_DOT', data: on });
  }
}
