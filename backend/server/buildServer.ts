import compress from '@fastify/compress'
import cors, { type FastifyCorsOptions } from '@fastify/cors'
import etag from '@fastify/etag'
import fastify, { type FastifyError, type FastifyReply, type FastifyRequest } from 'fastify'
import type { Newsroom, Service } from './Newsroom'
import type { Controls } from './orders'
import { Refusal, UnknownAddress } from './Refusal'
import { checkInputs, isOwnPage, type Server } from './Server'
import { spoilAnswers } from './spoilAnswers'

const misspelt = 'La dirección está mal escrita.'

const readableByAll: FastifyCorsOptions = {
  origin: '*',
  strictPreflight: false,
  methods: ['GET', 'HEAD', 'POST'],
  allowedHeaders: [
    'Authorization',
    'Content-Type',
    'Accept',
    'Range',
    'Cache-Control',
    'If-None-Match',
    'X-API-Key',
  ],
  exposedHeaders: ['ETag', 'Content-Length', 'Content-Range', 'Accept-Ranges'],
  maxAge: 86_400,
}

/** Only the app's own page may bring its cookies. */
function ownPage(request: FastifyRequest, newsroom: Newsroom): FastifyCorsOptions {
  const { origin } = request.headers
  return origin && isOwnPage(request, newsroom) ? { origin, credentials: true } : {}
}

/** For what the framework refuses by itself. */
const refusals: Record<number, string> = {
  400: 'La solicitud está mal escrita.',
  413: 'El envío es demasiado grande.',
  415: 'Este tipo de contenido no se acepta aquí.',
}

/** What is common to all answers, before and after the service that gives them. */
export async function buildServer(
  newsroom: Newsroom,
  controls: Controls,
  services: { prefix: string; service: Service }[],
): Promise<Server> {
  const server: Server = fastify({
    forceCloseConnections: true,
    routerOptions: { ignoreDuplicateSlashes: true, ignoreTrailingSlash: true, maxParamLength: 1000 },
    frameworkErrors: (_, __, reply: FastifyReply) => void reply.code(400).send({ error: misspelt }),
  })
  server.setValidatorCompiler(checkInputs)
  acceptEmptyJson(server)

  server.setErrorHandler<FastifyError>((error, { method, url }, reply) => {
    const status = error.statusCode ?? 500
    // Whoever has left needn't be told, nor anybody else.
    if (status >= 500 && !reply.raw.destroyed) console.error(`${method} ${url}`, error)
    if (error instanceof UnknownAddress)
      newsroom.log(`404 ${method} ${url.slice(0, 200)}: nobody answers here`)
    const message = error instanceof Refusal ? error.message : refusals[status]
    return reply.code(status).send({ error: message ?? 'La redacción tuvo un problema.' })
  })

  await server.register(async (open: Server) => {
    noteRequests(open, controls)
    await open.register(cors, {
      delegator: async (request: FastifyRequest) => ({
        ...readableByAll,
        ...ownPage(request, newsroom),
      }),
    })
    open.addHook('onSend', async (_, reply) => {
      if (reply.statusCode >= 400) reply.header('Cache-Control', 'no-store')
      else if (!reply.hasHeader('Cache-Control') && !reply.raw.hasHeader('Cache-Control'))
        reply.header('Cache-Control', 'no-cache')
    })
    await open.register(etag, { weak: true })
    spoilAnswers(open, controls.faults)
    await open.register(compress, { globalDecompression: false, encodings: ['br', 'gzip'] })

    open.setNotFoundHandler(async () => {
      throw new UnknownAddress()
    })
    for (const { prefix, service } of services) {
      await open.register((part: Server) => service(part, newsroom), { prefix })
    }
  })
  return server
}

/** Some calls of the account API announce JSON and send nothing. */
function acceptEmptyJson(server: Server): void {
  const parse = server.getDefaultJsonParser('error', 'error')
  server.addContentTypeParser<string>('application/json', { parseAs: 'string' }, (request, body, done) =>
    body === '' ? done(null, undefined) : parse(request, body, done),
  )
}

function noteRequests(server: Server, controls: Controls): void {
  server.addHook('onRequest', async (request, reply) => {
    const start = Date.now()
    const { method, url } = request
    const [path = '', query = ''] = url.split('?', 2)
    reply.raw.once('close', () => {
      controls.requests.add({
        method,
        path,
        query,
        status: reply.raw.writableFinished ? reply.raw.statusCode : 0,
        at: new Date(start).toISOString(),
        durationMs: Date.now() - start,
      })
    })
    if (controls.offline) {
      request.raw.destroy()
      return reply.hijack()
    }
    if (path.includes('%00')) throw new Refusal(400, misspelt)
  })
}
