import { Platform } from 'react-native';
import { appVersion } from '@/config/version';
import { amplitude } from '@/platform/analytics';
import { recordError } from '@/platform/crash';
import { session } from '@/store/session/context';
import { appLog } from '../rest/appLog';
import { maskedJson, maskText } from './mask';

export const ErrorCode = {
  AuthUserIsNull: '1001',
  AuthFailedToken: '1002',
  AuthChangePasswordFail: '1003',
} as const;

/** Any value as the text of a report. */
export function parseAny(value: unknown): string {
  try {
    if (value instanceof Error) return maskText(`Exception: ${String(value)}`);
    if (typeof value === 'string') return maskText(value);
    return value === null || value === undefined ? 'none' : maskedJson(value);
  } catch {
    return maskText(String(value));
  }
}

export type ErrorLogObject = {
  userId: string;
  title: string;
  message: string;
  os: 'android' | 'ios';
  ver: string;
};

export const makeObjectFromAny = (title: unknown, detail: unknown): ErrorLogObject => ({
  userId: String(session().userId),
  title: parseAny(title),
  message: parseAny(detail),
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  ver: appVersion,
});

/** Reports a non-fatal error. Never fails and never waits. */
export function logError(title: unknown, detail?: unknown, level = 1): void {
  try {
    const report = makeObjectFromAny(title, detail);
    amplitude.logEvent('[ERROR]', report);
    appLog(level, report.title, JSON.stringify(report)).catch(() => {});
  } catch {
    // A report that fails is not reported.
  }
}

function recordCrash(content: Record<string, unknown>) {
  try {
    recordError(new Error(maskedJson(content)));
  } catch {
    recordError(new Error(parseAny(Object.values(content)[0])));
  }
}

function critical(logKey: string, detail: unknown, level: number) {
  logError(logKey, detail, level);
  recordCrash({ logKey, detail });
}

/** A failure that leaves Home incomplete: an error report and a crash report. */
export const homeCriticalError = (logKey: string, detail?: unknown): void => critical(logKey, detail, 777);

/** A failure of the shop: an error report and a crash report. */
export const commerceCriticalError = (logKey: string, detail?: unknown): void =>
  critical(logKey, detail, 888);

/** A failure of the make-up camera: an error report and a crash report. */
export const makeupSdkCriticalError = (logKey: string, detail?: unknown): void =>
  critical(logKey, detail, 999);

/** A failed sign-in: a crash report alone. */
export const signInError = (singCode: unknown, detail?: unknown): void => recordCrash({ singCode, detail });
