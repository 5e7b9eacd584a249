import { makeAutoObservable, when } from 'mobx'
import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { seconds } from '@/core/time/durations'
import { type Link, parseLink } from '@/navigation/links/parseLink'
import { searchLocation } from '@/navigation/links/searchPlace'
import { locationOf } from '@/navigation/location'
import type { Router } from '@/navigation/Router'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { isWithoutPage, PageError } from '@/ui/webPage/PageError'
import type { ShownPage, WebPageControls } from '@/ui/webPage/WebPageProps'
import { type BackWay, backWay, fallbackLocation } from '../rules/backWays'
import { flagged } from '../rules/decideNavigation'
import { decideStart } from '../rules/decideStart'
import {
  isAccountActivationUrl,
  isCmsParentRedirect,
  isConfigureMyDataUrl,
  isNewspaperHome,
  isRecargaUrl,
  isSpecialsHome,
} from '../rules/sitePages'
import { atSiteOrigin, hasSiteSession, isSiteFront } from '../rules/WebHosts'
import type { WebServices } from '../WebScope'
import { Circles } from './Circles'
import { NavigationMetrics } from './NavigationMetrics'
import { OwnDataRetry } from './OwnDataRetry'
import { PageLinks } from './PageLinks'
import { PageWait } from './PageWait'
import { type PageFeature, reportPageError } from './reportPageError'
import { thisDevice } from './thisDevice'

export interface BrowsedPageOptions {
  address: string
  /** Who opened the page, and where its way back leads when that is not the page below. */
  origin?: string
  backPolicy?: string
  /** What the screen is called in measurements and reports. */
  screen?: { name: string; class: string; feature: PageFeature }
  /** Whether a link that the reader taps stays in this view. */
  opensHere?: (address: string) => boolean
  /** The reader is in this screen already, and only sees more of it: nothing has been opened. */
  isContinued?: boolean
}

const inAppBrowser = {
  name: 'Render_Web_View',
  class: 'RenderWebView',
  feature: 'render_webview',
} as const

export interface Surroundings {
  services: WebServices
  router: Pick<Router, 'push' | 'replace' | 'back' | 'canGoBack'>
  view: { readonly current: WebPageControls | null }
  /** A sentence for the reader, mostly about what can't be done. */
  say: (text: string, isError?: boolean) => void
}

/** What the reader has before them. What belongs to one state can't outlive it. */
type State =
  | { readonly is: 'preparing' }
  /** The site learns who reads, on its front page, which stays covered. `next` is what the reader asked for. */
  | { readonly is: 'greeting'; readonly next: string }
  /** Nothing is there yet. */
  | { readonly is: 'asked'; readonly isSlow: boolean }
  | { readonly is: 'shown' }
  /** What is said of it stays while it is tried again. */
  | { readonly is: 'failed'; readonly error: PageError; readonly isTried: boolean }
  /** The reader is on the way elsewhere. */
  | { readonly is: 'left' }

const longestFilling = 25 * seconds
const warmUpPatience = 1.2 * seconds

/** One screen of the in-app browser: which page is shown, what became of it, and where its links lead. */
export class BrowsedPage {
  private state: State = { is: 'preparing' }
  /** Where the view begins; another number is another view. */
  source: { address: string; referrer?: string } | undefined
  loads = 0
  page: ShownPage
  /** A link was tapped, and what it leads to isn't there yet. */
  isOnTheWay = false
  /** An empty frame is there, and its content is on the way. */
  isFilling = false

  readonly options: Required<BrowsedPageOptions>
  readonly view: Surroundings['view']
  readonly links: PageLinks
  readonly metrics = new NavigationMetrics()
  readonly circles = new Circles()
  /** A flow of the reader's account: its last page would only say that it is done. */
  closeOnFinish: boolean
  /** There is something to come back to. */
  hasBeenShown = false
  /** Each document says so when it can be read, and once more when it is whole: the same address may come again. */
  readyCount = 0
  private seenChanges = 0
  /** The last page that was there. */
  private lastShown: ShownPage | undefined
  /** The page from which the reader has gone back, what they had wanted up to then, and whether another one has come. */
  private backFrom: { address: string; wishes: number; isLeft: boolean } | undefined
  private readonly wait = new PageWait(() => this.leaveToDownload())
  private filling: ReturnType<typeof setTimeout> | undefined
  private readonly ownData = new OwnDataRetry()

