import type { Advertiser } from '../../content/advertisers'
import { drawPoster } from '../../pictures/drawPoster'
import { layout } from '../../server/layout'

export const companyPage = (advertiser: Advertiser) =>
  layout({
    title: advertiser.company,
    embedded: true,
    body: `<div style="max-width:300px;border-radius:12px;overflow:hidden;height:140px">${drawPoster(advertiser)}</div><h1>${advertiser.company}</h1><p class="lead">${advertiser.headline.replace('\n', ' ')}</p><p>Esta empresa no existe, y lo que anuncia tampoco: su publicidad llena los espacios del periódico de muestra.</p>`,
  })
