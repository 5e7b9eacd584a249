import { sendNoCookies } from '@/platform/requests/sendNoCookies'
import { hasScreen } from '../screens/renderScreen'
import { Services } from './Services'

let running: Services | undefined

/**
 * One set for as long as the phone keeps the app's code, whoever comes first: a car that wants to be served, or a window.
 * Android may end the window and make another one, and a second set would play and listen beside the first.
 */
export function runningServices(): Services {
  sendNoCookies()
  running ??= new Services(hasScreen)
  return running
}

/** After a start that has failed nothing of it is used again. */
export function newServices(): Services {
  running = undefined
  return runningServices()
}
