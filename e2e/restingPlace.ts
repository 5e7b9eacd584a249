import type { Locator } from 'playwright-core'

/** Where something stands once all has come to rest: a wheel still turns for a moment, rows above get their true height. */
export async function restingPlace(wanted: Locator) {
  for (;;) {
    const before = await wanted.boundingBox()
    await wanted.page().waitForTimeout(500)
    const now = await wanted.boundingBox()
    if (now?.y === before?.y) return now
  }
}
