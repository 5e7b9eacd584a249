import { type Place, placeOf } from '../location'
import { canOpen, home } from '../placeRules'
import { extractBenefitId, extractChallengeId, hasLetterIdSuffix } from './contentIds'
import { embeddedAddress } from './embeddedAddress'
import { isPdfUrl } from './isPdfUrl'
import { bareHost, isClubLink, isOwnSiteUrl, isSiteLoginPage, type OwnSite } from './ownSite'
import { isArticleSlugPath, normalizePlusInUrl, pageTarget } from './pageTarget'
import { type Link, parseLink } from './parseLink'
import { searchLocation } from './searchPlace'
import { isClubBrisalaLink, type NavigationTarget } from './targetLocation'
import { removeTrackingParameters } from './trackingParameters'

export interface LinkMapNeeds {
  site: OwnSite
  /** The bulletin is a section of the home, no longer a screen of its own. */
  isExpressSection(): boolean
  /** Where the entry of the menu leads that an address names. */
  sectionLocation(url: string): string | undefined
}

type Parameters = Readonly<Record<string, string>>
type Screen = (parameters: Parameters, needs: LinkMapNeeds, link: Link) => NavigationTarget
type Rule = (link: Link, parameters: Parameters, needs: LinkMapNeeds) => NavigationTarget | undefined

const elections = 'politica/elecciones-colombia-2026'
const opinion: NavigationTarget = { kind: 'opinion', section: 'opinion' }

/** Pages of the site that have a screen, by their path. */
const screens: Record<string, Screen> = {
  '/': (parameters, { site }, link) => {
    if (isClubBrisalaLink(parameters)) return { kind: 'clubHome', parameters }
    const isMap = /^\/?mapa-interactivo$/i.test(parameters.path?.trim() ?? '')
    if (isMap) return { kind: 'interactiveMap', parameters }
    // The blogs and others with a name below our domain have a front page of their own.
    const isOurs = bareHost(link.host) === site.siteDomain || site.origin.includes(`//${link.host}`)
    return isOurs ? { kind: 'home' } : pageTarget(link)
  },
  '/login': () => ({ kind: 'login' }),
  '/opinion': () => opinion,
  '/kv': (parameters, { isExpressSection }) =>
    isExpressSection()
      ? { kind: 'home', section: 'en-3-minutos', parameters }
      : { kind: 'expressTime', parameters },
  '/videos': (parameters, { isExpressSection }) => ({
    kind: isExpressSection() ? 'expressTime' : 'home',
    parameters,
  }),
  '/zona-usuario/version-impresa': () => ({ kind: 'printVersion' }),
  '/mis-noticias': () => ({ kind: 'myNews', section: 'misnoticias' }),
  '/elecciones-2026': (parameters) => ({ kind: 'home', section: elections, parameters }),
  '/menu-personalizacion': () => ({ kind: 'personalizationMenu' }),
  '/club-beneficios': () => ({ kind: 'clubBeneficiaries' }),
  '/club-beneficio': () => ({ kind: 'clubBeneficiaries' }),
  '/club-brisala': (parameters) => ({ kind: 'clubHome', parameters }),
  '/club-ahorro': () => ({ kind: 'clubSavings' }),
  '/club-perfil': () => ({ kind: 'clubProfile' }),
  '/club-mapa': () => ({ kind: 'clubMap' }),
  '/chatbot': ({ query }) => ({ kind: 'chatbot', chatbotQuery: query }),
  '/playlist': () => ({ kind: 'playlist' }),
}
const sameScreens: Record<string, string> = {
  '/kv+': '/kv',
  '/zona-usuario/club-brisala': '/club-brisala',
  [`/${elections}`]: '/elecciones-2026',
}

/**
 * The one table of which screen a link of ours opens: the first rule that knows an answer decides. Nothing in here
 * waits or asks anybody. An article still has to be looked at: some numbers belong to other pages.
 */
const rules: Rule[] = [
  // The system would give this page back to the app as often as the app sent it to the browser.
  (link, _, { site }) => (isSiteLoginPage(link, site) ? { kind: 'login' } : undefined),

  ({ path }, parameters) => {
    const [, id] = /^\/app\/articulo\/([^/]*)/.exec(path) ?? []
    if (id === undefined) return undefined
    return { kind: 'article', articleId: /^\d+$/.test(id) ? id : undefined, parameters }
  },

  (link, parameters, { site }) => {
    if (!isClubLink(link.text, site)) return undefined
    const challengeId = extractChallengeId(link)
    if (challengeId) return { kind: 'clubChallenge', challengeId, parameters }
    const benefitId = extractBenefitId(link)
    if (benefitId) return { kind: 'clubBenefit', benefitId }
    return link.path.length < 2 && !isClubBrisalaLink(parameters) ? { kind: 'clubHome' } : undefined
  },

  (link, parameters, needs) => {
    const name = normalizePlusInUrl(link.path)
    const known = sameScreens[name] ?? name
    return Object.hasOwn(screens, known) ? screens[known]!(parameters, needs, link) : undefined
  },

  (link, _, { site }) => {
    const url = searchLocation(link, site)
    return url ? { kind: 'place', url } : undefined
  },

  // What the address bar of the app in a browser shows, and its readers send to each other.
  (link, _, needs) => {
    const url = new URL(link.text)
    // Addresses that only the app itself hands over.
    for (const name of ['imageUrl', 'returnUrl']) url.searchParams.delete(name)
    const place = placeOf(url.pathname + url.search)
    return place && placeTarget(place, needs)
  },

  // Before the menu, which has pages of the site for columnists and cartoons.
  ({ path }) => (/^\/opinion/i.test(path) && !isArticleSlugPath(path) ? opinion : undefined),

  ({ text, path }, _, { sectionLocation }) => {
    const url = isPdfUrl(path) ? undefined : sectionLocation(text)
    return url ? { kind: 'place', url } : undefined
  },
]

export function mapLink(link: Link, needs: LinkMapNeeds): NavigationTarget {
  const cleaned = removeTrackingParameters(link)
  const parameters = Object.fromEntries(cleaned.query)
  for (const rule of rules) {
    const target = rule(cleaned, parameters, needs)
    if (target) return target
  }
  // Documents, recipes and specials are opened as received: by its marks the site knows which campaign brought the reader.
  const target = pageTarget(link)
  if (target.kind === 'article') return { ...target, parameters }
  return isPdfUrl(link.path) || hasLetterIdSuffix(link.path) ? target : pageTarget(cleaned)
}

function placeTarget(place: Place, needs: LinkMapNeeds): NavigationTarget {
  const { idArticle, url } = place.params
  // "/index.html" is the front page, not the start of the app.
  if (place.route.name === 'splash' || !canOpen(place, undefined)) return { kind: 'home' }
  if (place.route.name === 'article-detail') return { kind: 'article', articleId: idArticle }
  if (url === undefined) return { kind: 'place', url: place.location }
  // An address within the address comes from outside as well.
  const page = parseLink(embeddedAddress(url, needs.site) ?? '')
  return page && isOwnSiteUrl(page, needs.site) ? pageTarget(page) : { kind: 'place', url: home }
}
