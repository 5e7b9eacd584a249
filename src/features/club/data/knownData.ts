import { ApiException } from '@/core/network/failures/ApiException'
import { extractBackendErrorMessage } from '@/core/network/failures/extractBackendErrorMessage'
import { type JsonMap, requiredMap } from '@/core/text/json'

/** The club has answered, and told nothing. For whom or what is new that is a no; what was known stays. */
export class NothingTold extends ApiException {}

/** What the club knows of somebody or something. Of the others it may tell no data, with the status of any answer. */
export function knownData(json: unknown, refusal: string): JsonMap {
  const answer = requiredMap(json)
  if (Object.keys(Object(answer.data)).length > 0) return requiredMap(answer.data)
  throw new NothingTold(extractBackendErrorMessage(JSON.stringify(answer), refusal), { statusCode: 404 })
}
