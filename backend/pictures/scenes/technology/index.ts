/*
 * Registers the technology scenes by key, pairing each draw function with its flags; satisfies
 * checks every entry against Scene while keeping the exact keys in the type.
 */
import type { Scene } from '../Scene'
import { laptopCode } from './laptopCode'
import { robotArm } from './robotArm'
import { serverRoom } from './serverRoom'
import { smartphone } from './smartphone'
import { videogame } from './videogame'

export const technology = {
  smartphone: { draw: smartphone, indoors: true, oneWay: true },
  'server-room': { draw: serverRoom, indoors: true },
  'robot-arm': { draw: robotArm, indoors: true },
  videogame: { draw: videogame, indoors: true },
  'laptop-code': { draw: laptopCode, indoors: true, oneWay: true },
} satisfies Record<string, Scene>
