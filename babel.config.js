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
 * and fail where it takes them away. An element of its own stays, whatever becomes of the text inside.
 */
const holdTextsInElements = ({ template }) => {
  const held = template.expression(`Object.defineProperties(
    Object.assign(document.createElement('span'), { textContent: TEXT }),
    {
      nodeValue: { set(text) { this.textContent = text } },
      // Events are for the element around it, as with any text.
      [internalInstanceKey]: { set() {} },
    },
  )`)
  return {
    visitor: {
      CallExpression(path) {
        const { callee, arguments: given } = path.node
        if (
          callee.property?.name === 'createTextNode' &&
          callee.object.callee?.name === 'getOwnerDocumentFromRootContainer'
        )
          path.replaceWith(held({ TEXT: given[0] }))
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
