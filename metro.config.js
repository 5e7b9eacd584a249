const { getDefaultConfig } = require('expo/metro-config')

// Here, so that builds started by Gradle and Xcode have them too.
require('./scripts/pageTexts').writePageTexts()

const config = getDefaultConfig(__dirname)
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

// Accents as they are, and a second look at what the first has made smaller.
const { minifierConfig } = config.transformer
config.transformer.minifierConfig = {
  ...minifierConfig,
  output: { ...minifierConfig.output, ascii_only: false, wrap_iife: false },
  compress: { ...minifierConfig.compress, passes: 4 },
}

// Phones say themselves which version of the app they have.
process.env.EXPO_PUBLIC_APP_VERSION = require('./app.config').version

// Settings are written into the code, so code that was kept from a build with others would still hold those.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())

// Our own in place of four parts of the toolkit.
const ours = {
  normalizeColor: require.resolve('./scripts/plainColor'),
  Dimensions: require.resolve('./scripts/pageSize'),
  normalizeValueWithProperty: require.resolve('./scripts/textInRem'),
  createOrderedCSSStyleSheet: require.resolve('./scripts/motionApart'),
}
config.resolver.resolveRequest = (context, name, platform) => {
  const filePath = platform === 'web' ? ours[name.slice(name.lastIndexOf('/') + 1)] : undefined
  return filePath && context.originModulePath !== filePath
    ? { type: 'sourceFile', filePath }
    : context.resolveRequest(context, name, platform)
}

module.exports = config
