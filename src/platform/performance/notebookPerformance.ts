import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import type { HttpMetric, PerformanceMonitor, PerformanceTrace } from './PerformanceMonitor'

/** Notes each measurement when it stops; a request is noted under its method and address. */
export function notebookPerformance(notebook: DiagnosticsNotebook): PerformanceMonitor {
  return {
    isCollecting: true,
    setCollectionEnabled: async () => undefined,
    newTrace: (name) => newMeasurement(notebook, name),
    newHttpMetric: (url, method) => newMeasurement(notebook, `${method} ${url}`),
  }
}

function newMeasurement(notebook: DiagnosticsNotebook, name: string): PerformanceTrace & HttpMetric {
  const attributes: Record<string, string> = {}
  const metrics: Record<string, number> = {}
  let startedAt: number | undefined
  return {
    putAttribute(key, value) {
      attributes[key] = value
    },
    incrementMetric(key, by) {
      metrics[key] = (metrics[key] ?? 0) + by
    },
    setRequestPayloadSize(bytes) {
      metrics.request_payload_size = bytes
    },
    setResponseCode(status) {
      metrics.response_code = status
    },
    setResponseContentType(contentType) {
      attributes.content_type = contentType
    },
    setResponsePayloadSize(bytes) {
      metrics.response_payload_size = bytes
    },
    async start() {
      startedAt ??= notebook.now()
    },
    async stop() {
      if (startedAt === undefined) return
      notebook.noteTrace({ name, startedAt, attributes, metrics })
      startedAt = undefined
    },
  }
}
