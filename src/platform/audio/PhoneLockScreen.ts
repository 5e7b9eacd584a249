import { requireOptionalNativeModule } from 'expo'
import type { AudioPlayer } from 'expo-audio'
import { AppRegistry, Platform } from 'react-native'
import { secured } from '../requests/secured'
import type { Recording, Wish } from './AudioOutput'
import { lockScreenPicture } from './lockScreenPicture'

/** Our own module, in `modules/lock-screen`. */
interface LockScreenModule {
  /** `yield`: on iOS a call or another app wants to be heard. */
  addListener(event: 'asked', listener: (event: { for: Wish | 'yield' }) => void): unknown
  /** Only Android's: on iOS the sound library shows what is heard. */
  show?(player: AudioPlayer, title: string, album: string, image: string | null): Promise<void>
  offer(hasNext: boolean, isOneOfSeveral: boolean): void
  want(isWanted: boolean): void
}

// Android stops the timers of an app that nobody looks at, unless such a task is under way. Our module ends it.
if (Platform.OS === 'android')
  AppRegistry.registerHeadlessTask('listening', () => () => new Promise(() => {}))

/** What a locked phone, a headset, a watch and a car show of the sound, and what they ask for. */
export class PhoneLockScreen {
  private readonly native = requireOptionalNativeModule<LockScreenModule>('LockScreen')
  private isShown = false
  private isWanted = false
  private offered: [hasNext: boolean, isOneOfSeveral: boolean] = [false, false]

  constructor(hear: (wish: Wish | 'yield') => void) {
    this.native?.addListener('asked', (event) => hear(event.for))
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

  /**
   * While the listener waits for sound the phone stays awake, and whoever silences it meanwhile is heard of. Each new wish
   * counts: the phone's patience with the one before may be over.
   */
  want(isWanted: boolean) {
    if (!isWanted && !this.isWanted) return
    this.isWanted = isWanted
    this.native?.want(isWanted)
  }

  /** Android takes it away by itself when nothing is loaded. */
  clear(player: AudioPlayer) {
    if (this.isShown && !this.native?.show) player.clearLockScreenControls()
    this.isShown = false
  }
}
