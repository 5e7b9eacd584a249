import { isJsonObject, type JsonMap, lenientBoolean, textOf } from '@/core/text/json'
import { firstOf, mapsOf, parseWholeNumber } from './jsonValues'

const videoKeys = [
  'main_video',
  'mainVideo',
  'video',
  'video_detail',
  'videoDetail',
  'video_content',
  'videoContent',
]
const videoUrlKeys = ['url', 'video_url', 'videoUrl']

const ownDurationKeys = [
  'duration',
  'duration_seconds',
  'durationSeconds',
  'duration_ms',
  'durationMillis',
  'duration_millis',
]
const lengthKeys = [
  'length',
  'length_seconds',
  'lengthSeconds',
  'length_ms',
  'lengthMillis',
  'duracion',
  'duracion_video',
]
const namedDurationKeys = ['video_duration', 'videoDuration']
const durationKeysOfVideo = [...ownDurationKeys, ...namedDurationKeys, ...lengthKeys]
const durationKeysOfArticle = [...namedDurationKeys, ...ownDurationKeys, ...lengthKeys]

/** The video that belongs to the item: under one of its usual names, else the first value that looks like one. */
export function findMainVideo(map: JsonMap): JsonMap | undefined {
  const named = firstOf(map, videoKeys)
  const video = mapsOf(named)[0] ?? named
  if (isJsonObject(video)) return video

  for (const key in map) {
    const value = map[key]
    if (typeof value !== 'object' || value === null) continue
    const found = Array.isArray(value) ? value.find(looksLikeVideo) : looksLikeVideo(value) && value
    if (found) return found as JsonMap
  }
  return undefined
}

function looksLikeVideo(value: unknown): boolean {
  return isJsonObject(value) && videoUrlKeys.some((key) => key in value)
}

export function readVideoUrl(video: JsonMap | undefined): string {
  if (!video) return ''
  return videoUrlKeys.map((key) => textOf(video[key])).find((url) => url !== '') ?? ''
}

export function readAutoplay(video: JsonMap | undefined): boolean {
  return video ? lenientBoolean(video.autoplay, false) : false
}

export function readDurationSeconds(
  body: JsonMap,
  video: JsonMap | undefined,
  outer: JsonMap,
): number | undefined {
  const duration =
    (video && firstDuration(video, durationKeysOfVideo)) ??
    firstDuration(body, durationKeysOfArticle) ??
    firstDuration(outer, durationKeysOfArticle)
  return normalizeDurationSeconds(duration)
}

function firstDuration(map: JsonMap, keys: readonly string[]): number | undefined {
  for (const key of keys) {
    const value = map[key]
    if (value === undefined) continue
    const duration = parseDurationValue(value)
    if (duration !== undefined) return duration
  }
  return undefined
}

function parseDurationValue(value: unknown): number | undefined {
  if (typeof value === 'number') return Math.round(value)
  if (isJsonObject(value))
    return firstDuration(value, ['seconds', 'duration', 'value', 'millis', 'milliseconds'])
  if (typeof value !== 'string') return undefined
  const text = value.trim()
  if (text.startsWith('PT')) return parseIsoDuration(text)
  return text.includes(':') ? parseClockDuration(text) : parseWholeNumber(text)
}

function parseIsoDuration(text: string): number | undefined {
  const match = /^PT(?:(\d+)H)?(?:(\d+)M)?(?:(\d+)S)?$/.exec(text)
  if (!match) return undefined
  const [, hours = 0, minutes = 0, seconds = 0] = match
  return Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds) || undefined
}

/** "1:02:03" or "05:30". */
function parseClockDuration(text: string): number | undefined {
  let total = 0
  for (const part of text.split(':')) {
    const number = parseWholeNumber(part)
    if (number === undefined) return undefined
    total = total * 60 + number
  }
  return total
}

/** Feeds mix the units whatever the key says; no video of ours lasts three hours, so more is milliseconds. */
function normalizeDurationSeconds(duration: number | undefined): number | undefined {
  if (duration === undefined || duration <= 0) return undefined
  return duration <= 10_000 ? duration : Math.round(duration / 1000)
}
