/**
 * A field without a first value exists from the start all the same, as the language has it. The preset would drop
 * it, and a store can't observe what isn't there.
 */
const keepEmptyFields = ({ types }) => ({
  visitor: {
    Class({ node }) {
      for (const field of node.body.body) {
        const isEmpty = types.isClassProperty(field) && !field.value && !field.declare && !field.abstract
        if (isEmpty && !field.definite) field.value = types.unaryExpression('void', types.numericLiteral(0))
      }
    },
  },
})

/**
 * React keeps hold of each text that stands beside others or comes from a component. Browsers that translate the page put
 * elements of their own in the place of texts: React would go on writing into the old ones, which nobody sees any more,
 * and fail where it takes them away. An element of its own stays, whatever becomes of the text inside. The build looks
 * whether it is so: another React may have other words for it.
 */
const holdTextsInElements = ({ template, types }) => {
  const held = template.expression("Object.assign(PAGE.createElement('span'), { textContent: TEXT })")
  return {
    visitor: {
      Program(program, { filename }) {
        if (!/[\\/]react-dom-client\.\w+\.js$/.test(filename)) return
        program.traverse({
          CallExpression(path) {
            const { callee, arguments: given } = path.node
            // An empty one serves React itself, for a moment.
            if (callee.property?.name !== 'createTextNode' || types.isStringLiteral(given[0])) return
            path.replaceWith(held({ PAGE: callee.object, TEXT: given[0] }))
            // Next React notes in it whose it is. No text is ever touched, it thinks, and would fail at each tap on this one.
            path.parentPath.getNextSibling().remove()
          },
          AssignmentExpression({ node: { left } }) {
            // The same for a text, and the only one that an element has.
            if (left.property?.name === 'nodeValue') left.property.name = 'textContent'
          },
        })
      },
    },
  }
}

module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: ['babel-preset-expo'],
    // Takes only those parts of the toolkit into the browser build that the app names.
    plugins: [
      keepEmptyFields,
      ...(isBrowser ? [holdTextsInElements, ['react-native-web', { commonjs: true }]] : []),
    ],
  }
}
