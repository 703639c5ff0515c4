// What belongs to this run of the app, whoever is signed in.

let inviteCode = '';

/** The code of an invitation that the app was opened with. */
export function setInviteCode(code: string): void {
  inviteCode = code;
}
export const getInviteCode = () => inviteCode;

let appleSignCode = '';

export function setAppleSignCode(code: string): void {
  appleSignCode = code;
}
export const getAppleSignCode = () => appleSignCode;

type DeviceLevel = 'low' | 'high';
let deviceLevel: DeviceLevel | undefined;

export function setDeviceLevel(level: DeviceLevel): void {
  deviceLevel = level;
}
/** How strong the phone is; undefined for most. */
export const getDeviceLevel = () => deviceLevel;

let appActive = false;

export function setAppActive(active: boolean): void {
  appActive = active;
}
/** Whether the app is in front. */
export const isAppActive = () => appActive;
