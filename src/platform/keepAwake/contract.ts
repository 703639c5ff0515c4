/** Keeps the screen from dimming and locking, or gives that up. Never fails. */
export type KeepAwake = (isOn: boolean) => void;
