import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON as Drawn } from 'react-test-renderer';

/** Values that a browser understands, and that a phone drops or ends the app over. */
const BROWSER_VALUE = /\d(px|r?em|d?v[hw])$|^(calc|var)\(|^(fixed|sticky|grid|block|inline.*|fit-content)$/;
const MAY_BE_CSS = /^(boxShadow|filter|transform.*|experimental_.*)$/;

const holdsField = ({ type, children }: Drawn): boolean =>
  type === 'TextInput' || !!children?.some((child) => typeof child !== 'string' && holdsField(child));

/** By itself a scroll view takes the first press beside a field for closing the keyboard. */
const swallowsPress = (view: Drawn) =>
  view.type === 'RCTScrollView' && !view.props.keyboardShouldPersistTaps && holdsField(view);

function faultsOf(view: Drawn, isInText: boolean): string[] {
  const holdsText = isInText || /Text/.test(view.type);
  const styles = Object.entries(StyleSheet.flatten(view.props.style) ?? {})
    .filter(
      ([name, value]) => Number.isNaN(value) || (!MAY_BE_CSS.test(name) && BROWSER_VALUE.test(String(value))),
    )
    .map(([name, value]) => `a style that phones don't know: ${name} ${String(value)}`);
  const inside = (view.children ?? []).flatMap((child) => {
    if (typeof child !== 'string') return faultsOf(child, holdsText);
    return holdsText || !child ? [] : [`text outside of a <Text>: "${child}"`];
  });
  return [
    ...(/^[a-z]+$/.test(view.type) ? [`a browser's element: <${view.type}>`] : []),
    ...(swallowsPress(view) ? ['a form without keyboardShouldPersistTaps'] : []),
    ...styles,
    ...inside,
  ];
}

/** What is drawn that only a browser forgives. */
export const browserHabits = () => [screen.toJSON() ?? []].flat().flatMap((view) => faultsOf(view, false));

const measured = new WeakSet<object>();
const WINDOW = { width: 360, height: 780 };

/** Tells new views their size, which many wait for before they draw. Answers whether there were any. */
export function layOut() {
  const waiting = screen.root.findAll(
    (view) => typeof view.type === 'string' && view.props.onLayout && !measured.has(view),
  );
  for (const view of waiting) {
    measured.add(view);
    const { width, height, flex } = StyleSheet.flatten(view.props.style) ?? {};
    const layout = {
      x: 0,
      y: 0,
      width: typeof width === 'number' ? width : WINDOW.width,
      height:
        typeof height === 'number' ? height : flex || /Scroll/.test(String(view.type)) ? WINDOW.height : 120,
    };
    view.props.onLayout({ nativeEvent: { layout }, persist() {} });
  }
  return waiting.length > 0;
}
