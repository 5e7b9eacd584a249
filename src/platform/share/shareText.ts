import { log } from '@/core/diagnostics/log'
import { guardTap } from '../secondTap/guardTap'
import type { ShareOptions, ShareOutcome } from './ShareOptions'

/** Hands a text to the device's share sheet. Never throws; a reader who closes the sheet has shared all the same. */
export async function shareText(
  text: string,
  { subject, onFailure }: ShareOptions = {},
): Promise<ShareOutcome> {
  guardTap(true)
  try {
    if (navigator.share) {
      await navigator.share(
        /^https?:\/\/\S+$/.test(text) ? { url: text, title: subject } : { text, title: subject },
      )
      return 'shared'
    }
  } catch (error) {
    // Closed again, or open already.
    if (error instanceof DOMException && /^(Abort|InvalidState)Error$/.test(error.name)) return 'shared'
    log.debug(`Error al compartir: ${error}`)
  }
  try {
    // Web views of other apps refuse the newer way, and pages without encryption have none.
    await (navigator.clipboard?.writeText(text).catch(() => copyAsBefore(text)) ?? copyAsBefore(text))
    return 'copied'
  } catch (error) {
    log.debug(`Error al compartir: ${error}`)
    onFailure?.(error)
    return 'unavailable'
  }
}

function copyAsBefore(text: string) {
  const write = (event: ClipboardEvent) => {
    event.clipboardData?.setData('text/plain', text)
    event.preventDefault()
  }
  document.addEventListener('copy', write)
  const isCopied = document.execCommand('copy')
  document.removeEventListener('copy', write)
  if (!isCopied) throw new Error('The browser copies nothing')
}
