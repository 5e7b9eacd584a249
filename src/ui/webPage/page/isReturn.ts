declare global {
  interface Window {
    /** Set by the app in browsers, where it keeps the way back itself. */
    isReturn?: boolean
  }
}

/** The reader comes back to this page, and wants to be where they were. */
export function isReturn(): boolean {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
  return window.isReturn === true || visit?.type === 'back_forward'
}