  constructor(
    {
      address,
      origin = '',
      backPolicy = '',
      screen = inAppBrowser,
      opensHere = () => !thisDevice.eachPageIsOwn,
      isContinued = false,
    }: BrowsedPageOptions,
    private readonly around: Surroundings,
  ) {
    this.options = {
      address: atSiteOrigin(address, around.services.hosts),
      origin: origin.trim().toLowerCase(),
      backPolicy: backPolicy.trim(),
      screen,
      opensHere,
      isContinued,
    }
    this.view = around.view
    this.links = new PageLinks(this, around)
    this.page = { address: this.options.address, title: '', canGoBack: false }
    const link = parseLink(address)
    this.closeOnFinish =
      link !== undefined && (isAccountActivationUrl(link) || isCmsParentRedirect(link, around.services.hosts))
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** As the screens tell them apart: to them a greeting is a page that isn't there yet. */
  get phase(): Exclude<State['is'], 'greeting'> {
    return this.state.is === 'greeting' ? 'asked' : this.state.is
  }

  get isGreeting(): boolean {
    return this.state.is === 'greeting'
  }

  get error(): PageError | undefined {
    return this.state.is === 'failed' ? this.state.error : undefined
  }

  get isSlow(): boolean {
    return this.state.is === 'asked' && this.state.isSlow
  }

  /** It has failed, and is on its way once more. */
  private get isTried(): boolean {
    return this.state.is === 'failed' && this.state.isTried
  }

  get isLoading(): boolean {
    if (this.phase === 'failed') return this.isTried
    const isToCome = this.phase === 'preparing' || this.phase === 'asked' || this.isOnTheWay
    return isToCome || this.links.isLookingUp || this.isFilling
  }

  /** There is no page any more, nor one before it. */
  get hasEnded(): boolean {
    return !this.isTried && ['redirects', 'ended', 'foreign'].includes(this.error?.kind ?? '')
  }

  /** As the page calls itself, without the paper's name behind it. That of a search may say what its reader looks for. */
  get name(): string {
    const link = parseLink(this.page.address)
    const isSearch = link && searchLocation(link, this.around.services.hosts)
    return isSearch ? '' : this.page.title.replace(/ \| Kovarelo$/, '')
  }

  // The life of a page

  async start() {
    const { services, router } = this.around
    const { address, origin, screen } = this.options
    const { hosts, session, siteSession } = services
    const start = decideStart(address, { hosts, origin, isSignedIn: session.isSignedIn })
    if (start === 'openDocument') return router.replace(locationOf('pdf-viewer-view', { url: address }))
    if (start === 'signIn') return router.replace(locationOf('login'))
    if (start === 'openOutside') void outsideApps.open(address).catch(() => {})
    if (start !== 'show') return this.leave()
    const link = parseLink(address)!
    const search = searchLocation(link, hosts)
    if (search && screen === inAppBrowser) return router.replace(search)

    if (!this.options.isContinued) services.analytics.logScreenView(screen.name, screen.class)
    await siteSession.prepare(address)
    const target = flagged(link, hosts)
    // The profile warms up the reader's pages of the site itself; a partner's kiosk only knows whom the site has greeted.
    // What is still on its way out of sight is taken first: it would go on beside this one.
    const isWarm =
      services.preloader.take(address, session.reader?.uid ?? '') ||
      (origin === 'preferences' && isSiteFront(link, hosts))
    const needsGreeting = !isWarm && hasSiteSession(link, hosts) && !isNewspaperHome(link, hosts)
    if (needsGreeting && (await siteSession.isNewToSite())) this.greet(target)
    else this.show(target)
  }

  /** Somebody has signed in or out, or the site's session came late: the page must know it too. */
  async renew() {
    if (this.phase === 'left' || this.phase === 'preparing') return
    await this.around.services.siteSession.prepare(this.page.address)
    if (this.state.is === 'greeting') this.greet(this.state.next)
    else this.load()
  }

  /** The reader is back on this page: what it says of their account may have changed meanwhile. */
  comeBack() {
    const { siteSession, session } = this.around.services
    if (this.phase === 'shown' && this.seenChanges !== siteSession.accountChanges) this.load()
    if (this.phase === 'asked' && !this.source && !session.isSignedIn) this.leave()
  }

  /** What the site shows only to its readers comes once somebody has signed in; who would rather not finds the page below. */
  askForReader() {
    if (this.phase === 'asked') {
      this.wait.end()
      this.source = undefined
    }
    this.around.router.push(locationOf('login'))
  }

  /** Loads the page anew, also after it has failed. Resolves when it is there, or has failed again. */
  async retry() {
    const { error } = this
    if (error?.kind === 'foreign') return this.links.launch(error.address ?? this.page.address)
    if (!error) return this.load()
    this.circles.leave()
    const { address } = this.page
    // In the same view, if there is one: it knows the steps that have led here.
    if (this.hasEnded) this.load()
    else if (this.isPageUnder) this.view.current?.open(address)
    // The view would load the site's greeting once more, which nobody has asked for.
    else if (this.isUnbegun && this.source?.address !== address)
      this.view.current?.open(address, { replaces: true })
    else this.view.current?.reload()
    this.state = { is: 'failed', error, isTried: true }
    this.wait.forPage(address, this.becomeSlow)
    await when(() => !this.isTried)
  }

  /** In place of a page that is gone. */
  search() {
    this.around.router.replace(locationOf('search-home-view'))
  }

  private load() {
    this.show(this.page.address || this.options.address)
  }

  onStart(page: ShownPage) {
    this.page = page
    if (this.backFrom && this.backFrom.address !== page.address)
      this.backFrom = { ...this.backFrom, isLeft: true }
    if (this.isInCircles()) return
    this.metrics.begin(page.address)
    const link = parseLink(page.address)
    this.isFilling = link !== undefined && isSpecialsHome(link, this.around.services.hosts)
    clearTimeout(this.filling)
    this.filling = setTimeout(this.onWhole, longestFilling)
    if (link && this.isFlowDone(link)) return
    void this.links.tryNativeArticleFallback(page.address)
  }

  /** Some flows end within a frame, and only then lead the whole page on. */
  onFrame(address: string) {
    const link = parseLink(address)
    if (link && isCmsParentRedirect(link, this.around.services.hosts)) this.closeOnFinish = true
  }

  /** The document that is there has changed its own address, as often as it likes. */
  onStep(page: ShownPage) {
    const { address } = this.page
    this.page = page
    // A page that changes without a new document doesn't tell of its links.
    this.backFrom = undefined
    const link = parseLink(page.address)
    if (this.isGreeting || !link || page.address === address || this.isFlowDone(link)) return
    this.links.passBy(link, parseLink(address))
  }

  private isFlowDone(link: Link): boolean {
    const isDone = this.closeOnFinish && isRecargaUrl(link)
    if (isDone) this.endAccountFlow()
    else this.watchOwnData(link)
    return isDone
  }

  onReady() {
    if (this.state.is === 'greeting') return
    this.readyCount++
    this.metrics.ready()
    this.wait.end()
    this.isOnTheWay = false
    this.hasBeenShown = true
    if (this.state.is === 'asked' || this.isTried) this.state = { is: 'shown' }
    if (this.phase === 'shown') this.lastShown = this.page
  }

  onWhole() {
    this.isFilling = false
  }

  onLoad(page: ShownPage) {
    if (this.state.is === 'greeting') return this.endGreeting()
    this.page = page
    this.metrics.loaded()
    this.onReady()
  }

  fail(error: PageError) {
    if (this.state.is === 'greeting') return this.endGreeting()
    if (error.kind === 'status' && !isWithoutPage(error.status!)) return this.tell(error)
    this.wait.end()
    this.state = { is: 'failed', error, isTried: false }
    this.isOnTheWay = false
    if (error.kind !== 'foreign') this.tell(error)
  }

  tell(error: PageError) {
    const { screen, origin } = this.options
    reportPageError(this.around.services.reporter, screen.feature, error, this.page.address, { origin })
  }

  dispose() {
    this.wait.end()
    clearTimeout(this.filling)
    this.ownData.end()
    this.metrics.finish('dispose')
    this.state = { is: 'left' }
  }

  /** The back button: of the screen, and of the phone. */
  goBack() {
    const way = this.wayBack
    this.links.forget()
    if (way.to === 'pageBefore') {
      this.backFrom = { address: this.page.address, wishes: this.links.wishes, isLeft: false }
      if (this.phase === 'failed') {
        this.state = { is: 'asked', isSlow: false }
        // Some views tell of a page only once it answers.
        this.page = this.lastShown ?? this.page
        this.wait.for(this.becomeSlow)
      }
      this.view.current?.goBack()
    } else if (way.to === 'pageUnder') {
      if (this.isTried) this.view.current?.run('stop()')
      this.page = this.lastShown!
      this.state = { is: 'shown' }
    } else if (way.to === 'address') {
      // What lies over a page that has failed goes with its view.
      if (this.phase === 'failed') this.show(way.address)
      else this.view.current?.open(way.address, { replaces: true })
    } else if (way.to === 'location') this.around.router.replace(way.location)
    else this.leave()
  }

  /** The way back is not simply the page below. */
  get leadsElsewhere(): boolean {
    return this.phase !== 'left' && this.wayBack.to !== 'pageBelow'
  }

  /** To the view, the page that has failed never was: it still has whatever came before. */
  private get isUnbegun(): boolean {
    return thisDevice.keepsPageUnderFailure && !this.hasEnded && this.error?.kind !== 'status'
  }

  private get isPageUnder(): boolean {
    return this.isUnbegun && this.lastShown !== undefined
  }

  private get wayBack(): BackWay {
    const { services, router } = this.around
    // The page before has led here again by itself, and would do so time after time.
    const { address, isLeft, wishes } = this.backFrom ?? {}
    const isCaught = isLeft === true && address === this.page.address && wishes === this.links.wishes
    const canGoBack = this.page.canGoBack && !this.hasEnded && !isCaught
    if (this.phase === 'failed' && this.lastShown && this.lastShown.address !== this.page.address) {
      if (this.isPageUnder) return { to: 'pageUnder' }
      // A page that never came has left no step in the view: the one that led to it would be skipped.
      if (!canGoBack) return { to: 'address', address: this.lastShown.address }
    }
    return backWay({
      ...this.options,
      hosts: services.hosts,
      initialAddress: this.options.address,
      address: this.page.address,
      canGoBack,
      hasFollowedLink: this.links.userNavigated,
      isSignedIn: services.session.isSignedIn,
      hasPageBelow: router.canGoBack,
    })
  }

  private watchOwnData(link: Link) {
    const initial = parseLink(this.options.address)
    if (!initial || !isConfigureMyDataUrl(initial) || !this.around.services.session.isSignedIn) return
    this.ownData.pass(link, () =>
      this.view.current?.open(appendWebviewFlag(initial.text), { replaces: true }),
    )
  }

  // How a page comes to be shown

  private show(address: string) {
    if (this.phase === 'left') return
    const { hosts } = this.around.services
    const link = parseLink(address)
    this.source = {
      address,
      // Within a partner's kiosk its own pages are named, as in browsers: a view that is given others forgets its steps.
      referrer: link && hasSiteSession(link, hosts) ? `${hosts.origin}/` : undefined,
    }
    this.loads++
    this.seenChanges = this.around.services.siteSession.accountChanges
    this.state = { is: 'asked', isSlow: false }
    this.circles.leave()
    this.page = { address, title: '', canGoBack: false }
    this.wait.forPage(address, this.becomeSlow)
  }

  private greet(target: string) {
    if (this.phase === 'left') return
    this.show(appendWebviewFlag(`${this.around.services.hosts.origin}/`))
    this.state = { is: 'greeting', next: target }
    // In a view of its own: Android hears no script while the first page is still awaited.
    this.wait.for(() => this.show(target), warmUpPatience)
  }

  endGreeting() {
    if (this.state.is !== 'greeting') return
    const target = this.state.next
    this.state = { is: 'asked', isSlow: false }
    this.page = { address: target, title: '', canGoBack: false }
    this.view.current?.open(target, { replaces: true })
    this.wait.forPage(target, this.becomeSlow)
  }

  private becomeSlow() {
    if (this.state.is === 'asked' || this.isTried) this.state = { is: 'asked', isSlow: true }
  }

  /** The page before stays in sight, and in use, until the next one is there. */
  expectPage(address: string) {
    if (this.phase !== 'shown') return
    this.isOnTheWay = true
    this.wait.forPage(address, () => {
      this.isOnTheWay = false
      this.around.say('La página tarda en responder')
    })
  }

  /** What the reader wanted has led elsewhere: no page is on its way to this view any more. */
  expectNothing() {
    if (!this.isOnTheWay) return
    this.wait.end()
    this.isOnTheWay = false
  }

  private leaveToDownload() {
    this.wait.end()
    this.isOnTheWay = false
    if (this.state.is === 'failed') this.state = { ...this.state, isTried: false }
    this.around.say('El archivo se está descargando', false)
    if (!this.hasBeenShown) this.leave()
  }

  /** The site's last page would only say that it is done. */
  endAccountFlow() {
    if (this.phase === 'left') return
    this.around.services.siteSession.accountChanges++
    const initial = parseLink(this.options.address)
    if (initial && isAccountActivationUrl(initial)) this.around.say('Tu suscripción quedó activa', false)
    this.leave()
  }

  leave() {
    const { router, services } = this.around
    // Another app took its time to open, and the reader has gone back meanwhile.
    if (this.phase === 'left') return
    this.state = { is: 'left' }
    if (router.canGoBack) router.back()
    // The browser's own way back must not lead here again.
    else router.replace(fallbackLocation({ ...this.options, isSignedIn: services.session.isSignedIn }))
  }

  isInCircles(): boolean {
    if (!this.circles.isInThem()) return false
    this.fail(new PageError('redirects', 'The page leads in circles'))
    return true
  }
}
