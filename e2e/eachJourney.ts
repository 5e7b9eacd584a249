import { afterEach } from 'vitest'
import { World } from './world'

afterEach(({ task }) => World.endJourney(task.result?.state === 'fail'))
