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

/** The records that an answer has under "data". Nothing there is an empty list; an answer of another kind is damage. */
export function readData<Value>(answer: unknown, read: (record: JsonMap) => Value): Value[] {
  const list = listOf(requiredMap(answer).data || [])
  if (!list) throw new TypeError('A list was expected')
  return readEach(list, read)
}
