import { NativeModules } from 'react-native'
import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import type { MarfeelChannel } from './MarfeelChannel'

/** Nothing in a build without the service's library. */
export const openMarfeel = (_: DiagnosticsNotebook): MarfeelChannel | undefined =>
  NativeModules['com.kovarelo.app/marfeel'] ?? undefined
