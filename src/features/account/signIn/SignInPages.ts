import { makeObservable, observable, reaction, runInAction, when } from 'mobx'
import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { seconds } from '@/core/time/durations'
import { homeOrWalkthrough } from '@/navigation/arrival/homeOrWalkthrough'
import type { Place } from '@/navigation/location'
import type { Entry, Router } from '@/navigation/Router'
import type { RouteName } from '@/navigation/routes'
import { wishedLocation } from '@/navigation/screenArguments'

export interface SignInNeeds {
  router: Router
  preferences: Pick<SharedPreferencesService, 'getBool' | 'setBool'>
  isSignedIn: () => boolean
  /** A password is being looked at, or another company's window is open. */
  isAsking: () => boolean
  /** A notification is opening its own target: nothing else may move the reader meanwhile. */
  mayNavigate: (caller: string) => boolean
  /** This build has the page. */
  hasScreen: (name: RouteName) => boolean
  /** The menu as it is for this reader. */
  reloadMenu: () => Promise<void>
}

/** A menu that takes longer comes while the reader is in the app already. */
const menuPatience = 4 * seconds

const isAccountPage = ({ route }: Place) => route.isAccount === true
const isInvitation = ({ route }: Place) => route.name === 'anonymous-user'
const isForGuests = ({ route }: Place) => route.for === 'guests'
/** Of no use to whoever is signed in. */
const isDone = (page: Place) => isAccountPage(page) || isForGuests(page)

/** Leads readers to the sign-in and back to where they were. */
export class SignInPages {
  /** Somebody has signed in, and the app is being made ready for them. */
  isCompleting = false
  /** Somebody has made an account, and will say who they are. */
  private isIntroducing = false

  constructor(private readonly needs: SignInNeeds) {
    makeObservable(this, { isCompleting: observable })
    const { router, isSignedIn, isAsking } = needs
    // Signed in in another tab, or before the reader came back here. At the start there is no page yet.
    reaction(
      () => isSignedIn() && router.stack.slice(-1).some(isForGuests),
      (isOver) => {
        const isUnderWay = isAsking() || this.isCompleting || this.isIntroducing
        if (isOver && !isUnderWay) this.leave()
      },
      { fireImmediately: true },
    )
  }

  /** Resolves when the reader has left the pages of the account, one way or the other. */
  async visit(): Promise<boolean> {
    const { router, isSignedIn, isAsking } = this.needs
    // Two wishes at the same moment need one sign-in.
    if (!isAccountPage(router.current)) router.pushNamed('login')
    const { key } = router.current
    // A notification may lead away from a password that is still being looked at: the wish waits for the outcome.
    await when(() => !router.stack.some((page) => page.key === key) && !isAsking() && !this.isCompleting)
    return isSignedIn()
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

  /**
   * The account is made. Its reader goes on to say who they are, also if they have gone back a step meanwhile, or as soon
   * as they return from a page on top. Whoever has left the sign-in stays where they are.
   */
  async completeRegistration(): Promise<void> {
    const { router } = this.needs
    this.isIntroducing = true
    await when(() => isDone(router.current) || !router.stack.some(isDone))
    this.isIntroducing = false
    if (isDone(router.current)) router.replace('/complete-register')
  }

  private setCompleting(isCompleting: boolean) {
    runInAction(() => {
      this.isCompleting = isCompleting
    })
  }

  /** A new reader chooses what they want to read first of all, unless they came for something else. */
  leaveRegistration() {
    const { origin } = this
    const cameToRegister = !origin || (isInvitation(origin) && wishedLocation(origin) === undefined)
    this.leave(cameToRegister && this.needs.hasScreen('my-news-config') ? '/my-news-config' : undefined)
  }

  private leave(next?: string) {
    const { router } = this.needs
    // Whoever went elsewhere before the answer came stays there.
    router.finish(isDone, isDone(router.current) ? (next ?? this.next) : undefined)
  }

  /** The page that waits below the sign-in; nothing for a reader who came through the front door. */
  private get origin(): Entry | undefined {
    const below = this.needs.router.stack.filter((page) => !isAccountPage(page)).at(-1)
    return below?.route.isEntrance ? undefined : below
  }

  /** Nothing for those who go on where they were. */
  private get next(): string | undefined {
    const { origin } = this
    if (!origin) return homeOrWalkthrough(this.needs.preferences)
    return isInvitation(origin) ? (wishedLocation(origin) ?? '/home-profile') : undefined
  }
}
