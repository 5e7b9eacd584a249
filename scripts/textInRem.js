const normalize = require('react-native-web/dist/cjs/exports/StyleSheet/compiler/normalizeValueWithProperty')

const ofLetters = new Set(['fontSize', 'lineHeight', 'letterSpacing'])

/**
 * Stands in the browser build where the toolkit turns our numbers into pixels. Letters are measured by the size that
 * the reader has chosen for all pages instead; at the usual one, 16 pixels, nothing differs.
 */
module.exports = (value, property) =>
  typeof value === 'number' && ofLetters.has(property) ? `${value / 16}rem` : normalize(value, property)
