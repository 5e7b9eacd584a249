const createSheet = require('react-native-web/dist/cjs/exports/StyleSheet/dom/createOrderedCSSStyleSheet')

/**
 * Stands in the browser build where the toolkit writes its styles. Movements get a sheet of their own: a new one among
 * all the others would have the browser work out the style of every element on the page anew.
 */
module.exports = (sheet) => {
  const styles = createSheet(sheet)
  const { insert } = styles
  const known = new Set()
  let motion
  styles.insert = (rule, group) => {
    if (!rule.startsWith('@')) return insert(rule, group)
    // Those for browsers that no longer exist.
    if (rule.startsWith('@-webkit-') || known.has(rule)) return
    known.add(rule)
    motion ??= document.head.appendChild(document.createElement('style')).sheet
    motion.insertRule(rule)
  }
  return styles
}
