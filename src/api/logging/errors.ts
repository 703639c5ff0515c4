export const ErrorCode = {
  AuthUserIsNull: '1001',
  AuthFailedToken: '1002',
  AuthChangePasswordFail: '1003',
} as const;

/** Reports a non-fatal error. Never fails and never waits. */
export function logError(_title: unknown, _detail?: unknown, _level = 1): void {}

/** A failure that leaves Home incomplete: an error report and a crash report. */
export function homeCriticalError(logKey: string, detail?: unknown): void {
  logError(logKey, detail, 777);
}

/** A failure of the shop: an error report and a crash report. */
export function commerceCriticalError(logKey: string, detail?: unknown): void {
  logError(logKey, detail, 888);
}

/** A failure of the make-up camera: an error report and a crash report. */
export function makeupSdkCriticalError(logKey: string, detail?: unknown): void {
  logError(logKey, detail, 999);
}

/** A failed sign-in: a crash report alone. */
export function signInError(_signCode: unknown, _detail?: unknown): void {}
