import type { Router } from './Router'

const ways = [
  'go',
  'goNamed',
  'push',
  'pushNamed',
  'openOver',
  'replace',
  'returnTo',
  'back',
] as const satisfies (keyof Router)[]

/**
 * The router as one page has it. What a page has asked for may arrive after its reader has gone on: it leads
 * somewhere only while it is on top, and nobody is pulled away from where they are.
 */
export function routerOfPage(router: Router, key: string): Router {
  const own = ways.map((way) => {
    const lead = router[way] as (...given: unknown[]) => void
    return [way, { value: (...given: unknown[]) => void (router.current.key === key && lead(...given)) }]
  })
  return Object.create(router, Object.fromEntries(own))
}
