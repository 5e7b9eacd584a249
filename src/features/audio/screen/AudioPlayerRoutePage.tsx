import { useEffect } from 'react'
import { usePage } from '@/navigation/RouterScope'
import { useAudio } from '../AudioScope'
import { PlayerPage } from './PlayerPage'

/** The player of articles and that of the bulletin: the same one, under two addresses. */
export function AudioPlayerRoutePage() {
  const { entry } = usePage()
  const { screen } = useAudio()
  const isBulletin = entry.route.name === 'express-media-player'
  useEffect(() => (isBulletin ? screen.holdUpright() : undefined), [isBulletin, screen])
  return <PlayerPage screenClass={isBulletin ? 'ExpressMediaPlayerView' : 'AudioPlayerArticle'} />
}
