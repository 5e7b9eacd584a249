import type { FastifyRequest } from 'fastify'
import { z } from 'zod'
import { specialIds } from '../../../content/specials'
import type { Newsroom } from '../../../server/Newsroom'
import { pressFor } from '../../../server/pressFor'
import { Refusal } from '../../../server/Refusal'
import { originOf, type Server } from '../../../server/Server'

const campaign = 'utm_source=boletin&utm_medium=correo&utm_campaign=primer-tinto&fbclid=IwAR0muestra'

/** Where short links lead. Those that begin with "/" stay at home; "story:" and a number stands for that story's address. */
const targets: Record<string, string> = {
  agua: `story:${specialIds.everyBlock}?${campaign}`,
  envivo: `story:${specialIds.liveCoverage}`,
  economia: '/economia',
  opinion: '/opinion',
  portada: '/',
  // What goes wrong with links in the wild.
  'dos-saltos': '/s/tres-saltos',
  'tres-saltos': '/s/agua',
  vueltas: '/s/mas-vueltas',
  'mas-vueltas': '/s/vueltas',
  fuera: 'https://elsewhere.example/una-pagina',
  app: 'kovarelo://economia',
  'sin-nota': '/economia/una-nota-que-no-existe-3999999',
}

const params = z.object({ name: z.string().max(40) })

/** "/s/agua" and "/s/3500012", as they stand in messages and mails; "/correo/…" leads on by a page, as some mail programs do. */
export function shortLinks(server: Server, newsroom: Newsroom): void {
  function targetOf(name: string, request: FastifyRequest): string {
    const target = /^\d{7}$/.test(name)
      ? `story:${name}`
      : Object.hasOwn(targets, name)
        ? targets[name]
        : undefined
    const [, id, rest = ''] = /^story:(\d+)(.*)$/.exec(target ?? '') ?? []
    if (id === undefined && target) return target.startsWith('/') ? `${originOf(request)}${target}` : target
    const press = pressFor(request, newsroom)
    const story = press.edition.story(Number(id))
    if (!story) throw new Refusal(404, 'Este enlace ya no lleva a ninguna parte.')
    return `${press.addresses.story(story)}${rest}`
  }

  server.get('/s/:name', { schema: { params } }, async (request, reply) =>
    reply.header('Cache-Control', 'no-store').redirect(targetOf(request.params.name, request)),
  )
  server.get('/correo/:name', { schema: { params } }, async (request, reply) => {
    const target = JSON.stringify(targetOf(request.params.name, request)).replace(/</g, '\\u003c')
    return reply
      .type('text/html; charset=utf-8')
      .send(`<!doctype html><title>Un momento…</title><script>location.replace(${target})</script>`)
  })
  // Infographics are also there as two bare pictures, for wide screens and for phones.
  for (const name of ['camino-del-agua-3500990', 'sin-imagen-3500991']) {
    const picture = `/infografias/${name}/${name.replace(/-\d+$/, '')}`
    server.get(`${picture}-D.jpg`, async (_, reply) =>
      reply.redirect('/files/image_1200_675/uploads/3599999.jpg'),
    )
    server.get(`${picture}-M.jpg`, async (_, reply) =>
      reply.redirect('/files/image_900_1200/uploads/3599999-2.jpg'),
    )
  }
  // For phones that ask whether there is internet at all.
  server.get('/generate_204', async (_, reply) => reply.code(204).send())
}
