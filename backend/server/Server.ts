import type { Server as HttpServer, IncomingMessage, ServerResponse } from 'node:http'
import type {
  FastifyBaseLogger,
  FastifyInstance,
  FastifyRequest,
  FastifySchemaCompiler,
  FastifyTypeProvider,
} from 'fastify'
import { z } from 'zod'
import type { Newsroom } from './Newsroom'
import { Refusal } from './Refusal'

// For inputs whose schema has no words of its own.
z.config(z.locales.es())

/** Handlers see their inputs as the route's schemas make them. */
interface CheckedInputs extends FastifyTypeProvider {
  validator: this['schema'] extends z.ZodType ? z.output<this['schema']> : unknown
}

export type Server = FastifyInstance<
  HttpServer,
  IncomingMessage,
  ServerResponse,
  FastifyBaseLogger,
  CheckedInputs
>

/** In bytes: several times what any form or list takes. */
export const longestBody = 2 ** 17
/** A question to the assistant brings along all that was said before it. */
export const longestTalk = 2 ** 20

export const checkInputs: FastifySchemaCompiler<z.ZodType> =
  ({ schema }) =>
  (input) => {
    try {
      return { value: readInput(schema, input) }
    } catch (error) {
      return { error: error as Refusal }
    }
  }

export function readInput<Value>(schema: z.ZodType<Value>, input: unknown): Value {
  const { data, error } = schema.safeParse(input)
  if (error) throw new Refusal(400, (input != null && error.issues[0]?.message) || 'Faltan datos.')
  return data
}

/** What readers call the newsroom, by the port behind it: a proxy in between may hide both the name and the "https". */
export const publicOrigins = new Map<number | undefined, string>()

/** What a request says of the way that it came, whoever has read it. */
export type Asked = Pick<FastifyRequest, 'host' | 'socket'> & { protocol: string }

/** "http://localhost:8080": the way the asker came, so that every address in the answer works for them too. */
export function originOf({ host, protocol, socket }: Asked): string {
  const published = publicOrigins.get(socket.localPort)
  if (published) return published
  // The host ends up in JSON and HTML, so only what can be a host gets through.
  const isHost = /^(?:[\w.-]{1,253}|\[[\da-f:]{2,45}\])(?::\d{1,5})?$/i.test(host)
  return `${protocol}://${isHost ? host : `localhost:${socket.localPort}`}`
}

/** Browsers keep cookies by host, whatever its port: on this machine we have one of its names, and strangers the other. */
const ourHost = 'http://localhost'
const strangersHost = 'http://127.0.0.1'
const hostOf = (asked: Asked) => originOf(asked).replace(/:\d+$/, '')

/** Where strangers are, for whoever has come to us. */
export function strangersOrigin(asked: Asked, { outsidePort }: Pick<Newsroom, 'outsidePort'>): string {
  const host = hostOf(asked)
  return publicOrigins.get(outsidePort) ?? `${host === ourHost ? strangersHost : host}:${outsidePort}`
}

/** Where we are, for whoever has come to the strangers. */
export function ownOrigin(asked: Asked, { port }: Pick<Newsroom, 'port'>): string {
  const host = hostOf(asked)
  return publicOrigins.get(port) ?? `${host === strangersHost ? ourHost : host}:${port}`
}

/** Under our own name strangers could write our cookies. */
export function refuseOurName(asked: Asked): void {
  if (hostOf(asked) === ourHost)
    throw new Refusal(421, `Esta dirección empieza por ${strangersHost}:${asked.socket.localPort}.`)
}

/** Whether a page is ours. While the app is being developed, it has a port of its own on this machine. */
export function isOwnOrigin(
  origin: string,
  asked: Asked,
  { outsidePort }: Pick<Newsroom, 'outsidePort'>,
): boolean {
  if (origin === originOf(asked)) return true
  const port = /^http:\/\/localhost:(\d+)$/.exec(origin)?.[1]
  return hostOf(asked) === ourHost && port !== undefined && Number(port) !== outsidePort
}

/** Whether the page that asks is ours. */
export function isOwnPage(request: FastifyRequest, newsroom: Pick<Newsroom, 'outsidePort'>): boolean {
  const { origin } = request.headers
  return origin === undefined || isOwnOrigin(origin, request, newsroom)
}
