import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import { notebookPerformance } from './notebookPerformance'
import type { PerformanceMonitor } from './PerformanceMonitor'

/** The browser has no measuring service: its timings stay in the notebook. */
export function openPerformance(notebook: DiagnosticsNotebook): PerformanceMonitor {
  return notebookPerformance(notebook)
}
