import { sandboxOf } from '../../../../src/ui/webPage/frameRules'
import { articleDetail } from '../../../edition/articleDetail'
import { escapeHtml } from '../../../server/layout'
import type { SitePage, SiteRequest } from '../SitePage'
import { blockHtml } from './blockHtml'

/** "/economia/empresas/el-titular-3500012" and "/articulo/3500012": only the number at the end counts. */
export function articlePage({ path, press, debates }: SiteRequest): SitePage | undefined {
  const id = Number(/(?:-|\/articulo\/)(\d{4,})\/?$/.exec(path)?.[1] ?? Number.NaN)
  const data = articleDetail(id, press)?.data
  if (!data) return undefined
  const parts = data.content.map((block) => blockHtml(block, press.addresses)).join('')
  const debate = debates.replace('{article}', String(id))
  return {
    title: data.title,
    body: `<article><p class="soft">${escapeHtml(data.category)}</p>${parts}<p class="soft">${escapeHtml(String(data.author))}</p></article><iframe id="debate" src="${escapeHtml(debate)}" sandbox="${sandboxOf('debate', true)}" title="Comentarios" loading="lazy" style="width:calc(100% + 40px);margin:24px -20px 0;height:480px;border:0"></iframe>`,
    // The app looks here for the debate that belongs to the page.
    script: `var debate={shortname: 'kovarelo'};var identifier=function(id){return id === ${id} ? "kv-${id}" : ""};addEventListener('message',function(event){var said=event.data||{};var height=said.debateHeight||(said.type==='embed-size'&&said.height);if(height>0)document.querySelectorAll('iframe').forEach(function(frame){if(event.source===frame.contentWindow)frame.style.height=Math.min(height,20000)+'px'})})`,
  }
}
