/*
 * Gathers the economy scenes in one table that pairs each name with its drawing function and its
 * flags.
 */
import type { Scene } from '../Scene'
import { banknotesCoins } from './banknotesCoins'
import { chartBars, chartLine } from './charts'
import { containerPort } from './containerPort'
import { factoryLine } from './factoryLine'
import { houseKeys } from './houseKeys'
import { officeDesk } from './officeDesk'
import { oilField } from './oilField'
import { shopCounter } from './shopCounter'
import { supermarket } from './supermarket'

/**
 * Checked with satisfies instead of a type annotation, so each entry must be a valid Scene while
 * the exact names stay known to the compiler. The two charts alone carry oneWay.
 */
export const economy = {
  'container-port': { draw: containerPort, lamps: true },
  'banknotes-coins': { draw: banknotesCoins, indoors: true },
  'shop-counter': { draw: shopCounter, indoors: true },
  'factory-line': { draw: factoryLine, indoors: true },
  'chart-line': { draw: chartLine, indoors: true, oneWay: true },
  'chart-bars': { draw: chartBars, indoors: true, oneWay: true },
  supermarket: { draw: supermarket, indoors: true },
  'office-desk': { draw: officeDesk, indoors: true },
  'house-keys': { draw: houseKeys, indoors: true },
  'oil-field': { draw: oilField, lamps: true },
} satisfies Record<string, Scene>
