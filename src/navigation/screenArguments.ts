import type { Environment } from '@/core/config/environment'
import { isJsonObject } from '@/core/text/json'
import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { embeddedAddress } from './links/embeddedAddress'
import type { OwnSite } from './links/ownSite'
import { placeOf } from './location'
import type { Entry } from './Router'

/** What the screens read from their page: its address, and what was handed over beside it. */

type Page = Pick<Entry, 'params' | 'query' | 'extra'>
type IsA<T> = (value: unknown) => value is T

const extraMap = ({ extra }: Page) => (isJsonObject(extra) ? extra : {})

/** Only the exact text "true" turns a flag on. */
const flag = ({ query }: Page, name: string) => query[name] === 'true'

const filledText = (value: unknown) => (typeof value === 'string' && value.trim() !== '' ? value : undefined)

function wholeNumber(value: unknown): number | undefined {
  if (typeof value === 'number') return Number.isInteger(value) ? value : undefined
  return typeof value === 'string' && /^[+-]?\d+$/.test(value) ? Number(value) : undefined
}

/** The text that one account screen hands to the next: an e-mail, or the link to a page. */
export function accountText({ extra }: Page): string {
  return typeof extra === 'string' ? extra : ''
}

/** What a guest came for and finds after the sign-in; nothing when they were only invited. */
export function wishedLocation({ query }: Page): string | undefined {
  const place = placeOf(query.next ?? '')
  return place?.route.for === 'readers' ? place.location : undefined
}

export function newsConfigArguments(page: Page) {
  return { isUpdateConfig: flag(page, 'isUpdateConfig'), isOpenProfile: flag(page, 'isOpenProfile') }
}

/** `isArticle` recognises the record that shows while the whole article loads. */
export function articleArguments<Article>(page: Page, isArticle: IsA<Article>) {
  const { article } = extraMap(page)
  return {
    id: Number(page.params.idArticle),
    isFromExpress: flag(page, 'isFromExpress'),
    isFromSearch: flag(page, 'isFromSearch'),
    isFromSubSection: flag(page, 'isFromSubSection'),
    isFromDeepLink: flag(page, 'isFromDeepLink'),
    isFromPush: flag(page, 'isFromPush'),
    imageUrl: page.query.imageUrl || undefined,
    returnUrl: page.query.returnUrl,
    returnSection: page.query.returnSection,
    initialArticle: isArticle(article) ? article : undefined,
  }
}

/** The web page or document that the address names; nothing when it may not be opened. */
export function embeddedPage({ params }: Page, site: Pick<OwnSite, 'origin'>): string | undefined {
  return embeddedAddress(params.url ?? '', site)
}

/** How a web page is framed. */
export function webViewArguments(page: Page) {
  const { title, appBarTitle, origin, backPolicy, sectionId } = extraMap(page)
  return {
    title: typeof page.extra === 'string' ? page.extra : (filledText(title) ?? filledText(appBarTitle)),
    origin: filledText(origin)?.trim(),
    backPolicy: filledText(backPolicy)?.trim(),
    sectionId: wholeNumber(sectionId),
  }
}

/** The games are a page of the site. */
export function gamesAddress({ apiUrl }: Pick<Environment, 'apiUrl'>): string {
  return appendWebviewFlag(`${apiUrl}juegos-mentales`)
}

export function clubHomeArguments(page: Page) {
  return { showClubForm: flag(page, 'showClubForm') }
}

/** A task of the club that was chosen there. Links and notifications hand nothing over. */
export const isFromClub = (page: Page) => extraMap(page).isFromClub === true

export function boardVideosArguments<Item>(page: Page, isItem: IsA<Item>) {
  const { videos, startIndex, analyticsBoardLocation, analyticsArticleBoardLocation } = extraMap(page)
  return {
    videos: Array.isArray(videos) ? videos.filter(isItem) : [],
    startIndex: wholeNumber(startIndex) ?? 0,
    analyticsBoardLocation: filledText(analyticsBoardLocation)?.trim(),
    analyticsArticleBoardLocation: filledText(analyticsArticleBoardLocation)?.trim(),
  }
}

/** The id of a benefit or a saved article. */
export function pageId({ params }: Page): number {
  return Number(params.idBenefit ?? params.idArticle)
}

export function chatbotQuestion({ query }: Page): string | undefined {
  return query.query
}

/** The earlier question that the reader has chosen. */
export function chatbotTarget(page: Page): string | undefined {
  return filledText(extraMap(page).targetItemId)
}
