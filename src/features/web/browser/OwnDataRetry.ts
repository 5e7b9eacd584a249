import { seconds } from '@/core/time/durations'
import type { Link } from '@/navigation/links/parseLink'
import { isConfigureMyDataUrl, isLoginUrl } from '../rules/sitePages'

const pause = 2 * seconds

/** On the way to a reader's own data the site may stop at its login. By then it knows them: a second try arrives. */
export class OwnDataRetry {
  private timer: ReturnType<typeof setTimeout> | undefined
  private hasTried = false

  /** To be told each page on the way there. */
  pass(page: Link, tryAgain: () => void) {
    if (isConfigureMyDataUrl(page)) this.end()
    else if (isLoginUrl(page) && !this.timer && !this.hasTried)
      this.timer = setTimeout(() => {
        this.hasTried = true
        tryAgain()
      }, pause)
  }

  end() {
    clearTimeout(this.timer)
    this.timer = undefined
  }
}
