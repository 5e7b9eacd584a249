import { getPerformance, httpMetric, trace as newTrace } from '@react-native-firebase/perf'
import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import { hasFirebaseApp } from '../firebase/hasFirebaseApp'
import { notebookPerformance } from './notebookPerformance'
import type { PerformanceMonitor } from './PerformanceMonitor'

const METHODS = ['GET', 'POST', 'PUT', 'DELETE', 'HEAD', 'PATCH', 'OPTIONS'] as const

export function openPerformance(notebook: DiagnosticsNotebook): PerformanceMonitor {
  if (!hasFirebaseApp()) return notebookPerformance(notebook)
  const performance = getPerformance()
  return {
    isCollecting: performance.dataCollectionEnabled,
    async setCollectionEnabled(enabled) {
      performance.dataCollectionEnabled = enabled
    },
    newTrace(name) {
      const trace = newTrace(performance, name)
      return {
        putAttribute: (key, value) => trace.putAttribute(key, value),
        incrementMetric: (key, by) => trace.incrementMetric(key, by),
        start: async () => void (await trace.start()),
        stop: async () => void (await trace.stop()),
      }
    },
    newHttpMetric(url, method) {
      const known = METHODS.find((name) => name === method.toUpperCase()) ?? 'GET'
      const metric = httpMetric(performance, url, known)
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
