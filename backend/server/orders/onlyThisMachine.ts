import { isThisMachine, placeOf } from '../askers/placeOf'
import { Refusal } from '../Refusal'
import { originOf, publicOrigins, type Server } from '../Server'

/**
 * For what only the person at this machine may do or see. A page of somebody else, open in the same browser, comes
 * from this machine too: it is known by its origin, or by the name under which it found us.
 */
export function onlyThisMachine(server: Server): void {
  // The one kind of content that a foreign page can't send without asking first.
  server.removeContentTypeParser('text/plain')

  server.addHook('onRequest', async (request) => {
    const { headers, hostname, raw, socket } = request
    // Readers come by way of a proxy on this machine, which needn't say for whom it asks.
    if (publicOrigins.has(socket.localPort)) throw new Refusal(403, 'La redacción está cerrada al público.')
    const isOurName = /^(?:localhost|127\.0\.0\.1|\[::1\])$/.test(hostname)
    const isForeign = headers.origin !== undefined && headers.origin !== originOf(request)
    if (!isThisMachine(placeOf(raw)) || !isOurName || isForeign)
      throw new Refusal(403, 'Solo desde este equipo.')
  })
}
