import { makeAutoObservable, runInAction } from 'mobx'
import { seconds } from '@/core/time/durations'
import { type Link, parseLink } from '@/navigation/links/parseLink'
import { searchLocation } from '@/navigation/links/searchPlace'
import { locationOf } from '@/navigation/location'
import { PageError } from '@/ui/webPage/PageError'
import type { PageRequest } from '@/ui/webPage/WebPageProps'
import { type Browsed, type Decision, decideNavigation } from '../rules/decideNavigation'
import { isRepeatedExternalLaunch, type OutsideOpening } from '../rules/outsideLinks'
import { extractTrailingNumericId } from '../rules/sitePages'
import { markAddress } from '../scripts/markAddress.text'
import { scrollToSection } from '../scripts/scrollToSection.text'
import type { BrowsedPage, Surroundings } from './BrowsedPage'
import { isNativeArticle } from './isNativeArticle'
import { openApp } from './openApp'
import { PictureKeeper } from './PictureKeeper'

/** As long as it takes a page to begin, and more. */
const answerHolds = 8 * seconds

const articleLocation = (idArticle: number) => locationOf('article-detail', { idArticle })

/** Where the links of a browsed page lead: on in its view, to a screen of the app, or out of it. */
export class PageLinks {
  userNavigated = false
  /** Counts what the reader wants: only the last of it is opened. */
  wishes = 0
  /** Which page a form was sent from, by its number. Until the next one is there, it leads on by itself. */
  private sentFrom: number | undefined = undefined
  /** The wish that may be for an article: that is being found out. */
  private lookedUp: number | undefined = undefined
  /** This one was no article that the app can show, or nobody has said so in time. */
  private refused: { id: number; at: number } | undefined = undefined
  private lastLaunch: OutsideOpening | undefined
  private readonly pictures = new PictureKeeper()

