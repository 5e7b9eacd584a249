const { existsSync } = require('node:fs')
const { withoutKeys } = require('./modules/outside-services/keyedPackages')

const notInThisBuild = { platforms: { android: null, ios: null } }

/** A crash on an iPhone can only be read with the names of its build. The library doesn't send them by itself. */
const sendingNames = {
  name: '[RNFB] Crashlytics Configuration',
  path: './ios_config.sh',
  execution_position: 'after_compile',
  input_files: [
    '$(DWARF_DSYM_FOLDER_PATH)/$(DWARF_DSYM_FILE_NAME)/Contents/Resources/DWARF/$(TARGET_NAME)',
    '$(BUILT_PRODUCTS_DIR)/$(INFOPLIST_PATH)',
  ],
}
const hasFirebase = existsSync(`${__dirname}/ios/Kovarelo/GoogleService-Info.plist`)

module.exports = {
  dependencies: {
    ...Object.fromEntries(withoutKeys.map((name) => [name, notInThisBuild])),
    ...(hasFirebase && {
      '@react-native-firebase/crashlytics': { platforms: { ios: { scriptPhases: [sendingNames] } } },
    }),
  },
}
