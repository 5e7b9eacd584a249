/** True in development builds; the bundler replaces it. */
declare const __DEV__: boolean

declare module '*.ttf' {
  const asset: number
  export default asset
}
declare module '*.png' {
  const asset: number
  export default asset
}
