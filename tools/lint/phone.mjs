// A browser shows text wherever it stands. A phone closes the app over text outside of a <Text>.
const BOXES =
  /^(Animated\.)?(View|ScrollView)$|^(Pressable|Modal|KeyboardAvoidingView|(Linear)?Gradient|KeyboardBar|GestureRoot)$/;
const MESSAGE = 'Phones crash on text outside of a <Text>.';

/**
 * Joins a dotted tag from its nested parts, so that Animated.View can match BOXES as one name.
 */
const nameOf = (name) =>
  name.type === 'JSXMemberExpression' ? `${nameOf(name.object)}.${name.property.name}` : name.name;

/**
 * An empty string literal shows nothing and doesn't count, while a template counts whatever it
 * holds.
 */
const isText = ({ type, value }) =>
  type === 'TemplateLiteral' ||
  (type === 'Literal' && ['string', 'number'].includes(typeof value) && value !== '');

/** `{items.length && …}` is the text "0" for an empty list. */
const isCount = ({ type, property, name }) =>
  /^(length|size)$/.test(type === 'MemberExpression' ? property.name : '') || /(^c|C)ount$/.test(name ?? '');

/**
 * With &&, a falsy left side is itself the result, so a count of 0 would be drawn as text. A
 * comparison such as items.length > 0 gives false instead and passes.
 */
const shows = (node) =>
  isText(node) || (node.type === 'LogicalExpression' && node.operator === '&&' && isCount(node.left));

const looseText = {
  create: (context) => ({
    JSXElement({ openingElement, children }) {
      if (!BOXES.test(nameOf(openingElement.name))) return;
      for (const child of children) {
        // Line breaks and indents between tags are JSXText too, so what counts is whether anything
        // remains after trimming.
        const isLoose =
          child.type === 'JSXText'
            ? child.value.trim()
            : child.type === 'JSXExpressionContainer' && shows(child.expression);
        if (isLoose) context.report({ node: child, message: MESSAGE });
      }
    },
  }),
};

// The phone's script engine lacks these. A browser has them, so nothing else would tell.
const MISSING = /^(toSorted|withResolvers)$|^Object\.groupBy$|^Map\.groupBy$/;
/**
 * The names on Intl that pass; any other, such as Intl.PluralRules, is reported.
 */
const INTL = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
const ITERATOR_HELPERS = /^(map|filter|take|drop|flatMap|reduce|toArray|forEach|some|every|find)$/;

/**
 * Gives the name after a dot. A computed access such as rows[key] gives undefined, as its name is
 * not known from the text.
 */
const member = (node) =>
  node?.type === 'MemberExpression' && !node.computed ? node.property.name : undefined;

/** `map.values()`, not `Object.values(map)`, which is an array. */
const isIterator = (node) =>
  node?.type === 'CallExpression' &&
  (/^(keys|values|entries)$/.test(member(node.callee))
    ? node.arguments.length === 0
    : member(node.callee) === 'matchAll');

/** The text that a date is made from, with a digit for each value in it. */
const textOf = (node) =>
  node?.type === 'TemplateLiteral' ? node.quasis.map(({ value }) => value.raw).join('0') : node?.value;

function missing(node) {
  const name = member(node);
  const owner = node.object.name;
  // The bare name catches toSorted on whatever object it is called. groupBy is refused only
  // together with Object or Map, so a helper of the same name passes.
  if (MISSING.test(name) || MISSING.test(`${owner}.${name}`)) return name;
  if (owner === 'Intl' && !INTL.includes(name)) return `Intl.${name}`;
  if (isIterator(node.object) && ITERATOR_HELPERS.test(name)) return `an iterator's ${name}`;
  return undefined;
}

const missingInEngine = {
  create(context) {
    // Browser files and tests don't run on a phone and may use what its engine lacks. Backslashes
    // are turned first so that the folder is recognized on Windows too.
    if (/\.(web|test)\.tsx?$|\/browser\//.test(context.filename.replaceAll('\\', '/'))) return {};
    const date = ({ callee, arguments: [given, ...others] }) => {
      const isRead = callee.name === 'Date' || (callee.object?.name === 'Date' && member(callee) === 'parse');
      // Several arguments, as in new Date(2026, 4, 5), are numbers and nothing is parsed. In a
      // template each value becomes 0, so one made of year, month and 01 with slashes reads 0/0/01
      // and is caught.
      if (isRead && others.length === 0 && /^\s*\d+[./]\d/.test(textOf(given)))
        context.report({
          node: given,
          message: "A phone's engine reads only dates with hyphens, such as 2026-05-05.",
        });
    };
    // new and a plain call both carry callee and arguments, so one function serves for new Date()
    // and Date.parse().
    return {
      MemberExpression(node) {
        const name = missing(node);
        if (name) context.report({ node, message: `A phone's engine has no ${name}.` });
      },
      NewExpression: date,
      CallExpression: date,
    };
  },
};

const ownStatusBar = {
  create: (context) => ({
    JSXOpeningElement(node) {
      // Compares the whole name, so FocusAwareStatusBar doesn't match.
      if (node.name.name === 'StatusBar')
        context.report({
          node,
          message: 'Take FocusAwareStatusBar: this one also speaks for a screen that is covered.',
        });
    },
  }),
};

const ownClock = {
  create: (context) => ({
    CallExpression(node) {
      // With an argument dayjs wraps a time it is given; without one it reads the phone's clock.
      if (node.callee.name === 'dayjs' && !node.arguments.length)
        context.report({
          node,
          message: "Take serverTime: abroad a phone's clock is not that of the servers.",
        });
    },
  }),
};

const ROLE = /^(alert|status)$/;

const silentRole = {
  create: (context) => ({
    JSXAttribute(node) {
      // Judges a role that is written as plain text. Roles outside of ROLE, such as timer, pass on
      // any component.
      if (node.name.name !== 'role' || !ROLE.test(node.value?.value)) return;
      // The parent of an attribute is its opening tag, whose name tells the component.
      if (node.parent.name.name !== 'Announced')
        context.report({ node, message: 'Take Announced: Android reads nothing out for the role alone.' });
    },
  }),
};

/**
 * The plugin's name and these keys make up the full names, such as phone/own-clock, by which
 * configs and tests call the rules.
 */
export default {
  meta: { name: 'phone' },
  rules: {
    'loose-text': looseText,
    'missing-in-engine': missingInEngine,
    'own-clock': ownClock,
    'own-status-bar': ownStatusBar,
    'silent-role': silentRole,
  },
};
