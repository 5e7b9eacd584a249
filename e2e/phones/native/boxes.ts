import { runInThisContext } from 'node:vm'
import { Dimensions, type LayoutChangeEvent, StyleSheet } from 'react-native'
import type { Phone } from '../Phone'

type Native = ReturnType<Phone['page']>
type Style = Record<string, unknown>

/** All that a view's place and looks depend on. */
export interface Box {
  type: string
  style: Style
  /** What is written there, in so many lines at most. */
  words?: (string | Box)[]
  lines?: number
  /** As SVG. */
  icon?: string
  scrolled?: { x: number; y: number }
  onLayout?: (event: LayoutChangeEvent) => void
  children: Box[]
}

/** In the box around it. */
export type Place = Record<'left' | 'top' | 'width' | 'height', number>

/** Node's own, for what the app's bundle couldn't load. */
export const nodeRequire: NodeJS.Require = runInThisContext('process')
  .getBuiltinModule('node:module')
  .createRequire(__filename)

type Measure = (box: Box, room: number) => { width: number; height: number }
/** The places that phones give to `allIn` a box. */
export const layOut = (box: Box, measure: Measure): Promise<Place[]> =>
  nodeRequire('./layOut.mjs').layOut(box, measure)

export const allIn = (box: Box): Box[] => [box, ...box.children.flatMap(allIn)]

/** The phone's window, filled by a view. */
export function windowOf(view: Native): Box {
  const { width, height } = Dimensions.get('window')
  return { type: 'Window', style: { width, height }, children: [boxOf(view, { flex: 1 })] }
}

const plain = (style: unknown): Style =>
  Object.fromEntries(
    Object.entries(StyleSheet.flatten(style as object) ?? {}).filter(
      ([, value]) => /number|string/.test(typeof value) || Array.isArray(value),
    ),
  )

function boxOf(view: Native, given?: Style): Box {
  const { type, props } = view
  const style = { ...given, ...plain(props.style), ...placed(view) }
  const { numberOfLines: lines, contentOffset: scrolled } = props
  const onLayout = isRow(view) ? undefined : props.onLayout
  const box: Box = { type, style, lines, scrolled, onLayout, children: [] }
  if (type === 'Text')
    box.words = view.children.map((child) => (typeof child === 'string' ? child : boxOf(child)))
  else if (type === 'TextInput') {
    box.words = [props.value || props.placeholder || ' ']
    if (!props.value) style.color = props.placeholderTextColor
  } else if (/^RNSVGSvgView/.test(type)) box.icon = iconOf(view)
  else if (type !== 'RCTScrollView') box.children = viewsIn(view).map((child) => boxOf(child))
  else {
    // As `ScrollView.js` lays out whatever scrolls.
    const flexDirection = props.horizontal ? 'row' : 'column'
    box.style = { flexGrow: 1, flexShrink: 1, flexDirection, overflow: 'scroll', ...style }
    const content = { flexDirection, ...plain(props.contentContainerStyle) }
    box.children = viewsIn(view).map((child) => boxOf(child, content))
  }
  return box
}

const viewsIn = ({ children }: Native) =>
  children.filter((child): child is Native => typeof child !== 'string' && !/RefreshControl/.test(child.type))

/** A long list puts its rows where it takes them to be: nobody tells it their heights. */
const isRow = ({ type, props }: Native) => type === 'View' && typeof props.index === 'number'

/** What isn't in the style of a view. */
function placed(view: Native): Style {
  const { type, props } = view
  const views = viewsIn(view)
  if (isRow(view)) return { position: 'relative', left: 0, top: 0 }
  if (views.length > 0 && views.every(isRow)) return { height: 'auto', opacity: 1 }
  if (/^(Modal|RNSFullWindowOverlay)$/.test(type))
    return { position: 'absolute', left: 0, top: 0, ...Dimensions.get('window') }
  if (/LinearGradient$/.test(type))
    return { backgroundImage: `linear-gradient(${props.colors.map(colorOf)})` }
  return {}
}

/** Native code takes a colour as a number that begins with its opacity. */
function colorOf(color: number) {
  const digits = (color >>> 0).toString(16).padStart(8, '0')
  return `#${digits.slice(2)}${digits.slice(0, 2)}`
}

function iconOf(icon: Native): string {
  const { minX, minY, vbWidth, vbHeight } = icon.props
  const ink = (brush?: { payload: number }) => (brush ? colorOf(brush.payload) : 'none')
  const paths = icon
    .queryAll(({ type }) => type === 'RNSVGPath')
    .map(({ props: { d, fill, fillOpacity = 1, stroke, strokeWidth } }) => {
      return `<path d="${d}" fill="${ink(fill)}" fill-opacity="${fillOpacity}" stroke="${ink(stroke)}" stroke-width="${strokeWidth}"/>`
    })
  return `<svg viewBox="${minX} ${minY} ${vbWidth} ${vbHeight}">${paths.join('')}</svg>`
}
