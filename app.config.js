/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Kovarelo',
  slug: 'kovarelo',
  version: '1.0.0',
  scheme: 'kovarelo',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  icon: './assets/brand/icon.png',
  android: {
    adaptiveIcon: {
      foregroundImage: './assets/brand/adaptive-icon.png',
      monochromeImage: './assets/brand/adaptive-icon.png',
      backgroundImage: './assets/brand/adaptive-icon-ground.png',
      backgroundColor: '#002241',
    },
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    [
      'expo-splash-screen',
      {
        // Half the width of the splash's logo, which grows from here.
        imageWidth: 110,
        image: './assets/brand/launch-light.png',
        backgroundColor: '#FFFFFF',
        dark: { image: './assets/brand/launch-dark.png', backgroundColor: '#363636' },
      },
    ],
  ],
}
