import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import { absentFirebase } from './absentFirebase'
import type { Firebase } from './Firebase'

/** The browser build reports to no project. */
export function openFirebase(notebook: DiagnosticsNotebook): Firebase {
  return absentFirebase(notebook)
}
