import { openKeptText } from '../keptText/openKeptText'
import { drawingOf } from './drawingOf'

const kept = openKeptText('first-sight')

/**
 * Keeps what is on the screen for the next visit, whose page shows it while the app is still being loaded: see
 * "index.html". `urgent` names the row that is news for an hour only, with the room that the next one then needs.
 */
export function keepSight(look: { isDark: boolean; urgent?: { row: string; roomBelow: number } }) {
  const app = document.getElementById('root')?.firstElementChild
  const isCovered =
    document.querySelector('dialog[open]') !== null || document.getElementById('kept') !== null
  if (!app || isCovered || document.hidden) return
  const { html, css } = drawingOf(app)
  kept.write(JSON.stringify({ ...look, width: innerWidth, savedAt: Date.now(), css, html }))
}

/** The next reader of this browser has another front page. */
export const forgetSight = () => kept.write('')
