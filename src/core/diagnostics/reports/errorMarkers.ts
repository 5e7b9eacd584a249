import { serverPhrases } from './serverPhrases'

/**
 * Fragments by which failures are recognised, all in lower case. The first one that an error's text
 * contains is named in the diagnostics, so the order counts.
 */

/** Trouble of the network or the platform, and known harmless states: never a crash. */
export const nonFatalMarkers: readonly string[] = [
  // Network and name resolution
  'socketexception',
  'failed host lookup',
  'unable to resolve host',
  'no address associated with hostname',
  'temporary failure in name resolution',
  'nodename nor servname provided',
  'a server with the specified hostname could not be found',
  'network is unreachable',
  'network request failed',
  'failed to fetch',
  'typeerror: load failed',
  'networkerror when attempting to fetch',
  'typeerror: fetch failed',
  'a network error occurred', // a typeface did not arrive in a browser
  'asyncrequireerror', // the code of a screen did not arrive
  'could not connect to the server',
  'the internet connection appears to be offline',
  'the network connection was lost',
  'connection failed',
  'no route to host',
  'connection reset by peer',
  'software caused connection abort',
  'connection refused',
  'connection closed before full header was received',
  'connection closed while receiving data',
  'connection aborted',
  'write failed',
  'operation timed out',
  'connection timed out',
  'request timed out',
  'timeoutexception',
  'timeouterror',
  'aborterror',
  "can't assign requested address",

  // Web view provider
  'missingwebviewpackageexception',
  'failed to load webview provider',

  // HTTP and storage
  'clientexception',
  'httpexception',
  'cursor window allocation',
  'quotaexceedederror',
  'bad file descriptor',
  'os error: invalid argument, errno = 22',

  // Images and content parsing
  'fallback content',
  'cannot be loaded as an image',
  'http error code',
  'http error, uri =',
  'could not decompress image',
  'failed to load the image',
  'failed to decode image',
  'formatexception',
  'json parse error',
  'is not valid json',
  'unexpected end of json input',
  'unexpected character (at character 1)',
  'invalid svg data',

  // TLS
  'handshakeexception',
  'connection terminated during handshake',
  'handshake error in client',
  'sslv3_alert_handshake_failure',
  'certificate_verify_failed',
  'self signed certificate in certificate chain',
  'unable to get local issuer certificate',
  'trust anchor for certification path not found',
  'hostname mismatch',
  'unsupported_protocol',

  // Connectivity, in the words of the app and its servers
  'no network connectivity detected',
  'no hay conexión a internet',
  'no logramos conectarnos',
  'la solicitud tardó demasiado',
  'errorservetimeout',
  'returned 0',

  // Images and the device
  'is not an avif file',
  'invalid image data',
  'decoded image has been disposed',
  'no space left on device',
  'enospc',
  'stream has been disposed',
  'cannot use shared object that was already released',

  // A screen that closed while its work was still under way
  "can't perform a react state update on a component that hasn't mounted yet",
  "can't perform a react state update on an unmounted component",
  'unable to find node on an unmounted component',
  'no se pudo abrir la aplicación de correo',
  'scrolltoindex should be used in conjunction with getitemlayout',
  'scrolltoindex out of range',
  'resizeobserver loop',
  'the play() request was interrupted',

  // The web view inside the app
  'loading interrupted',
  'nsurlerrordomain error -999',
  'net::err_aborted',
  "'rncwebviewmodule' could not be found",

  // Content that did not arrive
  'potential null value detected in refresh token response',
  'refresh session response validation - potential null fields detected',
  'refresh token network/request error',
  'recurso no encontrado',

  // Accounts and services
  '[auth/network-request-failed]',

  // Miscellaneous
  'enoent',
  'api error handler',
  'unknown marker id',
  'unknown_view',
  'unable to find viewstate for tag',

  ...serverPhrases,
]

/** Failures of the platform underneath the app: a crash report that carries one is sent as non-fatal. */
export const fatalDowngradeMarkers: readonly string[] = [
  'failed to submit image decoding command buffer',
  'image upload failed due to loss of gpu access',
  'loss of gpu access',
  'session activation failed',
  '560557684', // the operating system's code of the same failure
  "call to function 'audioplayer.remove' has been rejected",
  'mapsapi.updatetileoverlays',
  'airmapurltile',
]

const FAILURE_REASONS: readonly [fragment: string, reason: string][] = [
  ['session activation failed', 'platform_audio_session_activation_failed'],
  ['560557684', 'platform_audio_session_activation_failed'],
  ['audioplayer.remove', 'audio_plugin_stream_teardown_missing_channel'],
  ['mapsapi.updatetileoverlays', 'google_maps_controller_channel_detached'],
  ['failed to submit image decoding command buffer', 'platform_image_decode_command_buffer_failed'],
  ['loss of gpu access', 'platform_gpu_access_lost'],
]

export function failureReasonForMarker(marker: string): string | undefined {
  return FAILURE_REASONS.find(([fragment]) => marker.includes(fragment))?.[1]
}
