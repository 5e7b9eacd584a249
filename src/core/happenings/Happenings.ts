import { log } from '@/core/diagnostics/log'

/** Nobody waits for the task; its failure is reported under this name. */
export type RunTask = (name: string, task: () => unknown) => Promise<void>

/** What can happen, and what is told of it. */
export interface Facts {
  /** Somebody has signed in, or out: then all that was theirs must go, and the next reader waits for it. */
  readerChanged: { isSignedIn: boolean }
  /** A reader with an account has come to the front page. */
  readerReturned: { run: RunTask }
  /** Somebody has, for the first time since they read. */
  frontPageOpened: { run: RunTask }
  sectionOpened: { alias: string; title: string }
  /** The reader has put the sections of the front page into an order of their own. */
  sectionsArranged: { titles: string }
  articleOpened: { id: number; title: string; url: string; section: string }
}

export type Happening = keyof Facts
export type Ears = { [Event in Happening]?: (fact: Facts[Event]) => unknown }

/** What happens in the app, for whoever wants to know. Whoever wants something done doesn't tell it here but asks for it. */
export class Happenings {
  private readonly everybody = new Set<Ears>()

  /** Ends with the returned function. */
  listen(ears: Ears): () => void {
    this.everybody.add(ears)
    return () => void this.everybody.delete(ears)
  }

  /** Fulfilled once everybody has dealt with it; never rejects. */
  async tell<Event extends Happening>(event: Event, fact: Facts[Event]): Promise<void> {
    await Promise.all(
      [...this.everybody].map(async (ears) => {
        try {
          await ears[event]?.(fact)
        } catch (error) {
          log.debug(`${event}: somebody could not deal with it: ${error}`)
        }
      }),
    )
  }
}
