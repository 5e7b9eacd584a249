/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Kovarelo',
  slug: 'kovarelo',
  version: '1.0.0',
  scheme: 'kovarelo',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  web: { bundler: 'metro', output: 'single' },
}
