/** Import first: the app's code then behaves as in the version that readers get. */
Object.assign(globalThis, { __DEV__: false })
