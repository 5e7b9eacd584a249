const { withoutKeys } = require('./modules/outside-services/keyedPackages')

const notInThisBuild = { platforms: { android: null, ios: null } }

module.exports = { dependencies: Object.fromEntries(withoutKeys.map((name) => [name, notInThisBuild])) }
