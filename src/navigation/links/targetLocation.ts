import { locationOf } from '../location'
import { home } from '../placeRules'
import { isPdfUrl } from './isPdfUrl'

type NavigationTargetKind =
  | 'home'
  | 'article'
  | 'webView'
  | 'interactiveMap'
  | 'clubBenefit'
  | 'clubChallenge'
  | 'expressTime'
  | 'printVersion'
  | 'myNews'
  | 'personalizationMenu'
  | 'clubHome'
  | 'clubBeneficiaries'
  | 'clubSavings'
  | 'clubProfile'
  | 'clubMap'
  | 'chatbot'
  | 'playlist'
  | 'login'
  | 'opinion'
  /** Any other screen, by its location. */
  | 'place'

/** What a link or a notification asks for. */
export interface NavigationTarget {
  kind: NavigationTargetKind
  articleId?: string
  benefitId?: string
  challengeId?: string
  section?: string
  chatbotQuery?: string
  url?: string
  /** The link's query. */
  parameters?: Readonly<Record<string, string>>
}

/** The link asks for the club's sign-up form. */
export function isClubBrisalaLink(parameters: Readonly<Record<string, string>> = {}): boolean {
  const mark = parameters['club-brisala']
  return mark !== undefined && (mark === '' || mark.toLowerCase() === 'true')
}

/** Blanks and "/" stay readable; what would end or split the value doesn't. */
const queryText = (text: string) => text.replace(/[%&#+]/g, encodeURIComponent)

/** Where a page or a document is shown as it is. */
export const webRoute = (url: string) =>
  locationOf(isPdfUrl(url) ? 'pdf-viewer-view' : 'render-web-view', { url })

const locations: Record<NavigationTargetKind, (target: NavigationTarget) => string> = {
  home: ({ section }) => (section ? `${home}?section=${queryText(section)}` : home),
  article: ({ articleId, parameters = {} }) =>
    articleId
      ? locationOf(
          'article-detail',
          { idArticle: articleId },
          {
            isFromExpress: parameters.isFromExpress ?? 'false',
            isFromSearch: parameters.isFromSearch ?? 'false',
            isFromDeepLink: true,
          },
        )
      : home,
  webView: ({ url }) => (url ? webRoute(url) : home),
  interactiveMap: () => '/home-interactive-map',
  clubBenefit: ({ benefitId = '' }) => `/detail-benefit-view/${encodeURIComponent(benefitId)}`,
  clubChallenge: ({ challengeId = '' }) => `/detail-challenge-view/${encodeURIComponent(challengeId)}`,
  expressTime: () => '/home-express',
  printVersion: () => '/print-version',
  myNews: () => '/home?section=misnoticias',
  personalizationMenu: () => '/home?openPersonalization=true',
  clubHome: ({ parameters }) =>
    isClubBrisalaLink(parameters) ? '/home-club?showClubForm=true' : '/home-club',
  clubBeneficiaries: () => '/club-beneficiaries',
  clubSavings: () => '/club-savings',
  clubProfile: () => '/club-profile',
  clubMap: () => '/nearby-benefits-view',
  chatbot: ({ chatbotQuery }) => (chatbotQuery ? `/chatbot?query=${queryText(chatbotQuery)}` : '/chatbot'),
  playlist: () => '/playlist',
  login: () => '/login',
  opinion: () => '/home?section=opinion',
  place: ({ url = home }) => url,
}

/** The location that shows what a target asks for; the home when the target lacks its id or address. */
export function buildHomeOrDetailLocation(target: NavigationTarget): string {
  return locations[target.kind](target)
}
