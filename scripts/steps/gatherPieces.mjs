import { createHash } from 'node:crypto'
import { readdir, readFile, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'

const list = /\["\/_expo[^\]]+\]/g
/** They come with every screen, and take what they need along: an article opened by a link has two files to wait for. */
const hosts = [/^LateServices-/, /^DetailArticleView-/]
/** So many letters more are no loss where they save a request. */
const request = 16_000

/**
 * The bundler makes a file of its own of all that the same screens share: a hundred crumbs, each with a request and a
 * name in the first script. What is mostly needed together is put into one file.
 */
export async function gatherPieces(folder, page) {
  const names = (await readdir(folder)).filter((name) => name.endsWith('.js'))
  const codes = new Map(
    await Promise.all(names.map(async (name) => [name, await readFile(join(folder, name), 'utf8')])),
  )
  const { files, renamed } = gather(codes)
  await Promise.all(names.filter((name) => !files.has(name)).map((name) => rm(join(folder, name))))
  await Promise.all([...files].map(([name, code]) => writeFile(join(folder, name), code)))
  const text = await readFile(page, 'utf8')
  await writeFile(
    page,
    [...renamed].reduce((all, [before, after]) => all.replaceAll(before, after), text),
  )
}

/** `codes` has the code of each file by its name. */
export function gather(codes) {
  const texts = new Set([...codes.values()].flatMap((code) => code.match(list) ?? []))
  const screens = [...texts].map((text) => JSON.parse(text).map(nameOf))
  const groups = [...hostGroups(screens), ...mergedGroups(screens, codes)]
  // Whoever names others is a new file as soon as one of those is.
  const edition = groups.flat()
  const fingerprint = (names) => {
    const isNaming = names.some((name) => codes.get(name).match(list))
    return digest(isNaming ? [...names, ...edition] : names)
  }
  const renamed = new Map()
  for (const group of groups) {
    const [stem] = group.find((name) => !isShared(name))?.split(/-[^-]+$/) ?? ['shared']
    for (const name of group) renamed.set(name, `${stem}-${fingerprint(group)}.js`)
  }
  for (const [name, code] of codes)
    if (!renamed.has(name) && code.match(list))
      renamed.set(name, name.replace(/-[^-]+$/, `-${fingerprint([name])}.js`))

  const files = new Map()
  for (const [name, code] of codes) {
    const target = renamed.get(name) ?? name
    const text = code.replace(list, (names) => {
      const all = JSON.parse(names).map((each) => each.replace(/[^/]+$/, (own) => renamed.get(own) ?? own))
      return JSON.stringify([...new Set(all)])
    })
    files.set(target, files.has(target) ? `${files.get(target)}\n${text}` : text)
  }
  return { files, renamed }
}

/** What the hosts share with others goes to the first of them that needs it. */
function hostGroups(screens) {
  const taken = new Set()
  return hosts.flatMap((host) => {
    const screen = screens.find((names) => names.some((name) => host.test(name)))
    const group = screen?.filter((name) => !taken.has(name) && (isShared(name) || host.test(name))) ?? []
    for (const name of group) taken.add(name)
    return group.length > 1 ? [group] : []
  })
}

/** Two groups become one as long as all screens together load less for it, requests counted. */
function mergedGroups(screens, codes) {
  const hosted = new Set(hostGroups(screens).flat())
  const shared = [...new Set(screens.flat())].filter((name) => isShared(name) && !hosted.has(name))
  let groups = shared.map((name) => ({
    names: [name],
    size: codes.get(name).length,
    users: new Set(screens.filter((names) => names.includes(name))),
  }))
  const cost = ({ size, users }) => users.size * (size + request)
  for (;;) {
    let best = { gain: 0 }
    for (const [index, one] of groups.entries())
      for (const other of groups.slice(index + 1)) {
        const both = {
          names: [...one.names, ...other.names],
          size: one.size + other.size,
          users: new Set([...one.users, ...other.users]),
        }
        const gain = cost(one) + cost(other) - cost(both)
        if (gain > best.gain) best = { gain, both, parts: [one, other] }
      }
    if (!best.both) return groups.map(({ names }) => names)
    groups = [...groups.filter((group) => !best.parts.includes(group)), best.both]
  }
}

const nameOf = (address) => address.replace(/^.*\//, '')
const isShared = (name) => name.startsWith('__shared-')
const digest = (names) => createHash('sha256').update(names.join()).digest('hex').slice(0, 8)
