import { graphqlApi } from '@/api/graphql';
import { succeeded } from '@/api/graphql/answer';
import { toastForPress, toastRefusal } from '@/shared/toasts';
import type { AlarmInfo } from './settings';

/** Asks to be told of the next event, and says how that went. */
export async function registerAlarm({ eventKey, eventAlarmNextMonth }: AlarmInfo) {
  const toast = toastForPress();
  const isRegistered = succeeded(await graphqlApi.applyUserSubscribe(eventKey, eventAlarmNextMonth));
  if (isRegistered) toast('toast/registerTalk');
  else toastRefusal('alert/exceptionTitle');
  return isRegistered;
}
