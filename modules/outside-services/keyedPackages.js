require('@expo/env').load(`${__dirname}/../..`, { silent: true })

const { env } = process

/**
 * The libraries of outside services, each with the keys that it needs. A build without them is made without the
 * library too: some end the app at its start when they find no key.
 */
const keysOf = {
  'react-native-onesignal': [env.EXPO_PUBLIC_KEY_ONE_SIGNAL],
  'clevertap-react-native': [env.EXPO_PUBLIC_CLEVERTAP_ACCOUNT_ID, env.EXPO_PUBLIC_CLEVERTAP_TOKEN],
  'react-native-appsflyer': [env.EXPO_PUBLIC_APPSFLYER_KEY],
  '@microsoft/react-native-clarity': [env.EXPO_PUBLIC_CLARITY_KEY],
  'react-native-google-mobile-ads': [env.EXPO_PUBLIC_ADS_ANDROID_APP_ID, env.EXPO_PUBLIC_ADS_IOS_APP_ID],
}

const hasKeys = (name) => keysOf[name].every(Boolean)

module.exports = { hasKeys, withoutKeys: Object.keys(keysOf).filter((name) => !hasKeys(name)) }
