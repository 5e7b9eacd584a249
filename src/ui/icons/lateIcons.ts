import { Late } from '@/core/async/Late'

/** What the front page does not show is no part of the first download. */
export const lateIcons = new Late(async () => (await import('./laterIcons')).laterIcons)
