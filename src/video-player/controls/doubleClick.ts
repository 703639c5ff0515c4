import { useEffect, useState } from 'react';

/** Tells double taps from single ones. The single one acts once it is sure that no second tap follows. */
export class DoubleClickHandler {
  private pending?: ReturnType<typeof setTimeout>;
  private readonly interval: number;

  constructor(interval: number) {
    this.interval = interval;
  }

  cancel = () => {
    clearTimeout(this.pending);
    this.pending = undefined;
  };

  onPress =
    <Event = void>(onSingle: () => void, onDouble: (event: Event) => void) =>
    (event: Event) => {
      if (this.pending === undefined) {
        this.pending = setTimeout(() => {
          this.pending = undefined;
          onSingle();
        }, this.interval);
      } else {
        this.cancel();
        onDouble(event);
      }
    };
}

/** One handler for all buttons that it serves: taps on two of them are a double tap on the second. */
export function useDoubleClickHandler(interval = 500) {
  const [doubleClickHandler] = useState(() => new DoubleClickHandler(interval));
  useEffect(() => doubleClickHandler.cancel, [doubleClickHandler]);
  return doubleClickHandler.onPress;
}
