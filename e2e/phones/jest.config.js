const { mkdirSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const readContracts = require('./native/contracts')

const rootDir = join(__dirname, '../..')
require('../../scripts/pageTexts').writePageTexts()

// Once for all journeys: it takes a moment to read the sources of all libraries.
const contracts = join(rootDir, '.cache/nativeContracts')
mkdirSync(contracts, { recursive: true })
for (const platform of ['android', 'ios'])
  writeFileSync(join(contracts, `${platform}.json`), JSON.stringify(readContracts(platform)))

const packages = [
  '(jest-)?react-native.*',
  '@react-native(-.*)?',
  '@react-native-.*',
  '@maplibre',
  '@preeternal',
  'expo.*',
  '@expo.*',
  '@shopify',
  'mobx.*',
  'clevertap-.*',
]

/** The root of the app as phones load it: their files, their toolkit, no native side. */
const phone = (platform) => ({
  preset: `jest-expo/${platform}`,
  rootDir,
  testMatch: ['<rootDir>/e2e/phones/*.phones.tsx'],
  setupFiles: ['<rootDir>/e2e/phones/native/install.ts'],
  setupFilesAfterEnv: ['<rootDir>/e2e/phones/eachJourney.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transform: {
    '\\.[jt]sx?$': [
      'babel-jest',
      {
        caller: { name: 'metro', bundler: 'metro', platform },
        plugins: [require.resolve('./importAtOnce.js')],
      },
    ],
  },
  transformIgnorePatterns: [`node_modules/(?!(${packages.join('|')})/)`],
})

module.exports = {
  projects: [phone('android'), phone('ios')],
  // Each holds the whole app, and has a newsroom beside it.
  maxWorkers: '50%',
  // What journeys leave in memory ends with their process, also where there is only one.
  workerIdleMemoryLimit: '1500MB',
  // So much takes a moment to clear away.
  workerGracefulExitTimeout: 10_000,
}
