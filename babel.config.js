module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: ['babel-preset-expo'],
    // Takes only those parts of the toolkit into the browser build that the app names.
    plugins: isBrowser ? [['react-native-web', { commonjs: true }]] : [],
  }
}
