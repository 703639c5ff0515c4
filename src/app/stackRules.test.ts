import { CommonActions, StackActions, StackRouter } from '@react-navigation/native';
import { stackRules } from './stackRules';

const routeNames = ['Tabs', 'Orders', 'Claim', 'Done'];
const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
const router = StackRouter({});
const open = router.getRehydratedState(
  { routes: ['Tabs', 'Orders'].map((name) => ({ name, key: name })) },
  options,
);

test.each([
  ['Orders', CommonActions.goBack(), ['Tabs']],
  [undefined, CommonActions.goBack(), ['Tabs']],
  ['Orders', CommonActions.navigate('Tabs'), ['Tabs']],
  ['Claim', CommonActions.goBack(), ['Tabs', 'Orders']],
  ['Claim', StackActions.pop(), ['Tabs', 'Orders']],
  ['Claim', StackActions.replace('Done'), ['Tabs', 'Orders']],
  ['Claim', StackActions.push('Done'), ['Tabs', 'Orders', 'Done']],
])('only a screen that is open closes one: %s sends %j', (source, action, names) => {
  const state = stackRules(router).getStateForAction(open, { ...action, source }, options);
  expect(state?.routes.map(({ name }) => name)).toEqual(names);
});
