import { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { Late } from '@/core/async/Late'
import { CacheLifetimes } from '@/core/config/CacheLifetimes'
import { Environment } from '@/core/config/environment'
import { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { buildRemoteConfigDefaults } from '@/core/config/remoteConfigDefaults'
import { PerformanceEnablement } from '@/core/diagnostics/performance/PerformanceEnablement'
import { PerformanceService } from '@/core/diagnostics/performance/PerformanceService'
import type { MeasuredApp } from '@/core/diagnostics/performance/performanceAttributes'
import { remoteConfigProfile } from '@/core/diagnostics/performance/performanceSampling'
import { buildIdentityKeys } from '@/core/diagnostics/reports/buildIdentity'
import { CrashReporter } from '@/core/diagnostics/reports/CrashReporter'
import { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { ErrorReportingService } from '@/core/diagnostics/reports/ErrorReportingService'
import type { GlobalErrorHandlers } from '@/core/diagnostics/reports/GlobalErrorHandlers'
import { StartupSession } from '@/core/diagnostics/startup/StartupSession'
import { Happenings } from '@/core/happenings/Happenings'
import { GlobalBannerStore } from '@/core/network/banner/GlobalBannerStore'
import { ApiClient, type ApiFetch } from '@/core/network/client/ApiClient'
import { ConnectivityChecker, connectivityProbeTargets } from '@/core/network/client/ConnectivityChecker'
import { PerformanceInterceptor } from '@/core/network/client/PerformanceInterceptor'
import { Connection } from '@/core/network/connection/Connection'
import { ApiDiagnostics } from '@/core/network/failures/ApiDiagnostics'
import type { ApiFailureCrashReporter } from '@/core/network/failures/ApiFailureCrashReporter'
import { KeptSession } from '@/core/session/KeptSession'
import { SecureSessionStorage } from '@/core/storage/SecureSessionStorage'
import { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { openAppLifecycle } from '@/platform/appLifecycle/openAppLifecycle'
import { openConnectivity } from '@/platform/connectivity/openConnectivity'
import { openCrashReports } from '@/platform/crashReports/openCrashReports'
import { DiagnosticsNotebook } from '@/platform/diagnosticsNotebook/DiagnosticsNotebook'
import { openFirebase } from '@/platform/firebase/openFirebase'
import { newsroomOrigin } from '@/platform/newsroom/newsroomOrigin'
import { readInstalledPackage } from '@/platform/packageInfo/readInstalledPackage'
import { openPerformance } from '@/platform/performance/openPerformance'
import { openPreferences } from '@/platform/preferences/openPreferences'
import { openRemoteConfig } from '@/platform/remoteConfig/openRemoteConfig'
import { openRuntimeInfo } from '@/platform/runtimeInfo/openRuntimeInfo'
import { openSecureStore } from '@/platform/secureStore/openSecureStore'
import { StartupPhases } from '../start/StartupPhases'
import { MadeOnce } from './MadeOnce'

/**
 * What every floor of the app can use: the device, the settings, what is kept, reports and the network. Each object
 * is made when it is first asked for, and gets what it needs through its constructor.
 */
export class CoreServices extends MadeOnce {
  // What the device gives

  get notebook() {
    return this.once('notebook', () => new DiagnosticsNotebook())
  }
  get installedPackage() {
    return this.once('installedPackage', readInstalledPackage)
  }
  get runtime() {
    return this.once('runtime', openRuntimeInfo)
  }
  get lifecycle() {
    return this.once('lifecycle', openAppLifecycle)
  }
  get connectivity() {
    return this.once('connectivity', openConnectivity)
  }
  get firebase() {
    return this.once('firebase', () => openFirebase(this.notebook))
  }

  // Settings and what is kept on the device

  get environment() {
    return this.once('environment', () => new Environment(newsroomOrigin()))
  }
  get sessionStorage() {
    return this.once('sessionStorage', () => new SecureSessionStorage(openSecureStore()))
  }
  get preferences() {
    return this.once('preferences', () => new SharedPreferencesService(openPreferences, this.sessionStorage))
  }
  get config() {
    return this.once('config', () => {
      const client = openRemoteConfig(`${this.environment.apiUrl}remote-config.json`)
      return new RemoteConfigService(client, buildRemoteConfigDefaults(this.environment), this.connection)
    })
  }
  get lifetimes() {
    return this.once('lifetimes', () => new CacheLifetimes(this.config))
  }

  get keptSession() {
    return this.once('keptSession', () => new KeptSession(this.sessionStorage, this.preferences))
  }

  /** Observable, as `session` is: both read what the device keeps. */
  get isSignedIn(): boolean {
    return this.keptSession.isSignedIn
  }

  // What happened, for us to see afterwards

  get measuredApp(): MeasuredApp {
    return this.once('measuredApp', () => ({
      platform: this.runtime.platform,
      isProductionEnvironment: () => this.environment.isProduction,
      installedPackage: () => this.installedPackage,
      isSignedIn: () => this.isSignedIn,
      savedTier: () => this.keptSession.plan?.tier,
    }))
  }
  get crashReporter() {
    return this.once('crashReporter', () => new CrashReporter(openCrashReports(this.notebook)))
  }
  get buildKeys() {
    return buildIdentityKeys({
      isProductionEnvironment: () => this.environment.isProduction,
      installedPackage: () => this.installedPackage,
      remoteConfigProfile: () => remoteConfigProfile(this.config),
    })
  }
  get errorReporter() {
    return this.once('errorReporter', () => new ErrorReporter(this.crashReporter, () => this.buildKeys))
  }
  get errors() {
    return this.once('errors', () => new ErrorReportingService(this.errorReporter))
  }
  get startupSession() {
    return this.once('startupSession', () => new StartupSession(this.errorReporter))
  }
  get startupPhases() {
    return this.once('startupPhases', () => new StartupPhases(this.startupSession))
  }
  /** For what no code of the app has caught. */
  get uncaughtErrors(): Pick<GlobalErrorHandlers, 'onError' | 'onRejection' | 'onRenderError'> {
    return this.once('uncaughtErrors', () => {
      const { errorReporter, startupSession, startupPhases } = this
      const late = new Late(async () => {
        const { GlobalErrorHandlers } = await import('@/core/diagnostics/reports/GlobalErrorHandlers')
        return new GlobalErrorHandlers(errorReporter, startupSession, () => startupPhases.elapsedMs)
      })
      return {
        onError: (error) => late.do((handlers) => handlers.onError(error)),
        onRejection: (reason) => late.do((handlers) => handlers.onRejection(reason)),
        onRenderError: (failure) => late.do((handlers) => handlers.onRenderError(failure)),
      }
    })
  }
  get performance() {
    return this.once('performance', () => {
      const enablement = new PerformanceEnablement({
        app: this.measuredApp,
        config: this.config,
        preferences: this.preferences,
      })
      return new PerformanceService(
        () => openPerformance(this.notebook),
        () => enablement.decide(),
        this.measuredApp,
      )
    })
  }
  get analytics() {
    return this.once('analytics', () => new AnalyticsService())
  }
  get happenings() {
    return this.once('happenings', () => new Happenings())
  }

  // The network

  get apiDiagnostics() {
    return this.once('apiDiagnostics', () => new ApiDiagnostics(this.errorReporter))
  }
  private get interceptor() {
    return this.once('interceptor', () => {
      // Few calls fail, and fewer newsrooms ask for reports of them: its code comes when it has something to do.
      const reporter = new Late(
        async () =>
          new (await import('@/core/network/failures/ApiFailureCrashReporter')).ApiFailureCrashReporter(
            this.errorReporter,
            this.config,
            this.measuredApp,
          ),
      )
      const failures: Pick<ApiFailureCrashReporter, 'reportIfNeeded'> = {
        reportIfNeeded: async (request) => {
          if (this.config.getFlag('performance_api_failure_crashlytics_enabled'))
            await (await reporter.load()).reportIfNeeded(request)
        },
      }
      return new PerformanceInterceptor(this.performance, this.config, this.environment.siteDomain, failures)
    })
  }
  /** The one maker of clients: whatever they ask for is measured, reported and kept by the same rules. */
  clientFor(baseUrl: string, fetch?: ApiFetch): ApiClient {
    return new ApiClient({
      baseUrl,
      lifetimes: this.lifetimes,
      connection: this.connection,
      diagnostics: this.apiDiagnostics,
      interceptor: this.interceptor,
      fetch,
    })
  }
  get api() {
    return this.once('api', () => this.clientFor(this.environment.apiUrl))
  }
  /** Whoever waits for the network waits here. */
  get connection() {
    return this.once('connection', () => new Connection())
  }
  /** Whether the network leads anywhere. */
  get internet() {
    return this.once('internet', () => {
      const { connectivity, environment } = this
      const others = connectivity.mayAskForeignHosts ? environment.list('PROBE_URLS') : [environment.apiUrl]
      return new ConnectivityChecker(connectivityProbeTargets(environment.get('API_AUTH'), others))
    })
  }
  get banner() {
    return this.once(
      'banner',
      () => new GlobalBannerStore(this.internet, this.connectivity, this.lifecycle, this.connection),
    )
  }

  // Languages

  /** Puts the paper into other languages. Whoever reads it in Spanish never needs the code. */
  get translation() {
    return this.once(
      'translation',
      () => new Late(async () => (await import('./openTranslation')).openTranslation(this)),
    )
  }
}
