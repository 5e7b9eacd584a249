import { log } from '@/core/diagnostics/log'
import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import type { RunTask } from '@/core/happenings/Happenings'

interface TaskNeeds {
  reporter: Pick<ErrorReporter, 'recordError' | 'logDiagnosticEvent'>
  /** Where the reader is. */
  location: () => string
}

/** For what the front page starts and nobody waits for: a failure costs the reader nothing but that one task. */
export function homeTasks({ reporter, location }: TaskNeeds): RunTask {
  return async (action, task) => {
    try {
      await task()
    } catch (error) {
      log.debug(`BoardsNewsView: background task failed (${action}): ${error}`)
      const place = location()
      const descriptor = new ErrorDescriptor({
        feature: 'home_background_task',
        screen: 'BoardsNewsView',
        action,
        originLayer: 'app_domain',
        userImpact: 'degraded_experience',
        failureReason: 'background_task_failed',
        recoveryState: 'user_retry_required',
        owner: 'app',
        severity: 'P3',
      })
      void reporter.recordError(error, descriptor, { reason: 'Boards home background task failed' })
      reporter.logDiagnosticEvent('home_background_task_failed', {
        fields: { action, is_home_route_active: isHome(place), current_home_location: place },
      })
    }
  }
}

export function isHome(location: string): boolean {
  return /^\/home\/?(\?|$)/.test(location)
}
