/*
 * Imitates part of Playwright's page on top of the tree that React Native Testing Library renders,
 * so that steps written for a browser can run here too. A locator holds a search, not a result,
 * and searches the current tree again whenever it is used. Anything the imitation lacks throws
 * OnlyInBrowsers. The field filled last is remembered for the Enter key.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestInstance as View } from 'react-test-renderer';
import { storage } from '@/platform/storage';
import { settle } from './traffic';

// As much of Playwright's page as lets most rows of the tour prepare their screen and take their steps.

/** A step asks for something that only a browser has or shows. */
export class OnlyInBrowsers extends Error {}

/**
 * Collects full names such as android.permission.CAMERA. Nothing here empties it, so grants last
 * as long as the module does.
 */
export const granted = new Set<string>();

let typedIn: View | undefined;

type Name = string | RegExp | undefined;
type Wanted = { name?: Name; exact?: boolean };

const isHidden = ({ props }: View) =>
  props['aria-hidden'] || props.importantForAccessibility === 'no-hide-descendants';
const textOf = (view: View | string): string =>
  typeof view === 'string' ? view : view.children.map(textOf).join('');
/**
 * A label wins over the text inside, even an empty one, since only null and undefined fall
 * through.
 */
const nameOf = (view: View): string =>
  view.props['aria-label'] ?? view.props.accessibilityLabel ?? textOf(view);
const roleOf = ({ props, type }: View) =>
  props.role ?? props.accessibilityRole ?? (String(type) === 'TextInput' ? 'textbox' : undefined);

/**
 * Without exact a part is enough: "Save" fits "Save all". With exact it doesn't.
 */
function fits(text: string, { name, exact }: Wanted) {
  if (name instanceof RegExp) return name.test(text);
  return name === undefined || (exact ? text === name : text.includes(name));
}

/**
 * Only host views are collected, but the search goes on through composite ones, so a button isn't
 * found once for each of its wrappers. A hidden view drops out with all that it holds.
 */
const within = (view: View): View[] =>
  view.children.flatMap((child) =>
    typeof child === 'string' || isHidden(child)
      ? []
      : [...(typeof child.type === 'string' ? [child] : []), ...within(child)],
  );

/** What it doesn't know ends the step. */
const partly = <Known extends object>(known: Known) =>
  new Proxy(known, {
    // Awaiting a value asks it for then. That must read as undefined, or each await of such an
    // object would throw.
    get(_, name) {
      if (name in known || name === 'then') return Reflect.get(known, name);
      throw new OnlyInBrowsers(String(name));
    },
  });

function locator(find: () => View[], more = {}): object {
  const inside = (matches: (view: View) => boolean) => locator(() => find().flatMap(within).filter(matches));
  // A negative index counts from the end, and a missing view becomes an empty list instead of an
  // undefined entry.
  const nth = (index: number) => locator(() => [find().at(index) ?? []].flat());
  async function touch(how: (view: View) => void) {
    // What a browser would wait for may come after an animation.
    for (let tries = 0; tries < 10 && !find().length; tries += 1) await settle();
    // Takes the first of several matches, where Playwright would refuse to choose.
    const [view] = find();
    if (!view) throw new OnlyInBrowsers('not found');
    await act(async () => how(view));
    await settle();
  }
  return partly({
    getByRole: (role: string, wanted: Wanted = {}) =>
      inside((view) => roleOf(view) === role && fits(nameOf(view), wanted)),
    getByText: (name: Name, wanted?: Wanted) =>
      inside((view) => String(view.type) === 'Text' && fits(textOf(view), { ...wanted, name })),
    nth,
    first: () => nth(0),
    last: () => nth(-1),
    click: () => touch((view) => fireEvent.press(view, { nativeEvent: {}, stopPropagation() {} })),
    fill: (text: string) => touch((view) => fireEvent.changeText((typedIn = view), text)),
    waitFor: () => touch(() => {}),
    ...more,
  });
}

/**
 * Only a grant is recorded; another answer doesn't take back an earlier one.
 */
const permission = (name: string, answer: string) =>
  answer === 'granted' && granted.add(`android.permission.${name}`);
const browser = { device: partly({ permission }), localStorage: storage };

/**
 * The globals exist only while the step runs. The await inside the try keeps them until an
 * asynchronous step is done, and they go even when it throws.
 */
async function evaluate<Given>(run: (given: Given) => unknown, given: Given) {
  Object.assign(globalThis, browser);
  try {
    return await run(given);
  } finally {
    for (const name of Object.keys(browser)) Reflect.deleteProperty(globalThis, name);
  }
}

export const page = locator(() => [screen.UNSAFE_root], {
  evaluate,
  keyboard: partly({
    async press(key: string) {
      // Only Enter after a fill is known. The text sent is the field's value at the time of the
      // press.
      if (key !== 'Enter' || !typedIn) throw new OnlyInBrowsers(key);
      await act(async () =>
        fireEvent(typedIn!, 'submitEditing', { nativeEvent: { text: typedIn!.props.value } }),
      );
      await settle();
    },
  }),
});
export const phoneWith = (backend: object) => partly({ page, backend, shows: settle });
