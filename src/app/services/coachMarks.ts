import { reaction, when } from 'mobx'
import { wait } from '@/core/async/wait'
import { seconds } from '@/core/time/durations'
import { homeTour } from '@/features/menu/hints/homeTour'
import { isListening } from '@/platform/screenReader/isListening'
import { CoachMarks } from '@/ui/coachMarks/CoachMarks'
import { openLayers } from '@/ui/sheets/openLayers'
import type { LateServices } from './LateServices'
import type { Services } from './Services'

/** The one-time hints of all features. */
export function openCoachMarks({ preferences, router }: Services): CoachMarks {
  const coachMarks = new CoachMarks(preferences)
  // Whoever is led elsewhere meanwhile leaves the hint behind.
  reaction(() => router.location, coachMarks.close)
  return coachMarks
}

/** Shows the home to a new reader, once its news stand still. Screen readers name everything there by themselves. */
export async function showHomeAround({ app, coachMarks, notifications }: LateServices): Promise<void> {
  const { router, boardNews, menu } = app
  /** One thing at a time: whoever is being asked something isn't shown around. */
  const isFree = () => router.location === '/home' && notifications.prompts.question === undefined
  while (!isListening() && !coachMarks.wasShown(homeTour(menu.hasExpressVideo))) {
    await when(() => isFree() && boardNews.lastUpdate !== undefined)
    await wait(1 * seconds)
    if (isFree() && openLayers.count === 0) coachMarks.start(homeTour(menu.hasExpressVideo))
  }
}
