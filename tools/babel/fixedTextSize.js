const texts = ['Text', 'TextInput'];

/** The design has no room for larger letters: texts and inputs keep their size whatever the phone is set to. */
module.exports = ({ types }) => ({
  visitor: {
    JSXOpeningElement({ node }) {
      // <Text> as well as <Animated.Text>
      const { name } = node.name.property ?? node.name;
      if (!texts.includes(name)) return;
      const off = types.jsxExpressionContainer(types.booleanLiteral(false));
      node.attributes.unshift(types.jsxAttribute(types.jsxIdentifier('allowFontScaling'), off));
    },
  },
});
