import type { AddressInfo } from 'node:net'
import { dirname, join, resolve } from 'node:path'
import { authors, cartoons, stories } from '../content'
import { Readers } from '../readers/Readers'
import { outsideServices, services } from '../services'
import { AppPage } from './appPage/AppPage'
import { buildServer } from './buildServer'
import { findBuilds, holdBuilds } from './builds'
import type { Newsroom } from './Newsroom'
import { Faults } from './orders/Faults'
import { orders } from './orders/orders'
import { RequestLog } from './orders/RequestLog'
import { Problem } from './Problem'
import { publishedConfig } from './publishedConfig'
import { RemoteConfig } from './RemoteConfig'
import { publicOrigins, type Server } from './Server'

interface NewsroomOptions {
  /** 0 takes any free port. */
  port: number
  host?: string
  clock?: () => Date
  /** Folder of the built app, if not the latest. */
  app?: string
  /** File for what readers keep; without it, they are forgotten at the end. */
  store?: string
  log?: (line: string) => void
  /** What readers call the newsroom and the strangers beside it, when a proxy stands before them: "https://kovarelo.example". */
  publicOrigin?: string
  outsideOrigin?: string
  /** How long a request may take to arrive. */
  patienceMs?: number
}

export interface RunningNewsroom {
  /** "http://localhost:8080" */
  origin: string
  close(): Promise<void>
}

/** The next ports are often taken: the app's own, while it is being developed, has 8081. */
const outsideDistance = 10

const projectFolder = join(__dirname, '..', '..')

export async function startNewsroom(options: NewsroomOptions): Promise<RunningNewsroom> {
  const { port, host = '127.0.0.1', clock = () => new Date() } = options
  const builds = findBuilds(options.app && resolve(options.app, '..', '..'))
  const app = resolve(options.app ?? builds[0] ?? 'dist/none')
  const earlierApp = builds.includes(app) ? builds.find((other) => other !== app) : undefined
  const readers = openReaders(options.store, clock)
  const remoteConfig = new RemoteConfig(() => publishedConfig(clock()))
  const newsroom: Newsroom = {
    content: { stories, authors, cartoons },
    clock,
    remoteConfig,
    readers,
    cacheFolder: join(projectFolder, '.cache'),
    keptFolder: options.store && options.store !== ':memory:' ? dirname(options.store) : undefined,
    app,
    earlierApp,
    appPage: new AppPage(app, clock),
    log: options.log ?? (() => {}),
    outsidePort: 0,
    port: 0,
  }
  const controls = { faults: new Faults(), requests: new RequestLog(), remoteConfig, offline: false }
  const server = await buildServer(newsroom, controls, services, options.patienceMs)
  await server.register(orders, { prefix: '/_newsroom', controls })
  // What strangers write and embed gets an origin of its own, so that it never reaches the app or an account.
  const outside = await buildServer(newsroom, controls, outsideServices)
  const letGo = holdBuilds(builds.filter((build) => build === app || build === earlierApp))
  server.addHook('onClose', async () => {
    await outside.close()
    letGo()
    readers.close()
  })
  try {
    newsroom.outsidePort = await listenNear(outside, port && port + outsideDistance, host)
    await server.listen({ port, host })
    newsroom.port = portOf(server)
    publish(newsroom.port, options.publicOrigin)
    publish(newsroom.outsidePort, options.outsideOrigin)
  } catch (error) {
    await server.close()
    throw error
  }
  return {
    origin: `http://localhost:${portOf(server)}`,
    close: () => server.close(),
  }
}

function openReaders(...[file, clock]: ConstructorParameters<typeof Readers>): Readers {
  try {
    return new Readers(file, clock)
  } catch (error) {
    const { message } = error as Error
    throw new Problem(`What readers keep can’t be opened. ${message}`, { cause: error })
  }
}

function publish(port: number, address = ''): void {
  if (!address) return void publicOrigins.delete(port)
  const { protocol = '', origin = '' } = URL.parse(address) ?? {}
  if (!/^https?:$/.test(protocol))
    throw new Problem(`A public address begins with "https://": "${address}" doesn’t.`)
  publicOrigins.set(port, origin)
}

/** At this port if it is free, else at any. */
async function listenNear(server: Server, port: number, host: string): Promise<number> {
  await server.listen({ port, host }).catch(() => server.listen({ port: 0, host }))
  return portOf(server)
}

function portOf({ server }: Server): number {
  return (server.address() as AddressInfo).port
}
