import { join } from 'node:path'
import type { Service } from '../../server/Newsroom'
import { audio } from './audio/audio'
import { pictures } from './pictures/pictures'
import { streets } from './pictures/streets'
import { video } from './video/video'

export const media: Service = async (server, { content, cacheFolder }) => {
  pictures(server, content, join(cacheFolder, 'pictures'))
  streets(server, join(cacheFolder, 'streets'))
  await audio(server, content, join(cacheFolder, 'audios'))
  video(server, content)
}
