import { type JsonMap, listOf, requiredMap } from './json'
import { readEach } from './readEach'

/** The records that an answer has under "data". Nothing there is an empty list; an answer of another kind is damage. */
export function readData<Value>(answer: unknown, read: (record: JsonMap) => Value): Value[] {
  const list = listOf(requiredMap(answer).data || [])
  if (!list) throw new TypeError('A list was expected')
  return readEach(list, read)
}
