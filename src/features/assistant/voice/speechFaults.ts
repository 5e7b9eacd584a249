import { Platform } from 'react-native'
import { ErrorDescriptor, type ErrorOwner } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { SpeechFault } from '@/platform/speech/Speech'

const permissionPlace = {
  android: 'Ve a Configuración > Aplicaciones > Kovarelo > Permisos > Micrófono y actívalo.',
  ios: 'Ve a Configuración > Apps > Kovarelo y activa el micrófono y el reconocimiento de voz.',
  web: 'Actívalo en los permisos que tu navegador le da a esta página.',
}
const whatIsMissing = {
  android: 'en este dispositivo Android. Verifica que Google app esté instalada y actualizada.',
  ios: 'en este momento. Verifica que el dictado esté activado en Configuración > General > Teclado.',
  web: 'en este navegador. Escribe tu pregunta.',
}
const here = <Text>(texts: { android: Text; ios: Text; web: Text }) =>
  texts[Platform.OS as keyof typeof texts]

/** What the reader is told; nothing where they know it themselves. */
export function messageOfFault(fault: SpeechFault): string | undefined {
  switch (fault) {
    case 'permission':
      return `Necesitas otorgar permisos de micrófono para usar esta función. ${here(permissionPlace)}`
    case 'network':
      return 'Se requiere conexión a internet para el reconocimiento de voz'
    case 'unavailable':
      return `El reconocimiento de voz no está disponible ${here(whatIsMissing)}`
    case 'timeout':
      return 'Se agotó la espera. Inténtalo de nuevo.'
    case 'unknown':
      return 'No pudimos escucharte. Inténtalo de nuevo o escribe tu pregunta.'
    default:
      return undefined
  }
}

const codes: Record<SpeechFault, [code: string, owner: ErrorOwner]> = {
  permission: ['speech_permission_denied', 'user'],
  network: ['speech_network_error', 'network'],
  unavailable: ['speech_recognizer_not_available', 'platform'],
  timeout: ['speech_timeout', 'sdk'],
  unknown: ['speech_unknown_error', 'sdk'],
  silence: ['speech_no_match', 'user'],
  interrupted: ['speech_interrupted', 'platform'],
}

/** How far listening had come: the device hasn't let it begin, has failed to begin, or has ended it. */
export type FaultStage = 'speech_initialize' | 'speech_start_listening' | 'speech_on_error'

const reasons: Record<FaultStage, string> = {
  speech_initialize: 'Speech recognition unavailable after initialize',
  speech_start_listening: 'Speech recognition could not start',
  speech_on_error: 'Speech recognition callback failed',
}

export const errorOfFault = (stage: FaultStage, detail: string) => new Error(`${reasons[stage]}: ${detail}`)

export function descriptorOfStage(action: string): ErrorDescriptor {
  return new ErrorDescriptor({
    feature: 'chatbot',
    screen: 'ChatSpeechToText',
    action,
    originLayer: 'native_bridge',
    reportPolicy: 'breadcrumb_only',
  })
}

export function descriptorOfFault(
  fault: SpeechFault,
  stage: FaultStage,
  context: Record<string, string>,
): ErrorDescriptor {
  const [code, owner] = codes[fault]
  // Phones without it, and readers who don't want it, are no fault of ours.
  const isRefused = stage === 'speech_initialize'
  return descriptorOfStage(stage).copyWith({
    isRecovered: false,
    userImpact: 'degraded_experience',
    failureReason: isRefused ? 'speech_initialize_unavailable' : code,
    recoveryState: 'user_retry_required',
    owner: isRefused ? 'sdk' : owner,
    severity: 'P4',
    reportPolicy: isRefused ? 'breadcrumb_only' : 'report',
    suppressionReason: isRefused ? 'speech_initialize_unavailable_recovered' : undefined,
    context,
  })
}
