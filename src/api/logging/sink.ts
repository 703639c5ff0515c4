export type LogData = Record<string, unknown>;

/** Technical events of the server-access layer, routed by the setting `LOG_MODE`. Never fails. */
export const logSink = {
  error(_type: string, _data: LogData): void {},
  event(_type: string, _data: LogData): void {},
};
