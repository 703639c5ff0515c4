import { refused } from './refused';

test('what comes late asks for its own screen', () => {
  const bad = [
    'if (navigation.isFocused()) showToast();',
    'navigation.dispatch(StackActions.pop());',
    "navigation.dispatch(StackActions.replace('Done'));",
  ];
  const good = [
    'field.current?.isFocused();',
    "navigation.dispatch(StackActions.push('Done'));",
    'navigation.dispatch({ ...StackActions.pop(), source: key });',
  ];
  expect(refused('screens/own-turn', ...bad, ...good)).toEqual(bad);
});
