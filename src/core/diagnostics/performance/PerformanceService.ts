import type {
  HttpMetric,
  PerformanceMonitor,
  PerformanceTrace,
} from '@/platform/performance/PerformanceMonitor'
import { log } from '../log'
import { type MeasuredApp, performanceUserType, startupTraceAttributes } from './performanceAttributes'
import { sanitizeTraceAttributes } from './traceAttributes'

type TraceAttributes = Readonly<Record<string, string>>

interface RunningTrace {
  trace: PerformanceTrace
  attributes: TraceAttributes
  /** The phone answers later; a trace that ends before that still has to be stopped. */
  started: Promise<void>
}

/**
 * The app's named traces, at most one running per name. While measuring is off every operation does
 * nothing, so callers never ask first; and no failure of measuring ever reaches them.
 */
export class PerformanceService {
  private monitor: PerformanceMonitor | undefined
  private initialised = false
  private isEnabled = false
  private readonly activeTraces = new Map<string, RunningTrace>()

  /** `decideEnablement` tells whether this installation is measured; it is asked once. */
  constructor(
    private readonly openMonitor: () => PerformanceMonitor | undefined,
    private readonly decideEnablement: () => Promise<boolean>,
    private readonly app: MeasuredApp,
  ) {}

  get enabled(): boolean {
    return this.isEnabled && this.monitor !== undefined
  }

  /** What an earlier start has decided holds until this one has: the first request doesn't wait for that. */
  resume() {
    try {
      this.monitor = this.openMonitor()
      this.isEnabled = this.monitor?.isCollecting ?? false
    } catch (error) {
      log.debug(`📊 PerformanceService: Error en inicialización: ${error}`)
    }
  }

  async initialize(): Promise<void> {
    if (this.initialised) return
    try {
      this.monitor = this.openMonitor()
      this.isEnabled = await this.decideEnablement()
      await this.monitor?.setCollectionEnabled(this.isEnabled)
      if (this.enabled) {
        log.debug('📊 PerformanceService: Configuración global preparada')
        log.debug('📊 PerformanceService: Inicializado y habilitado')
      } else {
        log.debug('📊 PerformanceService: Inicializado pero deshabilitado')
      }
    } catch (error) {
      log.debug(`📊 PerformanceService: Error en inicialización: ${error}`)
    }
    this.initialised = true
  }

  /** Replaces a running trace of the same name. */
  async startTrace(name: string, attributes: TraceAttributes = {}): Promise<PerformanceTrace | undefined> {
    if (!this.enabled || !this.monitor) return undefined
    let running: RunningTrace | undefined
    try {
      const earlier = this.stopTrace(name)
      const trace = this.monitor.newTrace(name)
      running = { trace, attributes, started: earlier.then(() => trace.start()) }
      this.activeTraces.set(name, running)
      await running.started
      log.debug(`📊 PerformanceService: Trace iniciado: ${name}`)
      return trace
    } catch (error) {
      if (this.activeTraces.get(name) === running) this.activeTraces.delete(name)
      log.debug(`📊 PerformanceService: Error iniciando trace ${name}: ${error}`)
      return undefined
    }
  }

  async stopTrace(name: string, finalAttributes: TraceAttributes = {}): Promise<void> {
    const running = this.activeTraces.get(name)
    if (!this.enabled || !running) return
    this.activeTraces.delete(name)
    try {
      await running.started
    } catch {
      // Whoever started it has noted that.
      return
    }
    // Only now is it known which are worth the few places that there are.
    const all = { ...this.globalAttributes(), ...running.attributes, ...finalAttributes }
    for (const [key, value] of Object.entries(sanitizeTraceAttributes(all))) {
      try {
        running.trace.putAttribute(key, value)
      } catch (error) {
        log.debug(`📊 PerformanceService: Atributo final ignorado ${name}.${key}: ${error}`)
      }
    }
    try {
      await running.trace.stop()
      log.debug(`📊 PerformanceService: Trace detenido: ${name}`)
    } catch (error) {
      if (!this.activeTraces.has(name)) this.activeTraces.set(name, running)
      log.debug(`📊 PerformanceService: Error deteniendo trace ${name}: ${error}`)
    }
  }

  /** A measurement of one request, not yet started; nothing while measuring is off. */
  newHttpMetric(url: string, method: string): HttpMetric | undefined {
    return this.enabled ? this.monitor?.newHttpMetric(url, method) : undefined
  }

  /** What every measurement says about the app and its reader. */
  globalAttributes(): TraceAttributes {
    const attributes: Record<string, string> = {}
    try {
      attributes.app_flavor = this.app.isProductionEnvironment() ? 'production' : 'development'
      attributes.user_type = performanceUserType(this.app)
    } catch (error) {
      log.debug(`📊 PerformanceService: Error obteniendo atributos globales: ${error}`)
    }
    return attributes
  }

  startupTraceAttributes(operationResult: string): TraceAttributes {
    return startupTraceAttributes(this.app, operationResult)
  }

  /** Measured from outside: the configuration is read before measuring can begin. */
  async recordStartupRemoteConfig(durationMs: number): Promise<void> {
    const name = 'startup_remote_config'
    const trace = await this.startTrace(name, this.startupTraceAttributes('success'))
    try {
      trace?.incrementMetric('duration_ms', durationMs)
      if (trace) log.debug(`📊 PerformanceService: Métrica establecida: ${name}.duration_ms = ${durationMs}`)
    } catch (error) {
      log.debug(`📊 PerformanceService: Error estableciendo métrica ${name}.duration_ms: ${error}`)
    }
    await this.stopTrace(name, this.startupTraceAttributes('success'))
  }
}
