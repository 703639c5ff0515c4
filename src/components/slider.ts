export interface Slider {
  label: string;
  value: number;
  least?: number;
  most: number;
  /** How far one press moves it. */
  step?: number;
  /** Read out in place of the number. */
  text?: string;
  /** Its values stand below each other, so the arrow down leads to the next one. */
  isDownward?: boolean;
  onChange: (value: number) => void;
}

interface KeyPress {
  nativeEvent: Partial<Record<'altKey' | 'ctrlKey' | 'metaKey', boolean>> & { key: string };
  preventDefault: () => void;
}

/** Let a screen reader move something one step on or back. */
export const STEPS = ['increment', 'decrement'].map((name) => ({ name }));
export const isStepOn = ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
  nativeEvent.actionName === 'increment';

/** What a view that fingers drag needs, so that it can be set with a screen reader and with arrow keys too. */
export function slider({ label, value, least = 0, most, step = 1, text, isDownward, onChange }: Slider) {
  function move(steps: number) {
    const next = Math.max(least, Math.min(most, value + steps * step));
    if (next !== value) onChange(next);
  }
  const down = isDownward ? 1 : -1;
  const arrows = new Map([
    ['ArrowRight', 1],
    ['ArrowLeft', -1],
    ['ArrowDown', down],
    ['ArrowUp', -down],
  ]);

  return {
    accessible: true,
    tabIndex: 0,
    role: 'slider',
    'aria-label': label,
    'aria-valuemin': least,
    'aria-valuemax': most,
    'aria-valuenow': value,
    'aria-valuetext': text,
    accessibilityActions: STEPS,
    onAccessibilityAction: (event: Parameters<typeof isStepOn>[0]) => move(isStepOn(event) ? 1 : -1),
    onKeyDown: (event: KeyPress) => {
      const { key, altKey, ctrlKey, metaKey } = event.nativeEvent;
      const steps = arrows.get(key);
      if (!steps || altKey || ctrlKey || metaKey) return;
      // What lies around it would scroll.
      event.preventDefault();
      move(steps);
    },
  } as const;
}
