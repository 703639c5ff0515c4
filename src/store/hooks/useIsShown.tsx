import { createContext, use, useDeferredValue, useSyncExternalStore, type ReactNode } from 'react';
import { appState } from '@/platform/appState';

/** For what needs to know only now and then: it may be asked behind a condition, unlike `useIsShown`. */
export const ShownContext = createContext(true);

/**
 * Whether the screen is in front, told just after the change of screens is drawn: what a screen starts, stops or
 * reloads then doesn't hold up the press. What must know at once, as the back key does, takes `useIsFocused`.
 */
export const useIsShown = () => use(ShownContext);

/** Lies around what can be hidden, such as a screen, or one of its tabs: nothing in there is in front then. */
export const ShownWhile = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => (
  <ShownContext value={useIsShown() && isShown}>{children}</ShownContext>
);

/** In milliseconds. Who picks a photo or answers the phone's question is back sooner. */
const LONG_ABSENCE = 60_000;
let leftAt: number | undefined;
let longAbsences = 0;

appState.onChange((state) => {
  if (state !== 'active') leftAt ??= Date.now();
  else if (leftAt !== undefined) {
    if (Date.now() - leftAt > LONG_ABSENCE) longAbsences += 1;
    leftAt = undefined;
  }
});

/** How often the person has come back to the app after more than a minute. */
export const countLongAbsences = () => longAbsences;

/** For what is read when the screen shows: somebody who comes back to the app much later sees it show again. */
export function useIsReadable() {
  const absences = useSyncExternalStore(appState.onChange, countLongAbsences);
  // Lags behind by one drawing, in which the screen counts as hidden.
  const told = useDeferredValue(absences);
  return useIsShown() && told === absences;
}
