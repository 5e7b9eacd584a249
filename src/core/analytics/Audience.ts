import { redactForReport } from '@/core/diagnostics/secrets/redact'
import { campaignNameOf } from './campaignWords'
import type { ReaderContext } from './ReaderContext'
import { clubSegmentName, clubUserSegment } from './reader/clubTypes'
import { analyticsUserType } from './reader/readerTypes'
import { openingOf, reportedName } from './screenNames'
import type { ClarityService } from './services/ClarityService'
import type { CleverTapService } from './services/CleverTapService'
import type { FirebaseAnalytics } from './services/FirebaseAnalytics'
import type { MarfeelService } from './services/MarfeelService'
import type { PermutiveService } from './services/PermutiveService'
import type { EventParameters, Screen, Told } from './Told'
import type { TagsService } from './tags/TagsService'
import type { UserBehaviorTagManager } from './tags/UserBehaviorTagManager'

/** Those that a build has no keys for are missing. */
export interface AudienceServices {
  reader: Pick<ReaderContext, 'ensureUserContext' | 'contradict'>
  firebase: FirebaseAnalytics
  cleverTap: CleverTapService | undefined
  marfeel: MarfeelService
  clarity: ClarityService | undefined
  permutive: PermutiveService | undefined
  /** The reader's number with the subscriptions; empty without one. */
  pianoUserId: () => string
  usage: UserBehaviorTagManager
  tags: Pick<TagsService, 'sendTags'>
}

type Heard<Kind extends Told['kind']> = Extract<Told, { kind: Kind }>

/** Who wants to hear what screens tell, and in which words. */
export class Audience {
  constructor(private readonly services: AudienceServices) {}

  hear = (told: Told) => {
    if (isView(told))
      this.services.reader.ensureUserContext()
      // biome-ignore lint/suspicious/noExplicitAny: each kind has its own method
    ;(this[told.kind] as (told: any) => void)(told)
  }

  private event({ name, parameters, at }: Heard<'event'>) {
    const { firebase, cleverTap } = this.services
    const told = withoutSecrets(parameters)
    void firebase.logEvent(name, this.withReader(told))
    const campaignName = campaignNameOf(name, parameters)
    if (campaignName) cleverTap?.recordEvent(campaignName, told, at)
  }

  /** Under the page's own name for it, which may be one of those that campaigns begin with. */
  private siteEvent({ name, parameters }: Heard<'siteEvent'>) {
    void this.services.firebase.logEvent(name, this.withReader(withoutSecrets(parameters)))
  }

  private campaign({ name, parameters, at }: Heard<'campaign'>) {
    this.services.cleverTap?.recordEvent(name, withoutSecrets(parameters), at)
  }

  private screen({ screen, at }: Heard<'screen'>) {
    const { firebase, cleverTap, permutive } = this.services
    const view = this.withReader({
      ...viewOf(screen, reportedName(screen)),
      ...withoutSecrets(screen.about ?? {}),
    })
    void firebase.logEvent('screen_view', view)
    void permutive?.trackPageView(screen.name, screen.screenClass)
    cleverTap?.recordEvent('screen_view', view, at)
    const opening = openingOf(screen)
    const section = opening === 'section_viewed' && { section_name: reportedName(screen) }
    if (opening) cleverTap?.recordEvent(opening, { ...view, ...section }, at)
  }

  private article({ screen, parameters, at }: Heard<'article'>) {
    const { firebase, cleverTap } = this.services
    const told = withoutSecrets(parameters)
    void firebase.logEvent('screen_view', { ...viewOf(screen, screen.name), ...told })
    cleverTap?.recordEvent('article_viewed', told, at)
  }

  /** Whoever sorts readers by what they open knows other pages by their screens. */
  private page({ title, url }: Heard<'page'>) {
    const { marfeel, clarity, permutive } = this.services
    // Without its name a film would be any of the platform's.
    const address = redactForReport(url) + partOfQuery(url, /^v$/)
    void marfeel.trackUrl(address)
    clarity?.trackScreenUrl(address)
    if (title) void permutive?.trackPageView(title, address)
  }

  private landing({ url }: Heard<'landing'>) {
    const { marfeel, clarity } = this.services
    const address = redactForReport(url)
    void marfeel.trackLandingUrl(address + partOfQuery(url, /^utm_/))
    clarity?.trackScreenUrl(address)
  }

  /** Pages of the site tell them too, in words of their own. */
  private property({ name, value }: Heard<'property'>) {
    const { firebase, reader, tags } = this.services
    const isOfReader = Object.hasOwn(readerWords, name)
    const text = isOfReader ? readerWords[name]!(value) : redactForReport(value)
    void firebase.setUserProperty(name, text)
    if (name in clubWords) void tags.sendTags({ [name]: text })
    if (isOfReader) reader.contradict(name === 'tipo_Usuario' ? text : undefined)
  }

  private profile({ properties }: Heard<'profile'>) {
    this.services.cleverTap?.pushProfileFragment(properties)
  }

  private usage({ feature, atLeast, at }: Heard<'usage'>) {
    const { usage } = this.services
    if (atLeast === undefined) usage.recordUsage(feature, at)
    else usage.ensureUsage(feature, at, atLeast)
  }

  private withReader(parameters: EventParameters): EventParameters {
    const id = this.services.pianoUserId()
    return id ? { Piano_User_ID: id, ...parameters } : parameters
  }
}

/** Films count as screens under a name of their own. */
const isView = (told: Told) =>
  told.kind === 'screen' || told.kind === 'article' || (told.kind === 'event' && told.name === 'screen_view')

const clubWords = { tipo_Usuario_Club: clubUserSegment, tipo_Segmento_Club: clubSegmentName }
const readerWords: Readonly<Record<string, (value: string) => string>> = {
  tipo_Usuario: analyticsUserType,
  ...clubWords,
}

const viewOf = ({ screenClass }: Screen, name: string) => ({ screen_name: name, screen_class: screenClass })

/** What the newspaper itself has written and published: "La clave: ahorrar agua" gives away no password. */
const published = /^(?:Articulo_(?:Titulo|Tags_SEO)|(?:article_)?title|item_name|benefit_(?:name|brand))$/

/** Whatever a reader has typed, or an address carries along. */
const withoutSecrets = (parameters: EventParameters): EventParameters =>
  Object.fromEntries(
    Object.entries(parameters).map(([name, value]) => [
      name,
      typeof value === 'string' && !published.test(name) ? redactForReport(value) : value,
    ]),
  )

/** All that may stay of the query of an address: the rest may hold tokens. */
function partOfQuery(url: string, kept: RegExp): string {
  const entries = [...new URLSearchParams(/\?([^#]*)/.exec(url)?.[1])]
  const told = entries.filter(([name]) => kept.test(name))
  const query = new URLSearchParams(told.map(([name, value]) => [name, redactForReport(value)]))
  return told.length > 0 ? `?${query}` : ''
}
