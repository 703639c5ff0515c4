// These functions run in the page, so each stands alone.

/** Resolves when nothing has been added, removed, reworded or scrolled for some frames, or when that seems never to come. */
export function stillness() {
  // Still means six frames and 120 ms without a change: at 60 frames a second the time decides,
  // with slower frames the count. After 1500 ms it resolves anyway, so an endless animation cannot
  // hold up the caller.
  const [FRAMES, MILLISECONDS, LIMIT] = [6, 120, 1500];
  const began = performance.now();
  let [frames, changedAt] = [0, began];
  const changed = () => ([frames, changedAt] = [0, performance.now()]);
  const observer = new MutationObserver((changes) => {
    // Changes to SVG elements are ignored, and attributes are not watched at all.
    if (changes.some(({ target }) => !(target instanceof SVGElement))) changed();
  });
  // An element's scroll event does not bubble, so it is caught on the way down. Removing the
  // listener needs the same flag.
  addEventListener('scroll', changed, true);
  observer.observe(document.body, { subtree: true, childList: true, characterData: true });
  return new Promise<void>((resolve) => {
    requestAnimationFrame(function frame() {
      const now = performance.now();
      const isStill = ++frames >= FRAMES && now - changedAt >= MILLISECONDS;
      if (isStill || now - began > LIMIT) resolve();
      else requestAnimationFrame(frame);
    });
  }).finally(() => {
    observer.disconnect();
    removeEventListener('scroll', changed, true);
  });
}

/** What the screen in front shows. */
export function look() {
  // In pixels from the top. Words that begin higher do not count for `hasWords`, so a title up
  // there is not enough.
  const HEADER = 56;
  const shows = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true, opacityProperty: true }) &&
    !element.closest('[aria-hidden=true]');
  const all = (selector: string) => [...document.body.querySelectorAll(selector)].filter(shows);
  // Being partly visible is enough. A spinner wholly outside the screen does not count as waiting.
  const inView = (element: Element) => {
    const { top, bottom, left, right } = element.getBoundingClientRect();
    return bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
  };
  // A paragraph holding "Hello " and a bold "you" gives "Hello " here, and the bold part gives
  // "you", so a text is not listed again for each ancestor.
  const ownText = ({ childNodes }: Element) =>
    [...childNodes].map((node) => (node instanceof Text ? node.data : '')).join('');
  const nameOf = (element: Element) => element.ariaLabel ?? element.textContent ?? '';

  const written = all(':not(script, style, noscript)').filter((element) => ownText(element).trim());
  return {
    screen: window.device.screen(),
    texts: [
      ...written.map(ownText),
      ...all('[aria-label]').map(nameOf),
      ...all('[placeholder]').map((field) => field.getAttribute('placeholder') ?? ''),
    ],
    hasWords: written.some(
      (element) => element.getBoundingClientRect().top >= HEADER && !element.closest('[role=tab]'),
    ),
    controls: all('button, [role=button], [role=tab]').map(nameOf),
    isWaiting: all('[role=progressbar]:not([aria-valuenow]), [aria-busy=true]').some(inView),
    hasDialog: all('dialog, [role=dialog], [role=alertdialog]').length > 0,
  };
}

export type Sight = ReturnType<typeof look>;

/** How much of the longest list lies outside the screen. */
export const hiddenLength = () =>
  Math.max(
    0,
    ...[...document.querySelectorAll('div')]
      .filter((box) => /auto|scroll/.test(getComputedStyle(box).overflowY))
      .filter((box) => !box.closest('[aria-hidden=true]'))
      .map((box) => box.scrollHeight - box.clientHeight),
  );
