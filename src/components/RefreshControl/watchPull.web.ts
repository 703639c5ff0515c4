const DEAD_ZONE = 8;

const isAtTop = (target: Element | null, frame: Element): boolean =>
  !target || target === frame || (target.scrollTop <= 0 && isAtTop(target.parentElement, frame));

/**
 * Follows a finger or a mouse that pulls down while the list is at its top. Returns a function that stops.
 * Pointer events won't do: a browser cancels them as soon as it takes a finger for scrolling.
 */
export function watchPull(
  frame: HTMLElement,
  onPull: (distance: number) => void,
  onRelease: (distance: number) => void,
) {
  const listening = new AbortController();
  const options = { capture: true, passive: true, signal: listening.signal };
  const pointOf = (event: MouseEvent | TouchEvent) =>
    event instanceof MouseEvent ? event : event.touches[0];
  let start: { clientX: number; clientY: number } | undefined;
  let distance = 0;

  function begin(event: MouseEvent | TouchEvent) {
    start = event.target instanceof Element && isAtTop(event.target, frame) ? pointOf(event) : undefined;
  }
  function move(event: MouseEvent | TouchEvent) {
    const point = pointOf(event);
    if (!start || !point) return;
    const [across, down] = [Math.abs(point.clientX - start.clientX), point.clientY - start.clientY];
    if (distance === 0) {
      if (Math.hypot(across, down) < DEAD_ZONE) return;
      if (across > down) {
        start = undefined;
        return;
      }
    }
    distance = Math.max(0, down);
    onPull(distance);
  }
  function end({ type }: Event) {
    if (distance > 0) onRelease(type === 'touchcancel' ? 0 : distance);
    start = undefined;
    distance = 0;
  }

  for (const name of ['mousedown', 'touchstart'] as const) frame.addEventListener(name, begin, options);
  for (const name of ['mousemove', 'touchmove'] as const) window.addEventListener(name, move, options);
  for (const name of ['mouseup', 'touchend', 'touchcancel']) window.addEventListener(name, end, options);
  return () => listening.abort();
}
