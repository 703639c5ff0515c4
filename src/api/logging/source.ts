/**
 * What every report says about the moment. The session, the navigation and the REST client log too, so this
 * module imports none of them: each hands in its reader when it loads.
 */
export const source = {
  userId: () => 0,
  routeName: (): string | undefined => undefined,
  /** Stores one error record at the back end (`appLog`). */
  storeError: async (_level: number, _title: string, _json: string): Promise<unknown> => undefined,
};
