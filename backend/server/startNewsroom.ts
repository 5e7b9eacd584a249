import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { authors, cartoons, stories } from '../content'
import { Readers } from '../readers/Readers'
import { buildServer } from './buildServer'
import { publishedConfig } from './publishedConfig'
import { RemoteConfig } from './RemoteConfig'

interface NewsroomOptions {
  /** 0 takes any free port. */
  port: number
  host?: string
  clock?: () => Date
  /** Folder of the built app. */
  app?: string
  /** File for what readers keep; without it, they are forgotten at the end. */
  store?: string
}

export interface RunningNewsroom {
  /** "http://localhost:8080" */
  origin: string
  close(): Promise<void>
}

const projectFolder = join(__dirname, '..', '..')

export async function startNewsroom(options: NewsroomOptions): Promise<RunningNewsroom> {
  const { port, host = '127.0.0.1', clock = () => new Date(), app = join(projectFolder, 'dist') } = options
  const readers = new Readers(options.store, clock)
  const server = await buildServer({
    content: { stories, authors, cartoons },
    clock,
    remoteConfig: new RemoteConfig(() => publishedConfig(clock())),
    readers,
    cacheFolder: join(projectFolder, '.cache'),
    app,
  })
  server.addHook('onClose', async () => readers.close())
  try {
    await server.listen({ port, host })
  } catch (error) {
    await server.close()
    throw error
  }
  return {
    origin: `http://localhost:${(server.server.address() as AddressInfo).port}`,
    close: () => server.close(),
  }
}
