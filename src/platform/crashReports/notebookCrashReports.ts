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
    async setKeys(keys) {
      Object.assign(notebook.keys, keys)
    },
    async setUser(identifier) {
      notebook.user = identifier
    },
    async enableCollection() {},
  }
}
