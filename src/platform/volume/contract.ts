/** Reports each change of the system's volume, from 0 to 1. Returns a function that ends the subscription. */
export type OnVolumeChange = (listener: (volume: number) => void) => () => void;
