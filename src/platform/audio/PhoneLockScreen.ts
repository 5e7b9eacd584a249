import { requireOptionalNativeModule } from 'expo'
import type { AudioPlayer } from 'expo-audio'
import { secured } from '../requests/secured'
import type { AudioListener, Recording } from './AudioOutput'
import { lockScreenPicture } from './lockScreenPicture'

/** Our own module, in `modules/lock-screen`. */
interface LockScreenModule {
  addListener(event: 'asked', listener: (event: { for: 'next' | 'previous' }) => void): { remove(): void }
  /** Only Android's: on iOS the sound library shows what is heard. */
  show?(player: AudioPlayer, title: string, album: string, image: string | null): Promise<void>
  offer(hasNext: boolean, isOneOfSeveral: boolean): void
}

/** What a locked phone, a headset, a watch and a car show of the sound, and what they ask for. */
export class PhoneLockScreen {
  private readonly native = requireOptionalNativeModule<LockScreenModule>('LockScreen')
  private isShown = false
  private offered: [hasNext: boolean, isOneOfSeveral: boolean] = [false, false]

  constructor(listener: () => AudioListener | undefined) {
    this.native?.addListener('asked', (event) => {
      if (event.for === 'next') listener()?.nextRequested()
      else listener()?.previousRequested()
    })
  }

  show(player: AudioPlayer, { title, album, image: address }: Recording) {
    const { native } = this
    // Phones refuse the whole recording for an address that is none.
    const image = address && /^https?:\/\/./i.test(address) ? secured(lockScreenPicture(address)) : undefined
    const shown = { title, albumTitle: album, artworkUrl: image }
    const buttons = { showSeekBackward: true, showSeekForward: true }
    if (native?.show) void native.show(player, title, album, image ?? null)
    else if (this.isShown) player.updateLockScreenMetadata(shown)
    else player.setActiveForLockScreen(true, shown, buttons)
    this.isShown = true
    // Whenever the library shows something, it puts its own buttons back.
    native?.offer(...this.offered)
  }

  /** One of several has "next" and "previous" beside it, a single recording ten seconds back and forth. */
  offer(hasNext: boolean, isOneOfSeveral: boolean) {
    this.offered = [hasNext, isOneOfSeveral]
    if (this.isShown) this.native?.offer(hasNext, isOneOfSeveral)
  }

  /** Android takes it away by itself when nothing is loaded. */
  clear(player: AudioPlayer) {
    if (this.isShown && !this.native?.show) player.clearLockScreenControls()
    this.isShown = false
  }
}
