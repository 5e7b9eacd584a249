import leaveFullScreen from '@/ui/webPage/page/leaveFullScreen.page'

/** Safari's films know where they are shown: in the page, in full size, or in the phone's own small window. */
interface SafariFilm extends HTMLVideoElement {
  webkitPresentationMode?: 'inline' | 'fullscreen' | 'picture-in-picture'
  webkitSetPresentationMode?: (mode: 'picture-in-picture') => void
}

/** Looks into the platform's page where phones let us, and tells the page around it what that one can't see. */
export default function watchFilm(): void {
  if (window === top) return
  const tell = (event: string, info: unknown) => parent.postMessage(JSON.stringify({ event, info }), '*')
  const film = () => document.querySelector<SafariFilm>('video')

  document.addEventListener(
    'loadedmetadata',
    () => {
      const { videoWidth = 0, videoHeight = 0 } = film() ?? {}
      if (videoHeight > 0) tell('shape', videoWidth / videoHeight)
    },
    true,
  )
  document.addEventListener(
    'webkitpresentationmodechanged',
    () => tell('presentation', film()?.webkitPresentationMode),
    true,
  )
  addEventListener('message', ({ data }: MessageEvent<unknown>) => {
    if (data === 'float') film()?.webkitSetPresentationMode?.('picture-in-picture')
    if (data === 'leaveFullScreen') leaveFullScreen()
  })
  // A long touch is for the app around the film.
  document.addEventListener('contextmenu', (event) => event.preventDefault(), true)
}
