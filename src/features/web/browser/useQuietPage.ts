import { type RefObject, useEffect, useMemo } from 'react'
import { usePage } from '@/navigation/RouterScope'
import type { WebPageControls } from '@/ui/webPage/WebPageProps'
import { pauseMedia } from '../scripts/pauseMedia.text'
import { useWeb } from '../WebScope'

/**
 * A page that sounds takes the floor from whoever sounded before, and is quiet when somebody else begins or when another
 * page lies over it. Gives the handler by which pages tell.
 */
export function useQuietPage(page: RefObject<WebPageControls | null>) {
  const { soundFloor } = useWeb()
  const { isActive } = usePage()
  const speaker = useMemo(() => ({ pause: () => page.current?.run(pauseMedia()) }), [page])
  useEffect(() => {
    if (!isActive) speaker.pause()
    return () => soundFloor.leave(speaker)
  }, [isActive, speaker, soundFloor])
  return (what: unknown) => {
    if (what === 'sounding' || what === 'fullscreen_entered') soundFloor.take(speaker)
  }
}
