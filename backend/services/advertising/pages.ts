import type { Advertiser } from '../../content/advertisers'
import { layout } from '../../server/layout'

export const posterOf = ({ ground, drawing }: Advertiser) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="500" viewBox="0 0 300 250"><rect width="300" height="250" fill="${ground}"/>${drawing}</svg>`

export const companyPage = (advertiser: Advertiser) =>
  layout({
    title: advertiser.company,
    embedded: true,
    body: `<div style="max-width:300px;border-radius:12px;overflow:hidden;height:140px">${posterOf(advertiser)}</div><h1>${advertiser.company}</h1><p class="lead">${advertiser.headline.replace('\n', ' ')}</p><p>Esta empresa no existe, y lo que anuncia tampoco: su publicidad llena los espacios del periódico de muestra.</p>`,
  })
