import type { EventParameters } from './Told'

const isArticlePage = (parameters: EventParameters) =>
  parameters.articulo_ubicacion_principal === 'Detalle_Articulo'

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
