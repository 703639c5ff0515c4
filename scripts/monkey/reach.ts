// These functions run in the page, so each stands alone.

/** What a finger can hit now: nothing that lies under a sheet, a spinner or another screen. */
export function reach() {
  const ROLES = ['button', 'tab', 'link', 'checkbox', 'radio', 'switch', 'slider', 'menuitem', 'option'];
  const FIELD = 'textarea, input:not([type=checkbox], [type=radio], [type=submit])';
  const kinds = [
    'button, a, input, textarea, iframe, [tabindex="0"]',
    ...ROLES.map((role) => `[role=${role}]`),
  ];

  const controls = [...document.querySelectorAll(kinds.join())].flatMap((element) => {
    const box = element.getBoundingClientRect();
    const [left, right] = [Math.max(box.left, 0), Math.min(box.right, innerWidth)];
    const [top, bottom] = [Math.max(box.top, 0), Math.min(box.bottom, innerHeight)];
    const [x, y] = [(left + right) / 2, (top + bottom) / 2];
    if (left >= right || top >= bottom || !element.contains(document.elementFromPoint(x, y))) return [];
    if (element.matches(':disabled, [aria-disabled=true]')) return [];

    const name = element.ariaLabel ?? element.getAttribute('placeholder') ?? element.textContent;
    return {
      x,
      y,
      name: name.replaceAll(/\s+/g, ' ').trim().slice(0, 30),
      kind: element.matches(FIELD)
        ? 'field'
        : element.matches('iframe')
          ? 'frame'
          : (element.role ?? 'button'),
      isChosen: element.ariaChecked === 'true',
      /** Of a field: the keyboard that it asks for. */
      wants: `${element.getAttribute('type')} ${element.getAttribute('inputmode')}`,
      isInDialog: Boolean(element.closest('dialog, [role=dialog], [role=alertdialog]')),
    };
  });
  return { screen: window.device?.screen?.(), controls };
}

export type Control = ReturnType<typeof reach>['controls'][number];

/** React and the sagas write what they catch to the console; from there it goes on as if nobody had caught it. */
export function raiseCaughtErrors() {
  const write = console.error;
  console.error = (...values) => {
    const error = values.find((value) => value instanceof Error);
    if (error) reportError(error);
    else write(...values);
  };
}
