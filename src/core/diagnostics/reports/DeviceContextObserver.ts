import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { RuntimeInfo } from '@/platform/runtimeInfo/RuntimeInfo'
import type { ErrorReporter } from './ErrorReporter'

/** Keeps every crash report told of the state of the device: in front or not, its window, its language. */
export class DeviceContextObserver {
  constructor(
    private readonly reporter: ErrorReporter,
    private readonly lifecycle: AppLifecycle,
    private readonly runtime: RuntimeInfo,
  ) {}

  /** Ends with the returned function. */
  start(): () => void {
    const update = (isInForeground: boolean) => {
      void this.reporter.setLifecycleKeys(isInForeground ? 'resumed' : 'paused')
      // A reader changes the language in the device's settings, so they come back with another one.
      if (isInForeground) void this.reporter.setLocaleKey(this.runtime.locale)
    }
    update(this.lifecycle.isInForeground)
    void this.reporter.setLocaleKey(this.runtime.locale)
    void this.reporter.setViewportKeys(this.runtime.window)

    const endings = [
      this.lifecycle.subscribe(update),
      this.runtime.onWindowChange((window) => void this.reporter.setViewportKeys(window)),
    ]
    return () => {
      for (const end of endings) end()
    }
  }
}
