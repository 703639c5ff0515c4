/*
 * Puts stackRules around React Navigation's own StackRouter and checks the states it returns,
 * without rendering anything. The first table covers who may close a screen and how tabs are
 * reached. The other two go to a Question that is already open below Orders, and tell by the
 * params left in the stack whether it was reused or a second one opened.
 */
import { CommonActions, StackActions, StackRouter } from '@react-navigation/native';
import { handOver } from '@/store/navigation/handOver';
import { stackRules } from './stackRules';

/**
 * Rank is missing on purpose: a name the stack does not know is taken for a tab and reached
 * through TabNavigation.
 */
const routeNames = ['TabNavigation', 'Orders', 'Claim', 'Done', 'Question'];
const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
const router = StackRouter({});
/**
 * Each key equals its route name, so a source can be written as a name. Claim is not open here,
 * which makes it a screen that has already gone.
 */
const open = router.getRehydratedState(
  { routes: ['TabNavigation', 'Orders'].map((name) => ({ name, key: name })) },
  options,
);

test.each([
  ['Orders', CommonActions.goBack(), ['TabNavigation']],
  [undefined, CommonActions.goBack(), ['TabNavigation']],
  ['Orders', CommonActions.navigate('TabNavigation'), ['TabNavigation']],
  ['Orders', CommonActions.navigate('Rank'), ['TabNavigation']],
  ['Orders', StackActions.push('Rank'), ['TabNavigation']],
  ['Claim', CommonActions.goBack(), ['TabNavigation', 'Orders']],
  ['Claim', StackActions.pop(), ['TabNavigation', 'Orders']],
  ['Claim', StackActions.replace('Done'), ['TabNavigation', 'Orders']],
  ['Claim', StackActions.push('Done'), ['TabNavigation', 'Orders', 'Done']],
])(
  'only a screen that is open closes one, and the way to a tab closes all: %s sends %j',
  (source, action, names) => {
    // An undefined source does not count as a screen closing itself, so that action goes to the
    // original router unchanged.
    const state = stackRules(router).getStateForAction(open, { ...action, source }, options);
    expect(state?.routes.map(({ name }) => name)).toEqual(names);
  },
);

/** Goes to a question while one is open below the orders. */
function goToQuestion(given: object | undefined, asked: object | undefined, pop?: boolean) {
  // All three carry the same params, so the length of the result and its last entry show what
  // happened.
  const routes = ['TabNavigation', 'Question', 'Orders'].map((name) => ({ name, key: name, params: given }));
  const state = router.getRehydratedState({ routes }, options);
  const action = CommonActions.navigate('Question', asked, { pop });
  return stackRules(router)
    .getStateForAction(state, action, options)
    ?.routes.map(({ params }) => params);
}
/**
 * Each call makes a new onFinish, which must not make two reports differ; ids 5 and '5' must count
 * as equal.
 */
const report = (id: number | string) => ({ item: { type: 'L', id }, onFinish: () => undefined });
const campaign = (id: number, likes: number) => ({ goods: [{ id, likes }], poll: [] });

// In the first row 3082 becomes '3082', while true and 0 name nothing and so match the keys that
// are absent.
test.each([
  ['the same post, as a push message has it', { id: 3082, isReply: true, upIdx: 0 }, { id: '3082' }],
  ['a new post, from elsewhere', { from: 'home' }, undefined],
  [
    'the same thread, without a comment to answer',
    { idx: 5, replyIndex: 9, replyNickName: '봄밤' },
    { idx: '5' },
  ],
  ['the same report', report(5), report('5')],
  ['the same campaign, counted anew', campaign(5, 1), campaign(5, 2)],
])('who goes to a screen that is open for the same thing is led back: %s', (_, given, asked) => {
  expect(goToQuestion(given, asked)).toEqual([given, asked]);
});

test.each([
  ['another post', { id: 1 }, { id: 2 }],
  ['a new post', { id: 1 }, undefined],
  ['another report', report(5), report(6)],
  ['another campaign', campaign(5, 1), campaign(6, 1)],
  ['another kind of question', { type: 'C' }, { type: 'E' }],
  ['another photo', { photo: handOver('a.jpg') }, { photo: handOver('b.jpg') }],
])('for another thing one more opens, unless the way is asked back: %s', (_, given, asked) => {
  expect(goToQuestion(given, asked)).toEqual([given, given, given, asked]);
  // With pop the subjects are not compared, so the open Question takes the new params and Orders
  // above it goes.
  expect(goToQuestion(given, asked, true)).toEqual([given, asked]);
});
