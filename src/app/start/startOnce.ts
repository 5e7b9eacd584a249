import type { Services } from '../services/Services'
import { startUp } from './startUp'

const starts = new WeakMap<Services, Promise<void>>()

/** A car may have the app without one. */
export const hasWindow = (services: Services) => starts.has(services)

/** Starts the app for its first window. A later one finds it running, and may have been opened by a link. */
export function startOnce(services: Services): Promise<void> {
  const start = starts.get(services)
  if (start) return start.then(() => void services.parts.openLinkOfNewWindow?.())
  const first = startUp(services)
  starts.set(services, first)
  return first
}
