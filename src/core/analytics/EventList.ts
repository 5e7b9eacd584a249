import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { AnalyticsReceiver, EventParameters } from '@/platform/analytics/AnalyticsReceiver'

export interface ToldEvent {
  readonly kind: 'event' | 'property'
  readonly at: number
  readonly name: string
  readonly parameters: EventParameters
  /** The services that have taken it. */
  readonly takenBy: readonly string[]
}

const longest = 200

/** What readers did last, newest first: for developers to watch, and for services that start late. */
export class EventList {
  events: readonly ToldEvent[] = []
  /** A developer wants to see them on the screen. */
  isWatched = false

  constructor() {
    makeObservable(this, { events: observableRef, isWatched: observable, add: action })
  }

  add(kind: ToldEvent['kind'], name: string, parameters: EventParameters): ToldEvent {
    const event = { kind, at: Date.now(), name, parameters, takenBy: observable<string>([]) }
    this.events = [event, ...this.events].slice(0, longest)
    return event
  }

  /** Hands an event over, and notes it. */
  async tell(receiver: AnalyticsReceiver, { kind, name, parameters, takenBy }: ToldEvent) {
    if (kind === 'event') await receiver.logEvent(name, parameters)
    else await receiver.setUserProperty?.(name, String(parameters[name]))
    runInAction(() => (takenBy as string[]).push(receiver.name))
  }
}
