import { log } from '@/core/diagnostics/log'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { isJsonObject } from '@/core/text/json'
import type { Insets, Point, Size } from '@/ui/layout/geometry'

/** Where the reader has left the button: at which side, and how far from the top. */
export interface ChatbotFabPosition {
  isRightSide: boolean
  dy: number
}

export const buttonSize = 56
const margin = 16
/** Kept free below it on every page. */
const foot = 80
const storageKey = 'chatbot_fab_position'

export function loadFabPosition(
  preferences: Pick<SharedPreferencesService, 'getText'>,
): ChatbotFabPosition | undefined {
  const text = preferences.getText(storageKey)
  if (text === undefined) return undefined
  try {
    const json: unknown = JSON.parse(text)
    if (!isJsonObject(json)) return undefined
    return { isRightSide: json.isRightSide === true, dy: typeof json.dy === 'number' ? json.dy : 0 }
  } catch (error) {
    log.debug(`SharedPreferencesService: Error reading chatbot fab position: ${error}`)
    return undefined
  }
}

export function saveFabPosition(
  preferences: Pick<SharedPreferencesService, 'setText'>,
  { isRightSide, dy }: ChatbotFabPosition,
): void {
  void preferences.setText(storageKey, JSON.stringify({ isRightSide, dy }))
}

const clamp = (value: number, lowest: number, highest: number) =>
  Math.max(lowest, Math.min(value, Math.max(lowest, highest)))

export function clampY(y: number, height: number, { top, bottom }: Insets): number {
  const lowest = height - buttonSize - margin
  const usual = lowest - foot >= margin ? lowest - foot : lowest
  return clamp(y, top + margin, Math.min(usual, height - bottom - buttonSize - margin))
}

export const clampX = (x: number, width: number, { left, right }: Insets) =>
  clamp(x, left + margin, width - right - buttonSize - margin)

/** Beside the text that the reader sees, at the side that they have chosen. */
export function placeOfButton(
  kept: ChatbotFabPosition | undefined,
  { width, height }: Size,
  room: Insets,
): Point {
  const { isRightSide = true, dy = height / 2 - buttonSize / 2 } = kept ?? {}
  return { x: clampX(isRightSide ? width : 0, width, room), y: clampY(dy, height, room) }
}
