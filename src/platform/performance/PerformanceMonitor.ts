/** A running measurement with a few texts that say how it went. */
interface Measurement {
  /** At most five attributes; putting a name again replaces its value. */
  putAttribute(name: string, value: string): void
  start(): Promise<void>
  stop(): Promise<void>
}

export interface PerformanceTrace extends Measurement {
  incrementMetric(name: string, by: number): void
}

export interface HttpMetric extends Measurement {
  setRequestPayloadSize(bytes: number): void
  setResponseCode(status: number): void
  setResponseContentType(contentType: string): void
  setResponsePayloadSize(bytes: number): void
}

/** The service that collects timings. */
export interface PerformanceMonitor {
  /** As decided last, maybe at an earlier start. */
  readonly isCollecting: boolean
  setCollectionEnabled(enabled: boolean): Promise<void>
  newTrace(name: string): PerformanceTrace
  newHttpMetric(url: string, method: string): HttpMetric
}
