import { Errata, loadYoga, MeasureMode } from 'yoga-layout/load'

/** The phones' own engine. */
let Yoga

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

function build(box, config, measure) {
  const node = Yoga.Node.create(config)
  for (const [name, value] of Object.entries(box.style)) dress(node, name, value)
  if (box.words)
    node.setMeasureFunc((room, mode) => measure(box, mode === MeasureMode.Undefined ? 1e6 : room))
  for (const [place, child] of box.children.entries()) node.insertChild(build(child, config, measure), place)
  return node
}

const placesOf = (node) => [
  node.getComputedLayout(),
  ...Array.from({ length: node.getChildCount() }, (_, place) => placesOf(node.getChild(place))).flat(),
]

/**
 * The places that phones give to a box and to all in it, one after the other: their layout isn't that of browsers.
 * `measure` tells how large its words are in so much room.
 */
export async function layOut(box, measure) {
  Yoga ??= await loadYoga()
  const config = Yoga.Config.create()
  config.setErrata(Errata.All)
  const node = build(box, config, measure)
  node.calculateLayout(undefined, undefined, Yoga.DIRECTION_LTR)
  const places = placesOf(node)
  node.freeRecursive()
  return places
}
