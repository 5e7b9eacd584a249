import type { IncomingMessage, ServerResponse } from 'node:http'
import type { Fault } from './Faults'

/** One request being answered. */
export interface Exchange {
  readonly request: IncomingMessage
  readonly response: ServerResponse
  readonly method: string
  /** Percent-decoded, with single slashes. */
  readonly path: string
  readonly query: URLSearchParams
  /** "http://localhost:8080": the way the asker came, so that every address in the answer works for him too. */
  readonly origin: string
  /** What a test ordered to go wrong with this answer. */
  fault?: Fault
}

/** Answers the exchange and says so, or leaves it to the next one in the row. */
export type Desk = (exchange: Exchange) => boolean | Promise<boolean>

export class BadRequest extends Error {}

/** Reads the address of a request; throws `BadRequest` when it can't be read. */
export function openExchange(
  request: IncomingMessage,
  response: ServerResponse,
  fallbackHost: string,
): Exchange {
  const target = request.url ?? '/'
  const mark = target.indexOf('?')
  const rawPath = mark < 0 ? target : target.slice(0, mark)
  return {
    request,
    response,
    method: request.method ?? 'GET',
    path: decodePath(rawPath),
    query: new URLSearchParams(mark < 0 ? '' : target.slice(mark + 1)),
    origin: `http://${hostOf(request) ?? fallbackHost}`,
  }
}

function decodePath(rawPath: string): string {
  let path: string
  try {
    path = decodeURIComponent(rawPath)
  } catch {
    throw new BadRequest('La dirección está mal escrita.')
  }
  if (!path.startsWith('/') || path.includes('\0')) throw new BadRequest('La dirección está mal escrita.')
  return path.replace(/\/{2,}/g, '/')
}

/** The host ends up in JSON and HTML, so only what can be a host gets through. */
function hostOf(request: IncomingMessage): string | undefined {
  const host = request.headers.host
  return host !== undefined && /^(?:[\w.-]+|\[[\da-f:]+\])(?::\d{1,5})?$/i.test(host) ? host : undefined
}
