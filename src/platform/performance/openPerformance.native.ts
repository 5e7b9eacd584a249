import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import { firebaseSdk, hasFirebaseApp } from '../firebase/firebaseSdk'
import { notebookPerformance } from './notebookPerformance'
import type { PerformanceMonitor } from './PerformanceMonitor'

type PerformanceSdk = typeof import('@react-native-firebase/perf')

const METHODS = ['GET', 'POST', 'PUT', 'DELETE', 'HEAD', 'PATCH', 'OPTIONS'] as const

export function openPerformance(notebook: DiagnosticsNotebook): PerformanceMonitor {
  return firebasePerformance() ?? notebookPerformance(notebook)
}

function firebasePerformance(): PerformanceMonitor | undefined {
  if (!hasFirebaseApp()) return undefined
  const sdk = firebaseSdk(
    'NativeRNFBTurboPerf',
    () => require('@react-native-firebase/perf') as PerformanceSdk,
  )
  if (!sdk) return undefined
  const performance = sdk.getPerformance()
  return {
    async setCollectionEnabled(enabled) {
      performance.dataCollectionEnabled = enabled
    },
    newTrace(name) {
      const trace = sdk.trace(performance, name)
      return {
        putAttribute: (key, value) => trace.putAttribute(key, value),
        incrementMetric: (key, by) => trace.incrementMetric(key, by),
        start: async () => void (await trace.start()),
        stop: async () => void (await trace.stop()),
      }
    },
    newHttpMetric(url, method) {
      const known = METHODS.find((name) => name === method.toUpperCase()) ?? 'GET'
      const metric = sdk.httpMetric(performance, url, known)
      return {
        putAttribute: (key, value) => metric.putAttribute(key, value),
        setRequestPayloadSize: (bytes) => metric.setRequestPayloadSize(bytes),
        setResponseCode: (status) => metric.setHttpResponseCode(status),
        setResponseContentType: (contentType) => metric.setResponseContentType(contentType),
        setResponsePayloadSize: (bytes) => metric.setResponsePayloadSize(bytes),
        start: async () => void (await metric.start()),
        stop: async () => void (await metric.stop()),
      }
    },
  }
}
