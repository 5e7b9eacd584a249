import { log } from '../diagnostics/log'
import { type JsonMap, listOf, requiredMap } from './json'

/** Reads the records of a list. A damaged one costs only itself; what is no list has none. */
export function readEach<Value>(
  list: unknown,
  read: (record: JsonMap) => Value,
  onDamage: (error: unknown) => void = (error) => log.debug(`Damaged record left out: ${error}`),
): Value[] {
  return (listOf(list) ?? []).flatMap((record) => {
    try {
      return [read(requiredMap(record))]
    } catch (error) {
      onDamage(error)
      return []
    }
  })
}
