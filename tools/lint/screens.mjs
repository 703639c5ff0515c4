// What comes late belongs to the screen that asked, which may lie under another one by then.
const CLOSING = /^(pop|popTo|popToTop|replace)$/;

/**
 * An empty text means no dotted name, so a bare isFocused() is not taken for a method.
 */
const nameOf = ({ type, property }) =>
  type === 'MemberExpression' && !property.computed ? property.name : '';

/** `ref.current?.isFocused()` asks a text field. */
const asksField = ({ object }) =>
  nameOf(object.type === 'ChainExpression' ? object.expression : object) === 'current';

/**
 * Matches a StackActions call passed as it is. An object that spreads the action and adds a source
 * passes, since the key names the screen to close, and so does push, which closes none.
 */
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

const READS = /^use(Load|FreshRead|PaginationQuery|PaginationQueryTemp|OnShow)$/;

const asksFocus = (node) =>
  node?.type === 'CallExpression' && /^useIs(Focused|Shown)$/.test(node.callee.name);

/** What a value is put together from, short of the functions in it. */
function partsOf(node) {
  // Takes isWanted && inFront apart into its two names, and an options object into its values. A
  // function comes back whole, so a question asked inside it goes unseen.
  if (node.type === 'LogicalExpression') return [node.left, node.right].flatMap(partsOf);
  // A spread in the object has no value of its own and is skipped.
  if (node.type === 'ObjectExpression')
    return node.properties.flatMap(({ value }) => (value ? partsOf(value) : []));
  return [node];
}

const ownFocus = {
  create(context) {
    // Names of variables that hold the answer of a focus hook, gathered per file. The linter walks
    // from top to bottom, so a flag is noted before the reads below it are looked at.
    const flags = new Set();
    return {
      VariableDeclarator({ id, init }) {
        if (asksFocus(init)) flags.add(id.name);
      },
      CallExpression(node) {
        if (!READS.test(node.callee.name)) return;
        // For useLoad(read, isWanted && inFront) the parts are read, isWanted and inFront; the
        // last was noted as a flag and is reported. A call gets one report, at the first such
        // part.
        const flag = node.arguments.flatMap(partsOf).find((part) => asksFocus(part) || flags.has(part.name));
        if (flag)
          context.report({
            node: flag,
            message:
              'The hook knows whether the screen shows. Around a part that can be hidden lies `ShownWhile`.',
          });
      },
    };
  },
};

export default { meta: { name: 'screens' }, rules: { 'own-turn': ownTurn, 'own-focus': ownFocus } };
