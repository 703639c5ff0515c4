// What comes late belongs to the screen that asked, which may lie under another one by then.
const CLOSING = /^(pop|popTo|popToTop|replace)$/;

const nameOf = ({ type, property }) =>
  type === 'MemberExpression' && !property.computed ? property.name : '';

/** `ref.current?.isFocused()` asks a text field. */
const asksField = ({ object }) =>
  nameOf(object.type === 'ChainExpression' ? object.expression : object) === 'current';

const closesTop = (action) =>
  action?.type === 'CallExpression' &&
  action.callee.type === 'MemberExpression' &&
  action.callee.object.name === 'StackActions' &&
  CLOSING.test(nameOf(action.callee));

const ownTurn = {
  create: (context) => ({
    CallExpression(node) {
      const called = nameOf(node.callee);
      if (called === 'isFocused' && !asksField(node.callee))
        context.report({
          node,
          message: 'A covered screen has not been left: `await useScreen().isBack()` waits for its turn.',
        });
      if (called === 'dispatch' && closesTop(node.arguments[0]))
        context.report({
          node,
          message:
            'This closes the screen on top, whichever it is. `useScreen()` closes and replaces its own.',
        });
    },
  }),
};

export default { meta: { name: 'screens' }, rules: { 'own-turn': ownTurn } };
