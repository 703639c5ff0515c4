// A browser shows text wherever it stands. A phone closes the app over text outside of a <Text>.
const BOXES =
  /^(Animated\.)?(View|ScrollView)$|^(Pressable|Modal|KeyboardAvoidingView|(Linear)?Gradient|KeyboardBar|GestureRoot)$/;
const MESSAGE = 'Phones crash on text outside of a <Text>.';

const nameOf = (name) =>
  name.type === 'JSXMemberExpression' ? `${nameOf(name.object)}.${name.property.name}` : name.name;

const isText = ({ type, value }) =>
  type === 'TemplateLiteral' ||
  (type === 'Literal' && ['string', 'number'].includes(typeof value) && value !== '');

/** `{items.length && …}` is the text "0" for an empty list. */
const isCount = ({ type, property, name }) =>
  /^(length|size)$/.test(type === 'MemberExpression' ? property.name : '') || /(^c|C)ount$/.test(name ?? '');

const shows = (node) =>
  isText(node) || (node.type === 'LogicalExpression' && node.operator === '&&' && isCount(node.left));

const looseText = {
  create: (context) => ({
    JSXElement({ openingElement, children }) {
      if (!BOXES.test(nameOf(openingElement.name))) return;
      for (const child of children) {
        const isLoose =
          child.type === 'JSXText'
            ? child.value.trim()
            : child.type === 'JSXExpressionContainer' && shows(child.expression);
        if (isLoose) context.report({ node: child, message: MESSAGE });
      }
    },
  }),
};

export default { meta: { name: 'phone' }, rules: { 'loose-text': looseText } };
