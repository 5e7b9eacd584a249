import { ApiException } from '@/core/network/failures/ApiException'
import { extractBackendErrorMessage } from '@/core/network/failures/extractBackendErrorMessage'
import { type JsonMap, requiredMap } from '@/core/text/json'

/** What the club knows of somebody or something. Of the others it may tell no data, with the status of any answer: that is a no. */
export function knownData(json: unknown, refusal: string): JsonMap {
  const answer = requiredMap(json)
  if (Object.keys(Object(answer.data)).length > 0) return requiredMap(answer.data)
  throw new ApiException(extractBackendErrorMessage(JSON.stringify(answer), refusal), { statusCode: 404 })
}
