import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import type { CleverTapSdk } from './CleverTapSdk'

/** That a reader's own words are told is worth knowing; they themselves would stay in memory after the reader has left. */
const ownWords = new Set(['Correo', 'Email', 'Name', 'Nombre', 'Apellido', 'Phone', 'Telefono'])

/** Browsers tell nobody: a developer sees what phones would tell. */
export function openCleverTap(notebook: DiagnosticsNotebook): CleverTapSdk | undefined {
  const { profile } = notebook
  const setProfile = (properties: Readonly<Record<string, unknown>>) => {
    // A whole profile, and of somebody else: nothing of the reader before stays.
    if ('Tipo_Usuario' in properties && properties.Identity !== profile.Identity)
      for (const name of Object.keys(profile)) delete profile[name]
    for (const [name, value] of Object.entries(properties)) profile[name] = ownWords.has(name) ? '…' : value
  }
  return {
    start() {},
    recordEvent: (name, properties) => notebook.noteEvent(name, properties, 'CleverTap'),
    setProfile,
    onUserLogin(profile) {
      notebook.noteEvent('user_id', { id: profile.Identity }, 'CleverTap')
      setProfile(profile)
    },
    setMultiValues: (name, values) => setProfile({ [name]: values }),
    removeValue: (name) => void delete profile[name],
    setLocation() {},
    setPushToken() {},
  }
}
