import { readFileSync } from 'node:fs'
import type { Component } from 'react'
import { Platform } from 'react-native'

/** Of each function what it takes; nothing where the sources don't say it plainly. */
type Contract = Record<string, string[] | null>

const contracts: Record<string, Contract> = JSON.parse(
  readFileSync(`${process.cwd()}/.cache/nativeContracts/${Platform.OS}.json`, 'utf8'),
)

/** What the module systems themselves bring to every module. */
const isCommon = (name: string) => /^(addListener|removeListeners?|getConstants|[A-Z]\w+)$/.test(name)

/**
 * What plays a native module, as the libraries' own sources describe it: nothing where this kind of phone has none of
 * that name, without the functions that it lacks, and refusing what these don't take.
 */
export function strictly(name: string, played: object): object | undefined {
  const contract = contracts[name]
  return (
    contract &&
    new Proxy(played, {
      get(module, key, self) {
        const value = Reflect.get(module, key, self)
        if (typeof key !== 'string' || typeof value !== 'function' || isCommon(key)) return value
        if (!(key in contract)) return undefined
        return (...given: unknown[]) => {
          refuse(`${name}.${key}`, given, contract[key])
          return value.apply(module, given)
        }
      },
    })
  )
}

/**
 * A library's view, which takes each of its properties in one kind only. At another kind Android ends the whole app, at a
 * word that it doesn't know iOS does so too: `GeneratePropsJavaDelegate.js` and `GeneratePropsH.js` of the toolkit.
 */
export function strictView<View extends new (...given: never[]) => Component>(
  name: string,
  view: View,
): View {
  const contract = contracts[name] ?? {}
  const { render } = view.prototype
  view.prototype.render = function (this: Component) {
    for (const [property, value] of Object.entries(this.props))
      refuse(`${name}.${property}`, [value], contract[property])
    return render.call(this)
  }
  return view
}

function refuse(name: string, given: unknown[], taken: string[] | null | undefined) {
  if (!taken) return
  if (given.length > taken.length)
    throw new Error(`${name} takes ${taken.length} arguments, not ${given.length}`)
  for (const [index, type] of taken.entries()) {
    const value = given[index]
    if (!fits(value, type))
      throw new TypeError(`${name} takes ${taken.join(', ')}: argument ${index + 1} is ${value}`)
  }
}

function fits(value: unknown, type: string) {
  if (value === undefined || value === null) return type.endsWith('?')
  const plain = type.replace('?', '')
  if (plain === 'any') return true
  if (plain.startsWith('=')) return plain.slice(1).split('|').includes(String(value))
  return plain === 'array' ? Array.isArray(value) : typeof value === plain
}
