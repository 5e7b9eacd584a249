import { runInAction } from 'mobx'
import { afterPatience } from '@/core/async/afterPatience'
import { seconds } from '@/core/time/durations'
import { comesAsFile } from './comesAsFile'

/** After this long without a word of the page, the reader hears that it takes its time. */
const patience = 20 * seconds
/** Most pages have begun by now: what hasn't may be a file. */
const promptness = 3 * seconds

/** The one page that is waited for: the next one takes its place. */
export class PageWait {
  private callOff: (() => void) | undefined
  private fileCheck: ReturnType<typeof setTimeout> | undefined

  constructor(private readonly onFile: () => void) {}

  forPage(address: string, becomeSlow: () => void) {
    this.for(becomeSlow)
    const { callOff } = this
    this.fileCheck = setTimeout(async () => {
      if ((await comesAsFile(address)) && this.callOff === callOff) runInAction(this.onFile)
    }, promptness)
  }

  for(then: () => void, milliseconds = patience) {
    this.end()
    this.callOff = afterPatience(milliseconds, () => runInAction(then))
  }

  end() {
    this.callOff?.()
    clearTimeout(this.fileCheck)
    this.callOff = undefined
  }
}
