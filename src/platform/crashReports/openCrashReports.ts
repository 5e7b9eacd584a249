import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import type { CrashReportSink } from './CrashReportSink'
import { notebookCrashReports } from './notebookCrashReports'

/** The browser has no crash-report service: its reports stay in the notebook. */
export function openCrashReports(notebook: DiagnosticsNotebook): () => CrashReportSink | undefined {
  const sink = notebookCrashReports(notebook)
  return () => sink
}