  constructor(
    private readonly page: BrowsedPage,
    private readonly around: Surroundings,
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** Where the last link leads isn't known yet. */
  get isLookingUp(): boolean {
    return this.lookedUp === this.wishes
  }

  /** The page wants to go somewhere. True: it may, in this very view. */
  mayOpen(address: string, { isTap, isNewWindow }: PageRequest): boolean {
    const { page } = this
    // Whoever opened a short link wanted to be led on, however long its answer takes.
    const isWanted = isTap || !page.hasBeenShown || page.isOnTheWay || this.isLookingUp
    if (isTap) {
      this.userNavigated = true
      this.wishes++
      page.circles.leave()
    } else if (page.isInCircles()) return false
    const decision = this.decide(address, isWanted)
    const isAnswer = this.sentFrom === page.readyCount
    const isPlace = decision.do === 'show' && [address, decision.address].some(this.isPlaceInPage)
    const mayStay = !isTap || isAnswer || isPlace || page.options.opensHere(address)
    const stays = decision.do === 'show' && mayStay
    const isAsItStands = stays && (decision.address === address || page.circles.isRewriteLoop(address))
    page.metrics.recordNavigationDecision(decision.reason, isAsItStands)
    if (isAsItStands) {
      if (isTap && !isPlace) page.expectPage(address)
      return true
    }
    // Nobody has asked for the front page that only makes the reader known: what it leads to can wait.
    if (page.isGreeting && decision.do !== 'show') page.endGreeting()
    else {
      if (isWanted) page.expectNothing()
      this.follow(decision, stays, !isTap && !isNewWindow)
    }
    return false
  }

  private decide(address: string, isTap: boolean): Decision {
    const decision = decideNavigation({ address, isTap }, this.browsed)
    const isHere = decision.do === 'openArticle' && this.isPlaceInPage(decision.address)
    return isHere ? { ...decision, do: 'show' } : decision
  }

  /** A page's own script tells that the reader has chosen this address, which may be written as in its links. */
  open(written: string) {
    const isWhole = parseLink(written)?.scheme !== ''
    const address = isWhole ? written : new URL(written, this.page.page.address).href
    if (this.mayOpen(address, { isTap: true, isNewWindow: false })) this.page.view.current?.open(address)
  }

  /** The reader sends a form. The answer belongs where the form is, also where links open elsewhere. */
  send(address: string) {
    this.userNavigated = true
    this.wishes++
    this.sentFrom = this.page.readyCount
    this.page.circles.leave()
    this.page.expectPage(address)
  }

  /** The reader has gone another way meanwhile. */
  forget() {
    this.wishes++
  }

  /** A file that the view can't show. */
  download(address: string) {
    this.page.expectNothing()
    if (address.startsWith('data:')) this.open(address)
    else void this.launch(address)
  }

  /** A picture that the page has drawn. False: pages like this one may not hand over any. */
  keepImage(address: string): boolean {
    const decision = decideNavigation({ address, isTap: true }, this.browsed)
    if (decision.do !== 'saveImage') return false
    void this.saveImage(decision.address)
    return true
  }

  async launch(address: string) {
    const at = Date.now()
    if (isRepeatedExternalLaunch(address, at, this.lastLaunch)) return
    this.lastLaunch = { address, at }
    const isOpen = await openApp(address, this.around.services)
    if (!isOpen) this.around.say('Tu dispositivo no tiene una aplicación para abrir este enlace')
    this.leaveEmptyPage()
  }

  /** The page has come to another address by itself: nobody was asked, but what holds for links holds for it. */
  passBy(link: Link, before?: Link) {
    const { page } = this
    const decision = decideNavigation({ address: link.text, isTap: true }, this.browsed)
    if (decision.do === 'close') return page.endAccountFlow()
    if (decision.do === 'signIn') return this.leaveTo(locationOf('login'))
    if (decision.do !== 'show' && decision.do !== 'openArticle') return
    // Also the rules of the debates, under a wrong address: loaded anew they might take it again, time after time.
    if (decision.address !== link.text && !page.circles.isRewriteLoop(link.text))
      page.view.current?.run(markAddress({ address: decision.address }))
    const isOtherArticle = !before || extractTrailingNumericId(link) !== extractTrailingNumericId(before)
    if (isOtherArticle) void this.tryNativeArticleFallback(link.text)
  }

  /** Pages that change without a new document, and forms, come to an article without having been asked about. */
  async tryNativeArticleFallback(address: string) {
    const { page } = this
    const decision = decideNavigation({ address, isTap: true }, this.browsed)
    if (decision.reason === 'external_host_block')
      return page.fail(new PageError('foreign', 'A form has led to another site'))
    const wish = this.wishes
    if (decision.do !== 'openArticle') return
    // It opens as a page because of the answer to just that question, or for want of one.
    const { id = 0, at = 0 } = this.refused ?? {}
    if (id === decision.id && Date.now() - at < answerHolds) return
    if (!(await this.isNativeArticle(decision.id, address))) return
    runInAction(() => {
      const shown = parseLink(page.page.address)
      // Under another page nothing opens, and this one must not step back for it.
      if (wish !== this.wishes) return
      if (page.phase === 'left' || !shown || extractTrailingNumericId(shown) !== `${decision.id}`) return
      this.leaveTo(articleLocation(decision.id))
    })
  }

  /** Behind it waits the page that led there, not the same place once more. */
  private leaveTo(location: string) {
    const { page } = this
    const { canGoBack } = page.page
    page.view.current?.goBack()
    this.goTo(location, page.hasBeenShown && canGoBack)
  }

  /** Only the page of the affinity test may keep pictures, whatever a page says about itself. */
  private get browsed(): Browsed {
    const { services } = this.around
    const { options, page, closeOnFinish } = this.page
    return {
      hosts: services.hosts,
      isSignedIn: services.session.isSignedIn,
      initialAddress: options.address,
      origin: options.origin,
      address: page.address,
      userNavigated: this.userNavigated,
      closeOnFinish,
      savesInlineImages: services.isOn('core_webview_inline_image_download_enabled'),
    }
  }

  private follow(decision: Decision, stays: boolean, replaces: boolean) {
    switch (decision.do) {
      case 'show':
        return this.showPage(decision.address, stays, replaces)
      case 'openArticle':
        return void this.openArticleOrPage(decision.id, decision.address)
      case 'openDocument':
        return this.goTo(locationOf('pdf-viewer-view', { url: decision.address }))
      case 'signIn':
        return this.page.askForReader()
      case 'makeKnown':
        return this.page.phase === 'shown' ? void this.page.renew() : this.leaveEmptyPage()
      case 'openPlace':
        this.leaveEmptyPage()
        return this.around.services.openLink(decision.address)
      case 'openApp':
      case 'openOutside':
        return void this.launch(decision.address)
      case 'saveImage':
        return void this.saveImage(decision.address)
      case 'scrollToSection':
        return this.page.view.current?.run(scrollToSection({ section: decision.section }))
      case 'close':
        return this.page.endAccountFlow()
      case 'refuse':
        this.around.say('Este enlace no se puede abrir')
        return this.leaveEmptyPage()
      case 'nothing':
        return this.leaveEmptyPage()
    }
  }

  /** A page that did nothing but lead elsewhere is not one to come back to. */
  private leaveEmptyPage() {
    if (!this.page.hasBeenShown) this.page.leave()
  }

  private showPage(address: string, stays: boolean, replaces = false) {
    if (!stays) {
      const search = searchLocation(parseLink(address)!, this.around.services.hosts)
      return this.goTo(search ?? locationOf('render-web-view', { url: address }))
    }
    const isPlace = this.isPlaceInPage(address)
    if (!isPlace) this.page.expectPage(address)
    this.page.view.current?.open(address, { replaces: replaces || isPlace })
  }

  /** On top of this page, or in its place when it has nothing to come back to. */
  private goTo(location: string, isOnTop = this.page.hasBeenShown) {
    if (isOnTop) this.around.router.push(location)
    else this.around.router.replace(location)
  }

  private async openArticleOrPage(id: number, address: string) {
    const { page } = this
    const wish = this.wishes
    this.lookedUp = wish
    const isNative = await this.isNativeArticle(id, address)
    runInAction(() => {
      if (page.phase === 'left' || wish !== this.wishes) return
      this.lookedUp = undefined
      // A second tap finds the article on top already.
      if (isNative) return this.goTo(articleLocation(id))
      this.refused = { id, at: Date.now() }
      this.showPage(address, page.options.opensHere(address))
    })
  }

  private isNativeArticle(id: number, address: string): Promise<boolean> {
    return isNativeArticle(id, address, this.around.services)
  }

  private async saveImage(address: string) {
    if (!(await this.pictures.keep(address))) this.around.say('No pudimos guardar esta imagen')
  }

  /** No page comes after a tap on these. */
  private isPlaceInPage(address: string): boolean {
    const [page, place] = address.split('#')
    return place !== undefined && page === this.page.page.address.split('#')[0]
  }
}
