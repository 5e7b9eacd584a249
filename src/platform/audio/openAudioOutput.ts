import type { AudioListener, AudioOutput, Sound, Wish } from './AudioOutput'
import { lockScreenPicture } from './lockScreenPicture'

const skip = 10
const changes = 'play playing pause waiting canplay durationchange timeupdate seeked ended error'.split(' ')

export function openAudioOutput(): AudioOutput {
  // One element for all recordings: browsers that want a tap before the first sound remember it by the element.
  const audio = new Audio()
  // Firefox lets none go on outside of the page when the reader comes back to one that it has kept.
  document.body.append(audio)
  // iPhones take no volume from a page. They say so a moment later, by putting it back.
  const tried = new Audio()
  tried.volume = 0.5
  const lockScreen = navigator.mediaSession
  let listener: AudioListener | undefined
  let prepared: string | undefined

  for (const change of changes) {
    audio.addEventListener(change, () => {
      // The end is announced by other changes first, and must be told only once.
      if (!audio.ended || change === 'ended') listener?.soundChanged(soundOf(audio))
    })
  }

  // Safari loads the recording anew when the reader comes back to a page that it has kept.
  let place = 0
  window.addEventListener('pagehide', () => {
    place = audio.currentTime
  })
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted && audio.currentTime < place) audio.currentTime = place
  })

  const onCommand = (command: MediaSessionAction, handler: MediaSessionActionHandler | null) => {
    try {
      lockScreen?.setActionHandler(command, handler)
    } catch {
      // This browser doesn't have that button.
    }
  }
  onCommand('seekto', ({ seekTime = 0 }) => seek(seekTime))
  onCommand('seekbackward', ({ seekOffset = skip }) => seek(audio.currentTime - seekOffset))
  onCommand('seekforward', ({ seekOffset = skip }) => seek(audio.currentTime + seekOffset))
  const onWish = (command: MediaSessionAction, wish: Wish) => onCommand(command, () => listener?.wished(wish))
  // Browsers would do these two themselves, but know nothing of what has failed and waits for the network.
  onWish('play', 'play')
  onWish('pause', 'pause')
  onWish('previoustrack', 'previous')

  function seek(position: number) {
    audio.currentTime = Math.max(0, position)
  }

  return {
    get hasVolume() {
      return tried.volume === 0.5
    },

    listen(newListener) {
      listener = newListener
    },

    load(recording, position = 0) {
      if (recording) {
        audio.src = recording.url
        // Told now, it is where the browser begins.
        if (position > 0) audio.currentTime = position
      } else {
        audio.removeAttribute('src')
        audio.load()
      }
      if (!lockScreen) return
      const { title, album, image } = recording ?? {}
      lockScreen.metadata = recording
        ? new MediaMetadata({ title, album, artwork: image ? [{ src: lockScreenPicture(image) }] : [] })
        : null
    },

    prepare(next) {
      if (next) onWish('nexttrack', 'next')
      else onCommand('nexttrack', null)
      if (next?.url === prepared) return
      prepared = next?.url
      // The newspaper begins to record what it is asked for: nobody waits for it between two articles.
      if (prepared) fetch(prepared, { method: 'HEAD' }).catch(() => {})
    },

    async play() {
      try {
        await audio.play()
      } catch (error) {
        // All other reasons are a pause or another recording in between, or the recording itself.
        if (error instanceof DOMException && error.name === 'NotAllowedError') throw error
      }
    },

    pause: () => audio.pause(),
    seek,

    setSpeed(speed) {
      // The next recording starts at the default speed.
      audio.defaultPlaybackRate = speed
      audio.playbackRate = speed
    },

    setVolume(volume) {
      audio.volume = volume
      audio.muted = volume === 0
    },
  }
}

function soundOf(audio: HTMLAudioElement): Sound {
  return {
    phase: phaseOf(audio),
    isPlaying: !audio.paused && !audio.ended && !audio.error,
    position: audio.currentTime,
    duration: Number.isFinite(audio.duration) ? audio.duration : 0,
  }
}

function phaseOf(audio: HTMLAudioElement): Sound['phase'] {
  if (!audio.hasAttribute('src')) return 'none'
  if (audio.error) return 'failed'
  if (audio.ended) return 'ended'
  return audio.readyState < audio.HAVE_FUTURE_DATA ? 'loading' : 'ready'
}
