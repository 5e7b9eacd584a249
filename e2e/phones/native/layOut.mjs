import { readFileSync } from 'node:fs'
import Yoga, { Errata, MeasureMode } from 'yoga-layout'

// Reads views from the standard input, and tells the width and height that phones give each of them: their layout isn't that
// of browsers.

const config = Yoga.Config.create()
config.setErrata(Errata.All)

const choices = {
  alignContent: ['setAlignContent', 'ALIGN'],
  alignItems: ['setAlignItems', 'ALIGN'],
  alignSelf: ['setAlignSelf', 'ALIGN'],
  display: ['setDisplay', 'DISPLAY'],
  flexDirection: ['setFlexDirection', 'FLEX_DIRECTION'],
  flexWrap: ['setFlexWrap', 'WRAP'],
  justifyContent: ['setJustifyContent', 'JUSTIFY'],
  overflow: ['setOverflow', 'OVERFLOW'],
  position: ['setPositionType', 'POSITION_TYPE'],
}
const own = /^(?:(?:min|max)?(?:width|height)|flex(?:Grow|Shrink|Basis)?|aspectRatio)$/i
const around = /^(margin|padding|border)(Left|Top|Right|Bottom|Start|End|Horizontal|Vertical|)(?:Width)?$/

const capital = (text) => text[0].toUpperCase() + text.slice(1)

function dress(node, name, value) {
  const [, kind, edge] = around.exec(name) ?? []
  if (name in choices) {
    const [choose, kinds] = choices[name]
    node[choose](Yoga[`${kinds}_${value.toUpperCase().replaceAll('-', '_')}`])
  } else if (own.test(name)) node[`set${capital(name)}`](value)
  else if (kind) node[`set${capital(kind)}`](Yoga[`EDGE_${(edge || 'all').toUpperCase()}`], value)
  else if (/^(?:left|top|right|bottom|start|end)$/.test(name))
    node.setPosition(Yoga[`EDGE_${name.toUpperCase()}`], value)
  else if (/^(?:row|column)?gap$/i.test(name))
    node.setGap(Yoga[`GUTTER_${name.replace(/gap/i, '').toUpperCase() || 'ALL'}`], value)
}

/** Letters are half as wide as high, more or less. */
function write(node, { text, size, lineHeight, lines }) {
  const whole = Math.ceil(text.length * size * 0.5)
  node.setMeasureFunc((room, mode) => {
    const width = mode === MeasureMode.Undefined ? whole : Math.min(whole, room)
    return { width, height: lineHeight * Math.min(lines, Math.ceil(whole / Math.max(1, width))) }
  })
}

function build({ style, words, children }) {
  const node = Yoga.Node.create(config)
  for (const [name, value] of Object.entries(style)) dress(node, name, value)
  if (words) write(node, words)
  for (const [place, child] of children.entries()) node.insertChild(build(child), place)
  return node
}

const sizesOf = (node) => [
  [node.getComputedWidth(), node.getComputedHeight()],
  ...Array.from({ length: node.getChildCount() }, (_, place) => sizesOf(node.getChild(place))).flat(),
]

const page = build(JSON.parse(readFileSync(0, 'utf8')))
page.calculateLayout(undefined, undefined, Yoga.DIRECTION_LTR)
process.stdout.write(JSON.stringify(sizesOf(page)))
