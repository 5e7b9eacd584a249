import type { EventParameters } from './Told'

/** A film of an article's text names its board as well: it is no article. */
const isArticlePage = ({ articulo_ubicacion_principal, Articulo_Board }: EventParameters) =>
  articulo_ubicacion_principal === 'Detalle_Articulo' && Articulo_Board === undefined

/** What campaigns call an event that Firebase counts as well; nothing for those that they don't hear. */
const inOtherWords: Readonly<Record<string, (parameters: EventParameters) => string | false>> = {
  login: () => 'login_success',
  sign_up: () => 'sign_up_success',
  save_news: (parameters) => isArticlePage(parameters) && 'article_saved',
  share: (parameters) => isArticlePage(parameters) && 'article_shared',
}

export function campaignNameOf(event: string, parameters: EventParameters): string | undefined {
  return (Object.hasOwn(inOtherWords, event) && inOtherWords[event]!(parameters)) || undefined
}
