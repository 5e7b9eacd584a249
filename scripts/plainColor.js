/** None that could end its place in a style, whoever has written it. */
const harmless = /^[\w#.,%()\s/-]+$/

/** Stands in the browser build where the toolkit works out colours: browsers know them all by themselves. */
module.exports = (color) => (harmless.test(color) ? color : undefined)
