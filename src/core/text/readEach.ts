import { log } from '../diagnostics/log'
import { type JsonMap, listOf, requiredMap } from './json'

/** Why records were left out of the answer that is being read; nothing while nobody wants to know. */
let damage: unknown[] | undefined

/** Reads the records of a list. A damaged one costs only itself; what is no list has none. */
export function readEach<Value>(
  list: unknown,
  read: (record: JsonMap) => Value,
  onDamage: (error: unknown, record: unknown) => void = noteDamage,
): Value[] {
  return (listOf(list) ?? []).flatMap((record) => {
    try {
      return [read(requiredMap(record))]
    } catch (error) {
      onDamage(error, record)
      return []
    }
  })
}

function noteDamage(error: unknown, record: unknown) {
  log.debug(`Damaged record left out: ${error}`)
  // Newsrooms write `null` or `false` where there is nothing.
  if (record) damage?.push(error)
}

/** Whoever has asked for an answer knows what to report when records have to be left out of it. */
export function readWhole<Value>(read: () => Value, onDamage: (first: unknown) => void): Value {
  const around = damage
  const found: unknown[] = []
  damage = found
  try {
    const value = read()
    if (found.length > 0) onDamage(found[0])
    return value
  } finally {
    damage = around
  }
}
