import type { Component } from 'react'
import {
  AppState,
  type AppStateStatus,
  Dimensions,
  type LayoutChangeEvent,
  Linking,
  NativeModules,
  Platform,
  StyleSheet,
  type ViewProps,
} from 'react-native'
import { expoModules, nativeModules } from './modules'
import { nativeSide } from './state'
import { strictly, strictView } from './strictly'
import { phone, turnTo } from './window'

// Puts the phone's own side in place before any code of the app runs. The JavaScript of the libraries is the real one.

for (const [name, played] of Object.entries(nativeModules))
  Object.defineProperty(NativeModules, name, { value: strictly(name, played), configurable: true })

type Views = { get(name: string): new () => Component }
const views = jest.requireMock<Views>('react-native/Libraries/NativeComponent/NativeComponentRegistry')
const findView = views.get
views.get = (name) => strictView(name, findView(name))

type Finder = (name: string) => object | null
const expo = jest.requireMock<Record<string, Finder>>('expo-modules-core')
for (const way of ['requireNativeModule', 'requireOptionalNativeModule']) {
  const otherwise = expo[way]!
  expo[way] = (name: string) => {
    const played = expoModules[name] ?? otherwise(name)
    return played && (strictly(name, played) ?? null)
  }
}

jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual<object>('@react-native/jest-preset/jest/mocks/RendererProxy'),
  /** By such a number native code knows a view. */
  findNodeHandle: (view: unknown) => (view ? 7 : null),
  dispatchCommand(_view: unknown, command: string, given: unknown[]) {
    const { nativeSide } = require('./state')
    nativeSide.webOrders.push({ command, given })
    nativeSide.hearWebOrder(`${given[0]}`)
  },
}))

/** Android hands the site's own addresses to the app that has asked for them, which is this one. */
const comesBack = (address: string) => {
  const site = process.env.EXPO_PUBLIC_SITE_DOMAIN
  return Platform.OS === 'android' && site !== undefined && new URL(address).hostname.endsWith(site)
}
jest.mocked(Linking.openURL).mockImplementation(async (address) => {
  if (!comesBack(address)) nativeSide.opened.push(address)
  else for (const listener of nativeSide.linkListeners) listener({ url: address })
})
/** On iOS `RCTLinkingManager` only knows what started the code, and that may have been a car. */
jest
  .mocked(Linking.getInitialURL)
  .mockImplementation(async () => (Platform.OS === 'android' ? nativeSide.startLink : null))
jest.mocked(Linking.addEventListener).mockImplementation((_, listener) => {
  nativeSide.linkListeners.push(listener)
  return { remove() {} } as ReturnType<typeof Linking.addEventListener>
})
Object.assign(AppState, { currentState: 'active' })
jest.mocked(AppState.addEventListener).mockImplementation((event, listener) => {
  if (event === 'change') nativeSide.stateListeners.push(listener as (state: AppStateStatus) => void)
  return { remove() {} } as ReturnType<typeof AppState.addEventListener>
})

turnTo(phone)

/** Nothing is laid out under Node: what has no size of its own gets the window's, less the bars above and below. */
function tellLayout(this: Component<ViewProps>) {
  const { width, height } = StyleSheet.flatten(this.props.style) ?? {}
  const size = (own: unknown, whole: number) => (typeof own === 'number' ? own : whole)
  const whole = Dimensions.get('window')
  const layout = { x: 0, y: 0, width: size(width, whole.width), height: size(height, whole.height - 144) }
  this.props.onLayout?.({ nativeEvent: { layout }, persist() {} } as unknown as LayoutChangeEvent)
}
for (const name of ['View/View', 'ScrollView/ScrollView']) {
  const path = `react-native/Libraries/Components/${name}`
  jest.requireMock<{ default: typeof Component }>(path).default.prototype.componentDidMount = tellLayout
}

/** `TextInput.js` gives it to every field. */
const fields = 'react-native/Libraries/Components/TextInput/TextInput'
Object.assign(jest.requireMock<{ default: typeof Component }>(fields).default.prototype, {
  setSelection() {},
})

/** Where every control seems to be. */
type Measure = (tell: (...place: number[]) => void) => void
const measuring = '@react-native/jest-preset/jest/MockNativeMethods'
jest
  .mocked(jest.requireActual<{ default: { measureInWindow: Measure } }>(measuring).default.measureInWindow)
  .mockImplementation((tell) => tell(16, 200, 300, 44))

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const size = (height?: number) => () => {
    const whole = jest.requireActual<typeof import('react-native')>('react-native').Dimensions.get('window')
    return { x: 0, y: 0, width: whole.width, height: height ?? whole.height }
  }
  return {
    ...jest.requireActual<object>('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: size(),
    measureFirstChildLayout: size(),
    measureItemLayout: size(400),
  }
})
