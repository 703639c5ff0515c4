import { CommonActions, StackActions, StackRouter } from '@react-navigation/native';
import { stackRules } from './stackRules';

const routeNames = ['TabNavigation', 'Orders', 'Claim', 'Done'];
const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
const router = StackRouter({});
const open = router.getRehydratedState(
  { routes: ['TabNavigation', 'Orders'].map((name) => ({ name, key: name })) },
  options,
);

test.each([
  ['Orders', CommonActions.goBack(), ['TabNavigation']],
  [undefined, CommonActions.goBack(), ['TabNavigation']],
  ['Orders', CommonActions.navigate('TabNavigation'), ['TabNavigation']],
  ['Orders', CommonActions.navigate('Rank'), ['TabNavigation']],
  ['Claim', CommonActions.goBack(), ['TabNavigation', 'Orders']],
  ['Claim', StackActions.pop(), ['TabNavigation', 'Orders']],
  ['Claim', StackActions.replace('Done'), ['TabNavigation', 'Orders']],
  ['Claim', StackActions.push('Done'), ['TabNavigation', 'Orders', 'Done']],
])(
  'only a screen that is open closes one, and the way to a tab closes all: %s sends %j',
  (source, action, names) => {
    const state = stackRules(router).getStateForAction(open, { ...action, source }, options);
    expect(state?.routes.map(({ name }) => name)).toEqual(names);
  },
);
