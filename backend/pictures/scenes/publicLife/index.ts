/*
 * Gathers the public life drawings into one table, keyed by scene name, so that a caller can find
 * a draw function together with its setting flags.
 */
import type { Scene } from '../Scene'
import { archivePapers } from './archivePapers'
import { ballotBox } from './ballotBox'
import { borderBridge } from './borderBridge'
import { congressChamber } from './congressChamber'
import { courthouse } from './courthouse'
import { flags } from './flags'
import { gavel } from './gavel'
import { marchCrowd } from './marchCrowd'
import { negotiationTable } from './negotiationTable'
import { pressPodium } from './pressPodium'

/**
 * Each entry sets exactly one flag, either indoors or lamps. With satisfies, the compiler checks
 * the entries against Scene but keeps the literal keys, so a wrong scene name still fails at
 * compile time.
 */
export const publicLife = {
  'congress-chamber': { draw: congressChamber, indoors: true },
  courthouse: { draw: courthouse, lamps: true },
  'ballot-box': { draw: ballotBox, indoors: true },
  'press-podium': { draw: pressPodium, indoors: true },
  'negotiation-table': { draw: negotiationTable, indoors: true },
  gavel: { draw: gavel, indoors: true },
  'march-crowd': { draw: marchCrowd, lamps: true },
  'border-bridge': { draw: borderBridge, lamps: true },
  'archive-papers': { draw: archivePapers, indoors: true },
  flags: { draw: flags, lamps: true },
} satisfies Record<string, Scene>
