/** Runs the first call at once, and of those that follow within `wait` ms only the last, when the time is over. */
export function throttle<Args extends unknown[]>(action: (...args: Args) => void, wait: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: Args | undefined;

  function cancel() {
    clearTimeout(timer);
    timer = waiting = undefined;
  }

  function run(...args: Args) {
    if (timer !== undefined) {
      waiting = args;
      return;
    }
    timer = setTimeout(() => {
      const last = waiting;
      cancel();
      if (last) run(...last);
    }, wait);
    action(...args);
  }

  return Object.assign(run, { cancel });
}
