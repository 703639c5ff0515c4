/*
 * Runs the two screen rules through the linter by way of refused() and expects back exactly the
 * bad lines, in their order.
 */
import { refused } from './refused';

test('what comes late asks for its own screen', () => {
  const bad = [
    'if (navigation.isFocused()) showToast();',
    'navigation.dispatch(StackActions.pop());',
    "navigation.dispatch(StackActions.replace('Done'));",
  ];
  // A text field's focus, an action that closes nothing, and a closing action aimed at one screen
  // by its key.
  const good = [
    'field.current?.isFocused();',
    "navigation.dispatch(StackActions.push('Done'));",
    'navigation.dispatch({ ...StackActions.pop(), source: key });',
  ];
  expect(refused('screens/own-turn', ...bad, ...good)).toEqual(bad);
});

test('what reads is not told whether the screen shows', () => {
  // Flag and read share a line in the second entry, as refused() hands back single lines.
  const bad = [
    'useFreshRead(read, useIsFocused());',
    'const inFront = useIsShown(); useLoad(read, isWanted && inFront);',
    'usePaginationQuery(read, { refresh: useIsShown() });',
  ];
  // The first asks inside a function; the second passes its flag to a hook that is not in READS.
  const good = [
    'useLoad(() => (useIsShown() ? read() : other()), isWanted);',
    'useBackHandler(close, useIsFocused());',
  ];
  expect(refused('screens/own-focus', ...bad, ...good)).toEqual(bad);
});
