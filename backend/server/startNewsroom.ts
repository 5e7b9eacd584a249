import { once } from 'node:events'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { authors, cartoons, stories } from '../content'
import { sendJson } from './answer'
import { audioDesk } from './audio/audioDesk'
import type { Desk } from './Exchange'
import { feedDesk } from './feedDesk'
import { Newsroom } from './Newsroom'
import { pictureDesk } from './pictures/pictureDesk'
import { publishedConfig } from './publishedConfig'
import { frontDesk, siteDesk } from './site/siteDesk'
import { videoDesk } from './video/videoDesk'
import { WebApp } from './webApp'

interface NewsroomOptions {
  /** 0 takes any free port. */
  port: number
  host?: string
  clock?: () => Date
  /** Folder of the built app. */
  app?: string
}

export interface RunningNewsroom {
  /** "http://localhost:8080" */
  origin: string
  close(): Promise<void>
}

const projectFolder = join(__dirname, '..', '..')
const cacheFolder = join(projectFolder, '.cache')

export async function startNewsroom(options: NewsroomOptions): Promise<RunningNewsroom> {
  const { port, host = '127.0.0.1', clock = () => new Date(), app = join(projectFolder, 'dist') } = options
  const content = { stories, authors, cartoons }
  const webApp = new WebApp(app)
  const remoteConfig: Desk = (exchange) =>
    exchange.path === '/remote-config.json' && sendJson(exchange, newsroom.controls.remoteConfig.values())

  const desks = [
    remoteConfig,
    feedDesk(content, clock),
    pictureDesk(content, join(cacheFolder, 'pictures')),
    audioDesk(content, join(cacheFolder, 'audios')),
    videoDesk(content),
    webApp.file,
    siteDesk(content, clock),
    webApp.page,
    frontDesk(content, clock),
  ]
  const newsroom: Newsroom = new Newsroom(desks, () => publishedConfig(clock()))
  const { server } = newsroom
  server.listen(port, host)
  await once(server, 'listening')

  return {
    origin: `http://localhost:${(server.address() as AddressInfo).port}`,
    async close() {
      const closed = once(server, 'close')
      server.close()
      server.closeAllConnections()
      await closed
    },
  }
}
