import { useEffect, useState } from 'react'
import { engine } from '@/platform/engine/engine'
import { buildYouTubeEmbedUrl } from '../links/videoLinks'
import { FilmFrame } from '../player/FilmFrame'
import { useVideo } from '../VideoScope'
import type { FloatingFilm } from './GlobalVideoOverlay'

const width = 420

/**
 * The browser's own small window, above all others, where it has one: mostly on computers. True while the film is there.
 * Closed, it gives the film back to its place. For observers.
 */
export function useBrowserWindow({ film, shape, playback }: FloatingFilm): boolean {
  const { playerOrigin, overlay } = useVideo()
  const [isThere, setThere] = useState(engine.hasSmallWindow)
  const { attempt } = playback
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt wants a new page
  useEffect(() => {
    if (!isThere) return
    let isOver = false
    let close = () => {}
    const address = buildYouTubeEmbedUrl(film, { showControls: true, playerOrigin, home: location.origin })
    const show = (small: Window) => {
      const stop = showIn(small, address, (frame) => {
        const player = new FilmFrame(film, (message) =>
          frame.contentWindow?.postMessage(message, playerOrigin),
        )
        return { player, stop: player.show(film, playback) }
      })
      close = () => {
        stop()
        small.close()
      }
      if (isOver) close()
      small.addEventListener('pagehide', () => !isOver && overlay.giveBack())
    }
    // Without a touch just before, the browser refuses.
    window
      .documentPictureInPicture!.requestWindow({ width, height: Math.round(width / shape) })
      .then(show, () => setThere(false))
    return () => {
      isOver = true
      close()
    }
  }, [isThere, film, shape, playback, attempt, playerOrigin, overlay])
  return isThere
}

/** The window itself has no address, and the platform shows nothing to pages that don't say who they are: so one of ours lies between. */
function showIn(
  small: Window,
  address: string,
  play: (frame: HTMLIFrameElement) => { player: FilmFrame; stop: () => void },
): () => void {
  let stop = () => {}
  const page = small.document.createElement('iframe')
  page.src = new URL('/film.html', location.href).href
  page.style.cssText = 'position:fixed;inset:0;width:100%;height:100%;border:0'
  page.addEventListener('load', () => {
    const { contentWindow: around, contentDocument: ground } = page
    if (!around || !ground) return
    const frame = ground.createElement('iframe')
    frame.allow = 'autoplay; encrypted-media'
    frame.src = address
    stop()
    const film = play(frame)
    stop = film.stop
    around.addEventListener(
      'message',
      ({ source, data }) => source === frame.contentWindow && film.player.hear(data),
    )
    frame.addEventListener('load', film.player.loaded)
    ground.body.append(frame)
  })
  small.document.body.append(page)
  return () => stop()
}
