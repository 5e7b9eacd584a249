import { z } from 'zod'
import { Refusal } from '../Refusal'
import type { RemoteConfig } from '../RemoteConfig'
import { longestTalk, type Server } from '../Server'
import { type Faults, fault } from './Faults'
import { onlyThisMachine } from './onlyThisMachine'
import type { RequestLog } from './RequestLog'

/** What tests and developers can change while the newsroom runs. */
export interface Controls {
  faults: Faults
  requests: RequestLog
  remoteConfig: RemoteConfig
  /** As if the network were gone: every connection is cut, but for the ones that bring orders. */
  offline: boolean
}

export async function orders(server: Server, { controls }: { controls: Controls }): Promise<void> {
  const { faults, requests, remoteConfig } = controls
  onlyThisMachine(server)

  server.get('/faults', async () => faults.list())
  // A damaged answer may be a whole front page.
  server.post('/faults', { schema: { body: fault }, bodyLimit: longestTalk }, async ({ body }) => {
    faults.add(body)
    return faults.list()
  })
  server.delete('/faults', async () => {
    faults.clear()
    return []
  })

  const values = z.record(z.string(), z.unknown(), 'Se espera un objeto.')
  server.put('/remote-config', { schema: { body: values } }, async ({ body }) => {
    remoteConfig.merge(body)
    return remoteConfig.values()
  })
  server.delete('/remote-config', async () => {
    remoteConfig.restore()
    return remoteConfig.values()
  })

  server.get('/requests', async () => requests.list())
  server.delete('/requests', async () => {
    requests.clear()
    return []
  })

  server.get('/offline', async () => ({ offline: controls.offline }))
  const setOffline = (offline: boolean) => async () => {
    controls.offline = offline
    return { offline }
  }
  server.put('/offline', setOffline(true))
  server.delete('/offline', setOffline(false))

  server.all('/*', async () => {
    throw new Refusal(404, 'Orden desconocida.')
  })
}
