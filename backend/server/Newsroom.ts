import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http'
import { setTimeout as wait } from 'node:timers/promises'
import { sendJson } from './answer'
import { type Controls, controlDesk, isControlPath } from './controlDesk'
import { BadRequest, type Desk, type Exchange, openExchange } from './Exchange'
import { Faults } from './Faults'
import { RemoteConfig } from './RemoteConfig'
import { RequestLog } from './RequestLog'
import { BodyTooLarge } from './readBody'

const readable = new Set(['GET', 'HEAD'])

/** One running server: what is common to all requests, before and after the desk that answers them. */
export class Newsroom {
  readonly controls: Controls
  readonly server: Server
  private readonly control: Desk

  constructor(
    private readonly desks: Desk[],
    publishedConfig: () => Record<string, string>,
  ) {
    const remoteConfig = new RemoteConfig(publishedConfig)
    this.controls = { faults: new Faults(), requests: new RequestLog(), remoteConfig, offline: false }
    this.control = controlDesk(this.controls)
    this.server = createServer((request, response) => void this.receive(request, response))
  }

  private async receive(request: IncomingMessage, response: ServerResponse): Promise<void> {
    let exchange: Exchange
    try {
      exchange = openExchange(request, response, `localhost:${request.socket.localPort}`)
    } catch {
      response
        .writeHead(400, { 'Content-Type': 'text/plain; charset=utf-8' })
        .end('La dirección está mal escrita.')
      return
    }
    if (!isControlPath(exchange.path)) {
      this.log(exchange)
      if (this.controls.offline) {
        request.socket.destroy()
        return
      }
    }
    try {
      await this.answer(exchange)
    } catch (error) {
      await this.fail(exchange, error)
    }
  }

  private async answer(exchange: Exchange): Promise<void> {
    if (await this.control(exchange)) return

    allowEveryOrigin(exchange)
    exchange.fault = this.controls.faults.take(exchange.path)
    const { fault, response, method } = exchange
    if (fault?.delayMs) await wait(fault.delayMs, undefined, { ref: false })
    if (fault?.drop) {
      exchange.request.socket.destroy()
      return
    }
    if (method === 'OPTIONS') {
      response.writeHead(204).end()
      return
    }
    for (const desk of this.desks) {
      if (await desk(exchange)) return
    }
    if (readable.has(method))
      await sendJson(exchange, { error: 'No hay nada en esta dirección.' }, { status: 404 })
    else
      await sendJson(
        exchange,
        { error: 'Aquí solo se puede leer.' },
        { status: 405, headers: { Allow: 'GET, HEAD, OPTIONS' } },
      )
  }

  private async fail(exchange: Exchange, error: unknown): Promise<void> {
    const { response } = exchange
    if (response.headersSent || response.destroyed) {
      response.destroy()
      return
    }
    if (error instanceof BadRequest) await sendJson(exchange, { error: error.message }, { status: 400 })
    else if (error instanceof BodyTooLarge)
      await sendJson(
        exchange,
        { error: 'El envío es demasiado grande.' },
        { status: 413, headers: { Connection: 'close' } },
      )
    else {
      console.error(`${exchange.method} ${exchange.path}`, error)
      await sendJson(exchange, { error: 'La redacción tuvo un problema.' }, { status: 500 })
    }
  }

  private log({ request, response, method, path, query }: Exchange): void {
    const start = Date.now()
    response.once('close', () => {
      this.controls.requests.add({
        method,
        path,
        query: query.toString(),
        status: response.writableFinished ? response.statusCode : 0,
        at: new Date(start).toISOString(),
        durationMs: Date.now() - start,
      })
    })
    request.on('error', () => response.destroy())
  }
}

/** The app may run on another port than its content while it is being developed. */
function allowEveryOrigin({ response }: Exchange): void {
  response.setHeader('Access-Control-Allow-Origin', '*')
  response.setHeader('Access-Control-Allow-Methods', 'GET, HEAD, POST, OPTIONS')
  response.setHeader(
    'Access-Control-Allow-Headers',
    'Authorization, Content-Type, Accept, Range, Cache-Control, If-None-Match, X-API-Key',
  )
  response.setHeader('Access-Control-Expose-Headers', 'ETag, Content-Length, Content-Range, Accept-Ranges')
  response.setHeader('Access-Control-Max-Age', '86400')
}
