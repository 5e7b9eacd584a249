import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import type { MarfeelChannel } from './MarfeelChannel'

/** Browsers tell nobody: a developer sees what phones would tell. */
export function openMarfeel(notebook: DiagnosticsNotebook): MarfeelChannel | undefined {
  const note = (name: string) => async (given: Readonly<Record<string, string>>) => {
    notebook.noteEvent(name, given, 'Marfeel')
    return true
  }
  return {
    initialize: async () => true,
    trackUrl: note('trackUrl'),
    trackLandingUrl: note('trackLandingUrl'),
    setUserType: note('setUserType'),
    setSiteUserId: note('setSiteUserId'),
  }
}
