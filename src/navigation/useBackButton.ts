import type { Router } from './Router'

/** A browser's back button reaches the router through the address bar. */
export function useBackButton(_router: Router) {}
