/*
 * Takes an event, masks its data and hands the masked copy to the log file, to analytics, to both
 * or to neither, as `LOG_MODE` says. Callers get nothing back and wait for nothing: the file
 * record is completed later, when the device has answered.
 */
import { Platform } from 'react-native';
import { settings } from '@/config/settings';
import { appVersion } from '@/config/version';
import { deviceInfo } from '@/platform/deviceInfo';
import { getRootStoreState } from '@/store/rootStore';
import { session } from '@/store/session/context';
import type { LogRecord } from '../endpoints/reports';
import { logEvent } from './analytics';
import { logError } from './errors';
import { logFile } from './logFile';
import { maskedJson } from './mask';

type LogData = Record<string, unknown>;

function writeRecord(eventType: string, data: LogData) {
  // Time, user and screen are taken at the call; they may have changed by the time the device
  // details are there.
  const moment = { eventDate: String(Date.now()), userIdx: String(session().userId), eventType };
  const occuredAt = getRootStoreState()?.routing?.current?.name;
  // Handed over as a function, so that `logFile` takes the record's place in line before its text
  // is ready.
  const line = async () => {
    const totalMemory = await deviceInfo.totalMemory();
    const record: LogRecord = {
      ...moment,
      ipAddress: await deviceInfo.ipAddress(),
      deviceId: await deviceInfo.id(),
      os: Platform.OS === 'ios' ? 'ios' : 'android',
      appVersion,
      eventVersion: 0,
      systemInfo: { totalMemory, freeMemory: totalMemory - (await deviceInfo.usedMemory()) },
      occuredAt,
      formatVersion: 1,
      appInfo: {},
      data,
    };
    return JSON.stringify(record);
  };
  // A record that can't be written is lost, and nobody is told: that would be the next record.
  logFile.append(line).catch(() => {});
}

function route(type: string, data: LogData, toAnalytics: (type: string, data: LogData) => void) {
  try {
    // Masking comes before both destinations, and the copy is unaffected if the caller changes
    // `data` later.
    const safe: LogData = JSON.parse(maskedJson(data));
    // A mode may name both destinations; "console" contains neither name, so it keeps nothing.
    if (settings.LOG_MODE.includes('localFile')) writeRecord(type, safe);
    if (settings.LOG_MODE.includes('amplitude')) toAnalytics(type, safe);
  } catch {
    // Logging never fails towards its caller.
  }
}

/** Technical events of the server-access layer, routed by the setting `LOG_MODE`. Never fails. */
export const logSink = {
  error: (type: string, data: LogData): void => route(type, data, logError),
  event: (type: string, data: LogData): void => route(type, data, logEvent),
};
