const packages = [
  '(jest-)?react-native.*',
  '@react-native(-.*)?',
  '@react-native-.*',
  'expo.*',
  '@expo.*',
  '@shopify',
  'mobx.*',
]

/** The root of the app as phones load it: their files, their toolkit, no native side. */
const phone = (preset) => ({
  preset,
  rootDir: require('node:path').join(__dirname, '../..'),
  testMatch: ['<rootDir>/e2e/phones/*.phones.tsx'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: [`node_modules/(?!(${packages.join('|')})/)`],
})

module.exports = { projects: [phone('jest-expo/android'), phone('jest-expo/ios')] }
