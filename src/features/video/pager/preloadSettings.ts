import { windowPreloadDefaults } from '@/core/config/remoteConfigDefaults'
import { clamp } from '@/core/numbers/clamp'
import { isJsonObject, lenientBoolean, lenientInteger, parseJsonLeniently } from '@/core/text/json'

/** How many neighbours of a film are made ready, when, and whether the first may begin with its sound. */
export function parsePreloadSettings(text: string) {
  const parsed = parseJsonLeniently(text)
  const published = isJsonObject(parsed) ? parsed : {}
  const integer = (key: 'warm_slots_before' | 'warm_slots_after' | 'warm_mount_delay_ms', highest: number) =>
    clamp(lenientInteger(published[key], windowPreloadDefaults[key]), 0, highest)
  return {
    slotsBefore: integer('warm_slots_before', 3),
    slotsAfter: integer('warm_slots_after', 3),
    /** Milliseconds. */
    mountDelay: integer('warm_mount_delay_ms', 1200),
    autoplayWithSound: lenientBoolean(
      published.autoplay_with_sound,
      windowPreloadDefaults.autoplay_with_sound,
    ),
  }
}
