import { sendJson } from './answer'
import type { Desk, Exchange } from './Exchange'
import { type Faults, faultFromJson } from './Faults'
import type { RemoteConfig } from './RemoteConfig'
import type { RequestLog } from './RequestLog'
import { readBody } from './readBody'

/** What tests and developers can change while the newsroom runs. */
export interface Controls {
  faults: Faults
  requests: RequestLog
  remoteConfig: RemoteConfig
  /** As if the network were gone: every connection is cut, but for the ones to this desk. */
  offline: boolean
}

const root = '/_newsroom/'

export function isControlPath(path: string): boolean {
  return path.startsWith(root)
}

/** Answers only to this machine, and sends no CORS headers, so that no foreign page can give orders. */
export function controlDesk(controls: Controls): Desk {
  const orders: Record<string, (exchange: Exchange) => unknown> = {
    'GET faults': () => controls.faults.list(),
    'POST faults': async (exchange) => {
      const fault = faultFromJson(await readJson(exchange))
      if (typeof fault === 'string') throw new RefusedOrder(fault)
      controls.faults.add(fault)
      return controls.faults.list()
    },
    'DELETE faults': () => {
      controls.faults.clear()
      return []
    },
    'PUT remote-config': async (exchange) => {
      const values = await readJson(exchange)
      if (typeof values !== 'object' || values === null || Array.isArray(values))
        throw new RefusedOrder('Se espera un objeto.')
      controls.remoteConfig.merge(values as Record<string, unknown>)
      return controls.remoteConfig.values()
    },
    'DELETE remote-config': () => {
      controls.remoteConfig.restore()
      return controls.remoteConfig.values()
    },
    'GET requests': () => controls.requests.list(),
    'DELETE requests': () => {
      controls.requests.clear()
      return []
    },
    'GET offline': () => ({ offline: controls.offline }),
    'PUT offline': () => {
      controls.offline = true
      return { offline: true }
    },
    'DELETE offline': () => {
      controls.offline = false
      return { offline: false }
    },
  }

  return async (exchange) => {
    if (!isControlPath(exchange.path)) return false
    if (!isThisMachine(exchange.request.socket.remoteAddress)) {
      return sendJson(exchange, { error: 'Solo desde este equipo.' }, { status: 403 })
    }
    const order = orders[`${exchange.method} ${exchange.path.slice(root.length)}`]
    if (!order) return sendJson(exchange, { error: 'Orden desconocida.' }, { status: 404 })
    try {
      return await sendJson(exchange, await order(exchange))
    } catch (error) {
      if (!(error instanceof RefusedOrder)) throw error
      return sendJson(exchange, { error: error.message }, { status: 400 })
    }
  }
}

class RefusedOrder extends Error {}

async function readJson(exchange: Exchange): Promise<unknown> {
  const text = await readBody(exchange.request)
  try {
    return JSON.parse(text)
  } catch {
    throw new RefusedOrder('El cuerpo no es JSON.')
  }
}

function isThisMachine(address: string | undefined): boolean {
  return address !== undefined && /^(?:::ffff:)?127\.|^::1$/.test(address)
}
