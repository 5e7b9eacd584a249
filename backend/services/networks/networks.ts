import type { FastifyRequest } from 'fastify'
import { type Network, posts } from '../../content/posts'
import type { Service } from '../../server/Newsroom'
import { pageScript } from '../../server/pageScript'
import { originOf, ownOrigin } from '../../server/Server'
import { chartPage } from './charts'
import { missingPostPage, postPage } from './postPage'

const html = 'text/html; charset=utf-8'

/**
 * Stands in for the networks whose posts articles show, and for the service that draws their charts: scripts, frames and
 * the messages by which frames tell their height are like the true ones.
 */
export const networks: Service = async (server, newsroom) => {
  const script = async (request: FastifyRequest, network: Network) =>
    pageScript('services/networks/embedPosts.page.ts', {
      service: `${originOf(request)}/redes/${network}`,
      network,
    })

  for (const [network, name] of [
    ['twitter', 'widgets.js'],
    ['facebook', 'sdk.js'],
    ['instagram', 'embed.js'],
    ['tiktok', 'embed.js'],
  ] as const) {
    server.get(`/redes/${network}/${name}`, async (request, reply) =>
      reply.type('text/javascript; charset=utf-8').send(await script(request, network)),
    )
  }

  // "/redes/tiktok/embed/v2/123", "/redes/spotify/embed/episode/abc": only the number at the end counts.
  server.get('/redes/:network/embed/*', async (request, reply) => {
    const { network, '*': path } = request.params as { network: string; '*': string }
    const post = posts.find((each) => each.network === network && each.id === path.split('/').at(-1))
    const site = ownOrigin(request, newsroom)
    return reply.type(html).send(post ? postPage(post, site, newsroom.clock()) : missingPostPage)
  })
  // The pages here are set in the newspaper's faces.
  server.get('/fonts/:name', async (request, reply) =>
    reply.redirect(`${ownOrigin(request, newsroom)}${request.url}`),
  )
  server.get('/graficos/:name', async (request, reply) => {
    const page = chartPage((request.params as { name: string }).name)
    return page ? reply.type(html).send(page) : reply.callNotFound()
  })
}
