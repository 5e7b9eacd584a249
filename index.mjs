// From its own file: the front door of the package brings all of its parts into the browser build. That file is
// source code with types of its own, so this one stays out of the type check.
import registerRootComponent from 'expo/src/launch/registerRootComponent'
import { App } from '@/app/App'
import { answerCars } from '@/app/start/answerCars'
import { growLines } from '@/platform/textScale/growLines'

growLines()
registerRootComponent(App)
answerCars()
