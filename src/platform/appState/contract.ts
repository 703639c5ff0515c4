export type AppStateName = 'active' | 'inactive' | 'background';

export interface AppState {
  current: () => AppStateName;
  /** Returns a function that ends the subscription. */
  onChange: (listener: (state: AppStateName) => void) => () => void;
}
