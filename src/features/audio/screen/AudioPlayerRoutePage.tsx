import { usePage } from '@/navigation/RouterScope'
import { PlayerPage } from './PlayerPage'

/** The player of articles and that of the bulletin: the same one, under two addresses. */
export function AudioPlayerRoutePage() {
  const { entry } = usePage()
  const isBulletin = entry.route.name === 'express-media-player'
  return <PlayerPage screenClass={isBulletin ? 'ExpressMediaPlayerView' : 'AudioPlayerArticle'} />
}
