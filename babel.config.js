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

module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: ['babel-preset-expo'],
    // Takes only those parts of the toolkit into the browser build that the app names.
    plugins: [keepEmptyFields, ...(isBrowser ? [['react-native-web', { commonjs: true }]] : [])],
  }
}
