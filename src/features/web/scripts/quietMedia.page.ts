import { tellApp } from '@/ui/webPage/page/callHandler'
import { watchTaps } from '@/ui/webPage/page/watchTaps'
import { whenReady } from '@/ui/webPage/page/whenReady'

interface Options {
  /** On which side the button stands. */
  side: 'left' | 'right'
}

/** Those that take orders. The others have buttons of their own, and begin when the reader taps them. */
const players = 'iframe[src*="youtube"][src*="enablejsapi=1"]'
/** Players in frames hear nothing before they have begun themselves. */
const untilBegun = [2_000, 5_000]
const hidesFor = 3_000

/** A loudspeaker, with its waves or crossed out. Not every phone has letters for it. */
const icon = (isMuted: boolean) =>
  `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="M11 5 6 9H3v6h3l5 4z"/><path d="${isMuted ? 'm22 9-6 6m0-6 6 6' : 'M15.5 8.5a5 5 0 0 1 0 7M18.5 5.5a9 9 0 0 1 0 13'}"/></svg>`

/** Films and sounds of a page begin without sound. One button switches it on for all of them; full screen does too. */
export default function quietMedia({ side }: Options): void {
  let isMuted = true
  /** The reader has said so by our button. */
  let isChosen = false
  /** What they have silenced by its own, while all others may be heard. */
  const silenced = new Set<HTMLMediaElement>()
  let hidden: ReturnType<typeof setTimeout> | undefined
  const button = document.createElement('button')
  button.id = 'audio-toggle-btn'
  button.type = 'button'
  button.style.cssText = `position:fixed;${side}:20px;bottom:20px;z-index:2147483000;width:50px;height:50px;min-height:0;padding:0;border:0;border-radius:50%;background:rgba(0,0,0,.7);color:#fff;display:none;align-items:center;justify-content:center;cursor:pointer`
  const tell = (what: string) => tellApp('audioControlHandler', what)
  /** Phones of Apple show a film alone, and tell of no element that fills the screen. */
  let isFilmAlone = false
  const isFullScreen = () => isFilmAlone || Boolean(document.fullscreenElement)
  const isAtTap = watchTaps()

  const mute = (element: HTMLMediaElement, muted: boolean) => {
    element.muted = muted
    element.defaultMuted = muted
  }
  const allPlayers = () => [...document.querySelectorAll<HTMLIFrameElement>(players)]
  const apply = (muted = isMuted, frames = allPlayers()) => {
    for (const element of document.querySelectorAll<HTMLMediaElement>('video, audio')) mute(element, muted)
    for (const frame of frames) {
      const order = JSON.stringify({ event: 'command', func: muted ? 'mute' : 'unMute', args: [] })
      frame.contentWindow?.postMessage(order, '*')
    }
  }
  /** Nothing is made to sound again that its reader has silenced meanwhile. */
  const keepQuiet = (frames?: HTMLIFrameElement[]) => {
    if (isMuted) apply(true, frames)
    for (const element of silenced) mute(element, true)
  }
  const unmute = () => {
    isMuted = false
    apply()
  }
  const draw = () => {
    const isUseful = document.querySelector(`video, audio, ${players}`) !== null && !isFullScreen() && !hidden
    if (!button.isConnected && isUseful) document.body.append(button)
    button.style.display = isUseful ? 'flex' : 'none'
    button.innerHTML = icon(isMuted)
    button.setAttribute('aria-label', isMuted ? 'Activar el sonido' : 'Silenciar')
  }

  button.onclick = () => {
    isMuted = !isMuted
    isChosen = true
    silenced.clear()
    apply()
    draw()
    tell(isMuted ? 'muted' : 'sounding')
  }
  const changeScreen = (isAlone = false) => {
    isFilmAlone = isAlone
    if (isFullScreen()) apply(false)
    else keepQuiet()
    draw()
    tell(isFullScreen() ? 'fullscreen_entered' : 'fullscreen_exited')
  }
  document.addEventListener('fullscreenchange', () => changeScreen())
  document.addEventListener('webkitbeginfullscreen', () => changeScreen(true), true)
  document.addEventListener('webkitendfullscreen', () => changeScreen(), true)
  document.addEventListener(
    'play',
    ({ target }) => {
      if (!(target instanceof HTMLMediaElement)) return
      // Whoever has just tapped "play" wants to hear it.
      if (isMuted && !isChosen && isAtTap(target)) unmute()
      if (!isFullScreen()) mute(target, isMuted || silenced.has(target))
      if (!target.muted) tell('sounding')
      draw()
    },
    true,
  )
  // A player has a loudspeaker of its own.
  document.addEventListener(
    'volumechange',
    ({ target }) => {
      if (!(target instanceof HTMLMediaElement)) return
      // Pages mute a film themselves before it begins: else browsers would not let it.
      if (target.muted && !isMuted && target.currentTime > 0 && isAtTap(target)) silenced.add(target)
      if (target.muted || isFullScreen()) return
      silenced.delete(target)
      if (!isMuted || !isAtTap(target)) return
      unmute()
      if (!target.paused) tell('sounding')
      draw()
    },
    true,
  )
  // Whoever reaches for a film's own buttons must not find ours above them.
  const makeRoom = ({ type, target, pointerType }: PointerEvent) => {
    // Of a finger on these buttons no more is heard than that it has come.
    if (type === 'pointerover' && pointerType !== 'touch') return
    if (!(target as Element).closest?.('video, .html5-video-player')) return
    clearTimeout(hidden)
    hidden = setTimeout(() => {
      hidden = undefined
      draw()
    }, hidesFor)
    draw()
  }
  for (const reach of ['pointerdown', 'pointerover'] as const)
    document.addEventListener(reach, makeRoom, true)
  whenReady(() => {
    const renew = (frames?: HTMLIFrameElement[]) => {
      if (!isFullScreen()) keepQuiet(frames)
      draw()
    }
    const known = new WeakSet(allPlayers())
    const isMedia = (node: Node) =>
      node instanceof Element &&
      (node.matches('video, audio, iframe') || node.querySelector('video, audio, iframe'))
    new MutationObserver((changes) => {
      if (!changes.some(({ addedNodes }) => [...addedNodes].some(isMedia))) return
      // Only to those that are new: an advertisement silences no film whose reader has switched the sound on in its player.
      const added = allPlayers().filter((frame) => !known.has(frame))
      for (const frame of added) known.add(frame)
      renew(added)
      for (const later of untilBegun) setTimeout(renew, later, added)
    }).observe(document.body, { childList: true, subtree: true })
    renew()
    for (const later of untilBegun)
      setTimeout(() => {
        if (!isFullScreen()) apply()
        renew()
      }, later)
  })
}
