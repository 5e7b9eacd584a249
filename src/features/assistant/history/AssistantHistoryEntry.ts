import { isJsonObject } from '@/core/text/json'

/** A question that was answered, as the device keeps it. */
export interface AssistantHistoryEntry {
  id: string
  query: string
  /** The answer as it was shown, with its sources: Markdown. */
  response: string
  /** Milliseconds since 1970. */
  timestamp: number
  /** Who asked. */
  userId?: string
  isDeleted: boolean
}

const latestDate = 8.64e15

export function entryId(timestamp: number, query: string): string {
  let hash = 0
  for (const letter of query) hash = (hash * 31 + letter.codePointAt(0)!) % 2_147_483_647
  return `${timestamp}_${hash}`
}

/** Nothing for what is no entry. */
export function readEntry(json: unknown): AssistantHistoryEntry | undefined {
  if (!isJsonObject(json)) return undefined
  const { id, query, response, timestamp, userId, isDeleted } = json
  if (typeof query !== 'string' || typeof response !== 'string') return undefined
  if (!Number.isInteger(timestamp) || Math.abs(timestamp as number) > latestDate) return undefined
  return {
    id: typeof id === 'string' ? id : entryId(timestamp as number, query),
    query,
    response,
    timestamp: timestamp as number,
    ...(typeof userId === 'string' && { userId }),
    isDeleted: isDeleted === true,
  }
}
