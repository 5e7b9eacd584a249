import type { Server as HttpServer, IncomingMessage, ServerResponse } from 'node:http'
import type {
  FastifyBaseLogger,
  FastifyInstance,
  FastifyRequest,
  FastifySchemaCompiler,
  FastifyTypeProvider,
} from 'fastify'
import { z } from 'zod'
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

/** "http://localhost:8080": the way the asker came, so that every address in the answer works for them too. */
export function originOf({ host, protocol, socket }: FastifyRequest): string {
  const published = publicOrigins.get(socket.localPort)
  if (published) return published
  // The host ends up in JSON and HTML, so only what can be a host gets through.
  const isHost = /^(?:[\w.-]+|\[[\da-f:]+\])(?::\d{1,5})?$/i.test(host)
  return `${protocol}://${isHost ? host : `localhost:${socket.localPort}`}`
}

/** The same place behind another port. */
export function originAt(port: number, request: FastifyRequest): string {
  return publicOrigins.get(port) ?? originOf(request).replace(/(?::\d+)?$/, `:${port}`)
}

/** Whether the page that asks is ours. While the app is being developed, it has a port of its own on this machine. */
export function isOwnPage(request: FastifyRequest, { outsidePort }: { outsidePort: number }): boolean {
  const { origin } = request.headers
  if (origin === undefined || origin === originOf(request)) return true
  // What strangers write and embed is shown there.
  if (origin === originAt(outsidePort, request)) return false
  return request.hostname === 'localhost' && /^http:\/\/localhost:\d+$/.test(origin)
}
