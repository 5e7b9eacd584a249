import { afterEach } from 'vitest'
import { World } from './world'

afterEach(() => World.endJourney())
