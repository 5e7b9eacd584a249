import { expect, test } from 'vitest'
// @ts-expect-error: the scripts are plain JavaScript
import { gather } from './gatherPieces.mjs'

const at = (...names: string[]) => JSON.stringify(names.map((name) => `/_expo/static/js/web/${name}.js`))
/** Stands for a file of so many letters. */
const piece = (name: string, length = 10) => [`${name}.js`, `${name};`.padEnd(length)] as const

test('each screen still loads all that it needs, once, in fewer files', () => {
  const screens = [
    ['__shared-a1', '__shared-b1', 'LateServices-01'],
    ['__shared-b1', '__shared-c1', 'DetailArticleView-01'],
    ['__shared-b1', '__shared-d1', '__shared-e1', 'Menu-01'],
    ['__shared-d1', '__shared-e1', '__shared-f1', 'Search-01'],
    ['__shared-f1', 'Map-01'],
  ]
  const codes = new Map([
    ...[...new Set(screens.flat())].map((name) => piece(name, name === '__shared-f1' ? 90_000 : 10)),
    ['index-01.js', screens.map((names) => at(...names)).join()] as const,
  ])
  const { files, renamed } = gather(codes) as { files: Map<string, string>; renamed: Map<string, string> }

  const lists = files.get(renamed.get('index-01.js')!)!.match(/\[[^\]]+\]/g)!
  const loaded = lists.map((list) =>
    JSON.parse(list).map((address: string) => files.get(address.replace(/^.*\//, ''))!),
  )
  for (const [index, names] of screens.entries())
    for (const name of names) expect(loaded[index].join()).toContain(`${name};`)
  expect(loaded.map((texts) => texts.length)).toEqual([1, 2, 3, 3, 2])
  expect([...files.values()].join().match(/__shared-b1;/g)).toHaveLength(1)
})

test('a file that names others gets a new name with them', () => {
  const nameWith = (shared: string) =>
    gather(
      new Map([
        piece(shared),
        piece('__shared-b1'),
        piece('LateServices-01'),
        ['index-01.js', at(shared, '__shared-b1', 'LateServices-01')],
      ]),
    ).renamed.get('index-01.js')
  expect(nameWith('__shared-a1')).not.toBe(nameWith('__shared-a2'))
})
