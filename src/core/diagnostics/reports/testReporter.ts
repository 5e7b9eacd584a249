import { notebookCrashReports } from '@/platform/crashReports/notebookCrashReports'
import { DiagnosticsNotebook } from '@/platform/diagnosticsNotebook/DiagnosticsNotebook'
import { CrashReporter } from './CrashReporter'
import { ErrorReporter } from './ErrorReporter'

/** For tests: a reporter whose reports and breadcrumbs can be read in its notebook. */
export function testReporter({ clock = () => 0 }: { clock?: () => number } = {}) {
  const notebook = new DiagnosticsNotebook(clock)
  const sink = notebookCrashReports(notebook)
  const crashReporter = new CrashReporter(() => sink)
  const reporter = new ErrorReporter(crashReporter, () => ({ app_env: 'pre' }), clock)
  return { reporter, crashReporter, notebook, sink }
}

/** A breadcrumb's event name and its fields. */
export function breadcrumb(line: string | undefined): { event: string; fields: Record<string, unknown> } {
  const [event = '', json = '{}'] = (line ?? '').split(' | ')
  return { event, fields: JSON.parse(json) }
}
