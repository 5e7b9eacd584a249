/*
 * Merges the themed scene groups into a single lookup from scene name to scene.
 */
import type { SceneName } from '../../content/types'
import { city } from './city'
import { country } from './country'
import { culture } from './culture'
import { economy } from './economy'
import { life } from './life'
import { maps } from './maps'
import { publicLife } from './publicLife'
import type { Scene } from './Scene'
import { science } from './science'
import { shops } from './shops'
import { sport } from './sport'
import { technology } from './technology'
import { waterside } from './waterside'

/**
 * The Record type makes a missing SceneName a compile error. If two groups shared a key, the later
 * spread would win.
 */
export const scenes: Record<SceneName, Scene> = {
  ...city,
  ...country,
  ...waterside,
  ...publicLife,
  ...economy,
  ...life,
  ...science,
  ...culture,
  ...sport,
  ...technology,
  ...maps,
  ...shops,
}
