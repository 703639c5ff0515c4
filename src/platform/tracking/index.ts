type TrackingStatus = 'unavailable' | 'denied' | 'authorized' | 'restricted' | 'not-determined';

/** The permission to follow a person across apps. Only iOS knows it: Android phones have none to ask for. */
export const tracking = {
  status: async (): Promise<TrackingStatus> => 'unavailable',
  request: async (): Promise<TrackingStatus> => 'unavailable',
};
