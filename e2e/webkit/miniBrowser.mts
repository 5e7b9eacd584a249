import { existsSync, globSync } from 'node:fs'
import { delimiter, join } from 'node:path'

const hasScreen = (process.env.PATH ?? '')
  .split(delimiter)
  .some((folder: string) => existsSync(join(folder, 'Xvfb')))

/**
 * WebKitGTK's small browser, which has Safari's engine: the one that `WEBKIT` names, or the newest installed. There is none
 * without Xvfb, on whose screens it is shown.
 */
export const miniBrowser = hasScreen
  ? (process.env.WEBKIT ??
    globSync(['/usr/lib/*/webkit*gtk-*/MiniBrowser', '/usr/libexec/webkit*gtk-*/MiniBrowser']).sort().at(-1))
  : undefined
