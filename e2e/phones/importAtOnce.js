/** Node can't fetch the code of a screen when it is first opened: here all screens are part of one program. */
module.exports = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      call.replaceWith(template.expression.ast`Promise.resolve(require(${call.node.arguments[0]}))`)
    },
  },
})
