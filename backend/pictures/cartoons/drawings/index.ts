/*
 * Maps each cartoon's name to the function that draws it; drawCartoon looks the name up and calls
 * the entry with a newly seeded Pen.
 */
import type { Cartoon } from '../../../content/types'
import type { Pen } from '../Pen'
import { chairGame } from './chairGame'
import { giantBill } from './giantBill'
import { longQueue } from './longQueue'
import { phoneZombie } from './phoneZombie'
import { piggyBank } from './piggyBank'
import { pothole } from './pothole'
import { twoMenBench } from './twoMenBench'
import { umbrella } from './umbrella'

/**
 * The Record type makes a name without an entry a compile error.
 */
export const drawings: Record<Cartoon['drawing'], (pen: Pen) => string> = {
  'two-men-bench': twoMenBench,
  'giant-bill': giantBill,
  pothole,
  'phone-zombie': phoneZombie,
  umbrella,
  'long-queue': longQueue,
  'chair-game': chairGame,
  'piggy-bank': piggyBank,
}
