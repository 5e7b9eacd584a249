const { NativeModules } = require('react-native')

// The native halves of the libraries; their JavaScript is the real one.
NativeModules.RNCWebViewModule = {
  isFileUploadSupported: async () => true,
  shouldStartLoadWithLockIdentifier() {},
}
