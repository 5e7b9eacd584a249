import { z } from 'zod'
import { type Advertiser, advertisers } from '../../content/advertisers'
import { Addresses } from '../../edition/Addresses'
import { pictureSizes } from '../../edition/pictureSizes'
import type { Service } from '../../server/Newsroom'
import { Refusal } from '../../server/Refusal'
import { originOf, strangersOrigin } from '../../server/Server'
import { companyPage } from './pages'

/** The slots of the app, so that none shows what another one on the same page shows. */
const units = ['portada', 'seccion', 'articulo'].flatMap((page) =>
  [1, 2, 3, 4].map((slot) => `${page}-${slot}`),
)
const hour = 3_600_000

/** Advertising for those who read without a maker's banners. Another one stands in each slot every hour. */
export const advertising: Service = async (server, newsroom) => {
  const asked = z.object({ unit: z.string() })
  server.get('/', { schema: { querystring: asked } }, async (request) => {
    const slot = units.indexOf(request.query.unit)
    if (slot < 0) throw new Refusal(404, 'Para este espacio no hay anuncio.')
    const turn = slot + Math.floor(newsroom.clock().getTime() / hour)
    const { name, company, headline, action, ground, ink } = advertisers[turn % advertisers.length]!
    return {
      company,
      headline,
      action,
      ground,
      ink,
      picture: new Addresses(originOf(request)).picture(`anuncios/${name}`, pictureSizes.poster),
      address: `${strangersOrigin(request, newsroom)}/empresas/${name}`,
    }
  })
}

/** Where the advertisements lead. */
export const companies: Service = async (server) => {
  server.get('/:name', { schema: { params: z.object({ name: z.string() }) } }, async ({ params }, reply) =>
    reply.type('text/html; charset=utf-8').send(companyPage(companyNamed(params.name))),
  )
}

function companyNamed(name: string): Advertiser {
  const company = advertisers.find((each) => each.name === name)
  if (!company) throw new Refusal(404, 'No conocemos esta empresa.')
  return company
}
