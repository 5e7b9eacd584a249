import type { Router } from '@/navigation/Router'

/** Phones need no help. */
export const helpBrowser = (_: Router) => () => {}
