import { makeObservable, observable, runInAction, when } from 'mobx'
import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { seconds } from '@/core/time/durations'
import type { Entry, Router } from '@/navigation/Router'
import type { RouteName } from '@/navigation/routes'

interface Needs {
  router: Router
  preferences: Pick<SharedPreferencesService, 'getBool' | 'setBool'>
  isSignedIn: () => boolean
  /** A notification is opening its own target: nothing else may move the reader meanwhile. */
  mayNavigate: (caller: string) => boolean
  /** This build has the page. */
  hasScreen: (name: RouteName) => boolean
  /** The menu as it is for this reader. */
  reloadMenu: () => Promise<void>
}

/** A menu that takes longer comes while the reader is in the app already. */
const menuPatience = 4 * seconds

const isAccountPage = ({ route }: Entry) => route.isAccount === true

/** Leads readers to the sign-in and back to where they were. */
export class SignInPages {
  /** Somebody has signed in, and the app is being made ready for them. */
  isCompleting = false

  constructor(private readonly needs: Needs) {
    makeObservable(this, { isCompleting: observable })
  }

  /** Resolves when the reader has left the pages of the account, one way or the other. */
  async visit(): Promise<boolean> {
    const { router, isSignedIn } = this.needs
    // Two wishes at the same moment need one sign-in.
    if (!router.stack.some(isAccountPage)) router.pushNamed('login')
    await when(() => !router.stack.some(isAccountPage))
    return isSignedIn()
  }

  /** The page that waits below the sign-in; nothing for a reader who came through the front door. */
  get origin(): Entry | undefined {
    const { stack } = this.needs.router
    const below = stack[stack.findIndex(isAccountPage) - 1]
    return below && !below.route.isEntrance ? below : undefined
  }

  /** After a sign-in; `loginTag` names the way that it took. */
  async completeLogin(loginTag: string): Promise<void> {
    const { preferences, reloadMenu, mayNavigate } = this.needs
    if (this.isCompleting) return
    this.setCompleting(true)
    try {
      await within(menuPatience, reloadMenu()).catch((error) => log.debug(`${loginTag}: ${error}`))
      if (mayNavigate(loginTag)) this.leave()
      else log.debug(`${loginTag}: 🛡️ Navegación protegida por notificación - saltando navegación automática`)
      void preferences.setBool('isLoggedInCB', true)
    } finally {
      this.setCompleting(false)
    }
  }

  private setCompleting(isCompleting: boolean) {
    runInAction(() => {
      this.isCompleting = isCompleting
    })
  }

  /** A new reader chooses what they want to read first of all, unless they came for something else. */
  leaveRegistration() {
    const { router, hasScreen } = this.needs
    if (!this.origin && hasScreen('my-news-config')) router.goNamed('my-news-config')
    else this.leave()
  }

  leave() {
    const { router } = this.needs
    const { origin } = this
    // Whoever went elsewhere before the answer came stays there.
    if (!router.stack.some(isAccountPage)) return
    if (!origin) this.goHomeOrWalkthrough()
    // The invitation to sign in has done its work: the profile takes its place.
    else if (origin.route.name === 'anonymous-user') router.goNamed('home-profile')
    else router.returnTo(origin)
  }

  /** Whoever signs in on a device for the first time is shown around. */
  private goHomeOrWalkthrough() {
    const { router, preferences } = this.needs
    if (preferences.getBool('isFirstLogin')) return router.goNamed('home')
    void preferences.setBool('isFirstLogin', true)
    router.goNamed('walkthrough')
  }
}
