import { graphqlApi } from '@/api/graphql';
import { succeeded } from '@/api/graphql/answer';
import { showShortToast } from '@/shared/toasts';
import type { AlarmInfo } from './settings';

/** Asks to be told of the next event, and says how that went. */
export async function registerAlarm({ eventKey, eventAlarmNextMonth }: AlarmInfo) {
  const isRegistered = succeeded(await graphqlApi.applyUserSubscribe(eventKey, eventAlarmNextMonth));
  showShortToast(isRegistered ? 'toast/registerTalk' : 'alert/exceptionTitle');
  return isRegistered;
}
