import { graphqlApi } from '@/api/graphql';
import { toastForPress, toastRefusal } from '@/shared/toasts';
import type { AlarmInfo } from './settings';

/** Asks to be told of the next event, and says how that went. */
export async function registerAlarm({ eventKey, eventAlarmNextMonth }: AlarmInfo) {
  const toast = toastForPress();
  const isRegistered = await graphqlApi.applyUserSubscribe(eventKey, eventAlarmNextMonth);
  if (isRegistered) toast('toast/registerTalk');
  else toastRefusal('alert/exceptionTitle');
  return isRegistered;
}
