import type { DeviceLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { RuntimeInfo } from '@/platform/runtimeInfo/RuntimeInfo'
import type { ErrorReporter } from './ErrorReporter'

/** Keeps every crash report told of the state of the device: in front or not, its window, its language. */
export function watchDevice(
  reporter: Pick<ErrorReporter, 'applyContextKeys' | 'setLifecycleKeys' | 'setLocaleKey'>,
  lifecycle: Pick<DeviceLifecycle, 'state' | 'subscribe'>,
  runtime: Pick<RuntimeInfo, 'locale' | 'window' | 'onWindowChange'>,
) {
  const tellState = () => {
    void reporter.setLifecycleKeys(lifecycle.state)
    // A reader changes the language in the device's settings, so they come back with another one.
    void reporter.setLocaleKey(runtime.locale)
  }
  const tellWindow = (window: Size) => void reporter.applyContextKeys(viewportKeys(window))
  tellState()
  tellWindow(runtime.window)
  lifecycle.subscribe(tellState)
  runtime.onWindowChange(tellWindow)
}

type Size = RuntimeInfo['window']

/** The window's size as a crash report tells it: coarse enough to group by. */
function viewportKeys({ width, height }: Size) {
  return {
    device_orientation: height <= width ? 'landscape' : 'portrait',
    viewport_class: width >= 1024 ? 'desktop' : width >= 600 ? 'tablet' : 'phone',
    viewport_width_bucket: viewportSizeBucket(width),
    viewport_height_bucket: viewportSizeBucket(height),
  }
}

function viewportSizeBucket(size: number): string {
  const pixels = Number.isFinite(size) ? Math.round(size) : 0
  if (pixels <= 0) return 'unknown'
  if (pixels < 360) return '<360'
  if (pixels < 480) return '360_479'
  if (pixels < 600) return '480_599'
  if (pixels < 768) return '600_767'
  return pixels < 1024 ? '768_1023' : '1024_plus'
}
