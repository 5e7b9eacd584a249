/** The player of the phone: what it tells arrives a moment later, and doesn't say of which recording. */
export class NativeAudio {
  /** The one that the app made last. */
  static current: NativeAudio
  /** What was asked of it and of the lock screen. */
  static calls: string[] = []

  source?: string
  isLoaded = false
  isBuffering = false
  duration = 60
  currentTime = 0
  private isStarted = false
  private listener?: (status: object) => void

  constructor() {
    NativeAudio.current = this
  }

  get playing() {
    return this.isStarted && this.isLoaded
  }
  addListener(_event: string, listener: (status: object) => void) {
    this.listener = listener
    return { remove() {} }
  }
  replace(source: { uri: string } | null) {
    const uri = source?.uri
    this.source = uri
    this.currentTime = 0
    this.isLoaded = false
    setTimeout(() => {
      this.isLoaded = uri !== undefined && !uri.includes('missing')
      this.tell(this.isLoaded || !uri ? {} : { error: 'Response code: 404' })
      this.tell()
    }, 5)
  }
  play() {
    this.isStarted = true
    this.tell()
  }
  pause() {
    this.isStarted = false
    this.tell()
  }
  async seekTo(position: number) {
    this.currentTime = position
  }
  setPlaybackRate() {}
  remove() {}
  setActiveForLockScreen(_isActive: boolean, shown: { title: string }) {
    NativeAudio.calls.push(`controls for ${shown.title}`)
  }
  updateLockScreenMetadata(shown: { title: string }) {
    NativeAudio.calls.push(`shows ${shown.title}`)
  }
  clearLockScreenControls() {
    NativeAudio.calls.push('no controls')
  }

  /** The recording is over. */
  end() {
    this.currentTime = this.duration
    this.isStarted = false
    this.tell({ didJustFinish: true })
  }

  tell(status: object = {}) {
    setImmediate(() => this.listener?.({ error: null, didJustFinish: false, ...status }))
  }
}
