import { congressResults } from '../rules/sitePages'
import { affinitySteps } from '../scripts/affinitySteps.text'
import { debateLinks } from '../scripts/debateLinks.text'
import { findComments } from '../scripts/findComments.text'
import { installBridge } from '../scripts/installBridge.text'
import { keepAtTop } from '../scripts/keepAtTop.text'
import { laterWindow } from '../scripts/laterWindow.text'
import { opinionPages } from '../scripts/opinionPages.text'
import { quietMedia } from '../scripts/quietMedia.text'
import { siteReader } from '../scripts/siteReader.text'
import { specialsPage } from '../scripts/specialsPage.text'
import { steadyText } from '../scripts/steadyText.text'
import { tellWhole } from '../scripts/tellWhole.text'
import { webAnalytics } from '../scripts/webAnalytics.text'
import type { WebServices } from '../WebScope'
import { ownImages } from './ownImages'

/** Scripts run in every page that a view comes to: some are only for those below a path. */
const onlyOn = (path: RegExp, ...scripts: string[]) =>
  `if(${path}.test(location.pathname)){${scripts.join('\n')}}`

const specials = /^\/especiales\/?$/

type Needs = Pick<WebServices, 'hosts' | 'isOn'>

/** What every page of the site gets inside the app. */
export function basicScripts({ isOn }: Needs): string[] {
  const alsoSteps = isOn('core_webview_navigation_scroll_reset_enabled')
  return [
    installBridge(),
    webAnalytics(),
    laterWindow(),
    findComments(),
    keepAtTop({ alsoSteps }),
    // Links lead to it from all of them, and each waits for its content.
    onlyOn(specials, tellWhole()),
  ]
}

/** For the in-app browser, which comes to all of them. */
export function browserScripts(needs: Needs, origin = ''): string[] {
  const { hosts, isOn } = needs
  const images = isOn('core_webview_inline_image_download_enabled') ? ownImages : []
  const opinion = { paperName: 'kovarelo' }
  return [
    ...basicScripts(needs),
    quietMedia({ side: 'left' }),
    siteReader(),
    onlyOn(specials, specialsPage(hosts)),
    onlyOn(
      /^\/opinion\/(editorial|columnistas|caricaturas)\/?$/,
      opinionPages({ ...opinion, hidesHeader: true }),
    ),
    // The letters, and each single piece, keep what stands above their heading: it may be the cartoon.
    onlyOn(
      /^\/opinion\/(cartas\b|(editorial|columnistas|caricaturas)\/.)/,
      opinionPages({ ...opinion, hidesHeader: false }),
    ),
    onlyOn(congressResults, steadyText()),
    onlyOn(/^\/elecciones-colombia-2026\/afinidad-electoral\b/, affinitySteps(), ...images),
    ...(origin === 'article_comments' ? [debateLinks()] : []),
  ]
}
