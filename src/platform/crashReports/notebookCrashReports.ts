import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import type { CrashReportSink } from './CrashReportSink'

export function notebookCrashReports(notebook: DiagnosticsNotebook): CrashReportSink {
  return {
    async recordError(report) {
      notebook.noteReport(report)
    },
    async log(line) {
      notebook.noteBreadcrumb(line)
    },
    async setKey(key, value) {
      notebook.keys[key] = value
    },
    async setUser(identifier) {
      notebook.user = identifier
    },
    async enableCollection() {},
  }
}
