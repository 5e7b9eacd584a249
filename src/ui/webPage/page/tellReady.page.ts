import { tellApp } from './callHandler'
import { whenReady } from './whenReady'

/** Phones tell when the last picture is there, not when the reader can begin to read. */
export default function tellReady(): void {
  whenReady(() => tellApp('pageIsReadable'))
}
