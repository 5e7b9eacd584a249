import type { ComponentType, ReactNode } from 'react'
import { Late } from '@/core/async/Late'
import type { Facts, Happening } from '@/core/happenings/Happenings'
import type { RouteName } from './routes'

type Screens = Partial<Record<RouteName, () => Promise<ComponentType>>>

/** The door of a feature: all that the first download has of it. */
interface Door<House, Inside> {
  /** By the names in `routes.ts`. */
  screens?: Screens
  /** Those that readers come in by: fetched while they look at the front page. The others follow the first of them. */
  ahead?: readonly RouteName[]
  /**
   * Makes what it keeps for as long as the app runs. Its parameter says what it needs, under the names of the service
   * tree.
   */
  open?: () => Promise<(house: House) => Inside>
  /** Gives the screens what `open` has made. */
  Scope?: ComponentType<{ services: Inside; children: ReactNode }>
  /** What it wants to know of the others. It is opened for that. */
  hears?: { [Event in Happening]?: (inside: Inside, fact: Facts[Event]) => unknown }
}

/** A feature as the app knows it. */
export interface Feature<House> {
  readonly screens: Screens
  readonly ahead: readonly RouteName[]
  readonly hears: readonly Happening[]
  readonly code: Late<(house: House) => OpenFeature>
}

export interface OpenFeature {
  around(screen: ReactNode): ReactNode
  hear<Event extends Happening>(event: Event, fact: Facts[Event]): unknown
}

export function feature<House, Inside>({
  screens = {},
  ahead = [],
  open,
  Scope,
  hears = {},
}: Door<House, Inside>): Feature<House> {
  return {
    screens,
    ahead,
    hears: Object.keys(hears) as Happening[],
    code: new Late(async () => {
      const make = await open?.()
      return (house) => {
        const services = make?.(house) as Inside
        return {
          around: (screen) => (Scope ? <Scope services={services}>{screen}</Scope> : screen),
          hear: (event, fact) => hears[event]?.(services, fact),
        }
      }
    }),
  }
}
