import { makeAutoObservable, reaction } from 'mobx'
import type { VideoPlayback } from '../player/VideoPlayback'

/** Whether the films of a pager are silent. Once asked for, the sound stays for those to come. */
export class PagerSound {
  constructor(public isMuted: boolean) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  setMuted(isMuted: boolean) {
    this.isMuted = isMuted
  }

  /** The film before the reader takes the sound that they want, and tells what its own page or the browser makes of it. */
  follow(playback: VideoPlayback): () => void {
    const give = (isMuted: boolean) => playback.isMuted !== isMuted && playback.setMuted(isMuted)
    const stops = [
      reaction(() => this.isMuted, give, { fireImmediately: true }),
      reaction(() => playback.isMuted, this.setMuted),
    ]
    return () => {
      for (const stop of stops) stop()
    }
  }
}
