import { type ServerResponse, STATUS_CODES } from 'node:http'
import type { Socket } from 'node:net'
import { setTimeout as sleep } from 'node:timers/promises'
import compress from '@fastify/compress'
import cors, { type FastifyCorsOptions } from '@fastify/cors'
import etag from '@fastify/etag'
import fastify, {
  type ConnectionError,
  type FastifyError,
  type FastifyReply,
  type FastifyRequest,
} from 'fastify'
import { soleCookies } from './askers/soleCookies'
import { tokenOf } from './askers/whoAsks'
import { escapeHtml, layout } from './layout'
import type { Newsroom, Service } from './Newsroom'
import type { Controls } from './orders/orders'
import { spoilAnswers } from './orders/spoilAnswers'
import { Refusal, UnknownAddress } from './Refusal'
import { checkInputs, isOwnPage, longestBody, refuseOurName, type Server } from './Server'
import { placeIn, tellFailure } from './tellFailure'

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
    'If-Match',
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

/** How long a request may take to arrive. Without an end, each unfinished one would keep its place for ever. */
const patienceMs = 30_000

/** For what the framework refuses by itself. */
const refusals: Record<number, string> = {
  400: 'La solicitud está mal escrita.',
  408: 'La solicitud tardó demasiado en llegar.',
  413: 'El envío es demasiado grande.',
  415: 'Este tipo de contenido no se acepta aquí.',
  431: 'La solicitud trae demasiados datos en su cabecera.',
}

/** Old links write accents as one byte ("econom%ED"), which is no text today. */
function readableAddress(url: string): string {
  return url.replace(/(?:%[89a-f][\da-f])+/gi, (letters) => {
    try {
      decodeURIComponent(letters)
      return letters
    } catch {
      return encodeURIComponent(unescape(letters))
    }
  })
}

/** What is common to all answers, before and after the service that gives them. */
export async function buildServer(
  newsroom: Newsroom,
  controls: Controls,
  services: { prefix: string; service: Service }[],
  patience = patienceMs,
): Promise<Server> {
  const server: Server = fastify({
    forceCloseConnections: true,
    bodyLimit: longestBody,
    requestTimeout: patience,
    http: { headersTimeout: patience, connectionsCheckingInterval: patience / 4 },
    clientErrorHandler: refuseUnread,
    rewriteUrl: ({ url = '/' }) => readableAddress(url),
    routerOptions: { ignoreDuplicateSlashes: true, ignoreTrailingSlash: true, maxParamLength: 1000 },
    frameworkErrors: (_, __, reply: FastifyReply) => void reply.code(400).send({ error: misspelt }),
  })
  server.setValidatorCompiler(checkInputs)
  acceptEmptyJson(server)

  server.setErrorHandler<FastifyError>((error, { method, url, headers }, reply) => {
    const status = error.statusCode ?? 500
    // Whoever has left needn't be told, nor anybody else.
    if (status >= 500 && !reply.raw.destroyed) tellFailure(method, url, error)
    if (error instanceof UnknownAddress) newsroom.log(`404 ${method} ${placeIn(url)}: nobody answers here`)
    const message =
      (error instanceof Refusal ? error.message : refusals[status]) ??
      'Tuvimos un problema. Inténtalo de nuevo en un momento.'
    reply.code(status)
    if (error instanceof Refusal && error.retryAfter) reply.header('Retry-After', error.retryAfter)
    // A person sees a page, a program reads what went wrong.
    const isForPerson = method === 'GET' && headers.accept?.includes('text/html')
    return isForPerson
      ? reply.type('text/html; charset=utf-8').send(problemPage(message))
      : reply.send({ error: message })
  })

  await server.register(async (open: Server) => {
    const answers = noteRequests(open, controls)
    open.addHook('onRequest', async (request) => {
      const { headers, socket } = request.raw
      if (headers.cookie) headers.cookie = soleCookies(headers.cookie)
      if (socket.localPort === newsroom.outsidePort) refuseOurName(request)
    })
    await open.register(cors, {
      delegator: async (request: FastifyRequest) => ({
        ...readableByAll,
        ...ownPage(request, newsroom),
      }),
    })
    open.addHook('onSend', async (request, reply) => {
      // What a reader was told about themselves isn't the device's to keep: it outlives the session there.
      if (reply.statusCode >= 400 || tokenOf(request)) reply.header('Cache-Control', 'no-store')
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
    // Registered last: services have closed by then what has no end.
    await open.register(async (last: Server) => last.addHook('preClose', () => arrivalOf(answers)))
  })
  return server
}

function problemPage(problem: string): string {
  return layout({
    title: 'Algo salió mal',
    embedded: true,
    body: `<h1>No pudimos abrir esta página</h1><p>${escapeHtml(problem)}</p><p><a class="button" href="/">Ir a la portada</a></p>`,
  })
}

/** For requests that never arrived whole, or that no program should send. There is no reply yet, only the line. */
function refuseUnread(error: ConnectionError, socket: Socket): void {
  if (error.code === 'ECONNRESET' || !socket.writable) return void socket.destroy()
  const status = { ERR_HTTP_REQUEST_TIMEOUT: 408, HPE_HEADER_OVERFLOW: 431 }[error.code ?? ''] ?? 400
  const body = JSON.stringify({ error: refusals[status] })
  socket.end(
    `HTTP/1.1 ${status} ${STATUS_CODES[status]}\r\nContent-Type: application/json; charset=utf-8\r\nContent-Length: ${Buffer.byteLength(body)}\r\nConnection: close\r\n\r\n${body}`,
  )
}

/** Some calls of the account API announce JSON and send nothing. */
function acceptEmptyJson(server: Server): void {
  const parse = server.getDefaultJsonParser('error', 'error')
  server.addContentTypeParser<string>('application/json', { parseAs: 'string' }, (request, body, done) =>
    body === '' ? done(null, undefined) : parse(request, body, done),
  )
}

/** What is under way when the newsroom ends still arrives, unless it takes long. */
async function arrivalOf(answers: Set<ServerResponse>): Promise<void> {
  const end = Date.now() + 2_000
  while (answers.size > 0 && Date.now() < end) await sleep(20)
}

/** Gives the answers that are under way. */
function noteRequests(server: Server, controls: Controls): Set<ServerResponse> {
  const answers = new Set<ServerResponse>()
  server.addHook('onRequest', async (request, reply) => {
    const start = Date.now()
    const { method, url } = request
    const [path = '', query = ''] = url.split('?', 2)
    answers.add(reply.raw)
    reply.raw.once('close', () => {
      answers.delete(reply.raw)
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
    // A whole address in place of a path names a host, which is none of ours to ask.
    if (!path.startsWith('/') || path.includes('%00')) throw new Refusal(400, misspelt)
  })
  return answers
}
