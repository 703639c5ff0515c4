import { useEffect, useState } from 'react';

/** Tells double taps from single ones. The single one acts once it is sure that no second tap follows. */
export function createDoubleClickHandler(interval: number) {
  let pending: ReturnType<typeof setTimeout> | undefined;

  function cancel() {
    clearTimeout(pending);
    pending = undefined;
  }

  return {
    cancel,
    onPress:
      <Event = void>(onSingle: () => void, onDouble: (event: Event) => void) =>
      (event: Event) => {
        if (pending === undefined) {
          pending = setTimeout(() => {
            pending = undefined;
            onSingle();
          }, interval);
        } else {
          cancel();
          onDouble(event);
        }
      },
  };
}

/** One handler for all buttons that it serves: taps on two of them are a double tap on the second. */
export function useDoubleClickHandler(interval = 500) {
  const [handler] = useState(() => createDoubleClickHandler(interval));
  useEffect(() => handler.cancel, [handler]);
  return handler.onPress;
}
