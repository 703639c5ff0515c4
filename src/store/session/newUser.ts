import { isAfterServerHour, serverDateString, setEventEndTime } from '../dates';
import { session } from './context';

const registeredAt = () => session().regTimestamp || `${getRegisteredDate()} 00:00:00`;

/** "YYYY-MM-DD". */
export const getRegisteredDate = () => session().regDate.replace(/(\d{4})(\d{2})/, '$1-$2-');

export const isNewUserInOffsetHour = (hours: number) =>
  session().userId > 0 && !isAfterServerHour(registeredAt(), hours);

export const isNewUserIn24Hour = () => isNewUserInOffsetHour(24);

/** On the day of the registration itself. */
export const isNewUserInDay = () => session().userId > 0 && session().regDate === serverDateString();

/** When something ends that a person has for some hours after their registration. */
export const getEventEndTime = (hours = 24) => setEventEndTime(registeredAt(), hours);

/** One of the `NEW_USER_CHECK_…` constants. */
type PopupKind = 0 | 1 | 2;
const reserved = new Set<PopupKind>();

export function reserveNewUserPopup(kind: PopupKind): void {
  reserved.add(kind);
}

export const isReservedNewUserPopup = (kind: PopupKind) => reserved.has(kind);
