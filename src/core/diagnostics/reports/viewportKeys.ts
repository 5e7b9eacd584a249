/** The window's size as a crash report tells it: coarse enough to group by. */
export function viewportKeys({ width, height }: { width: number; height: number }): Record<string, string> {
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
