import { isJsonObject } from '@/core/text/json'
import { numberIn } from './HeightReport'

/**
 * The height that a frame of somebody else asks for, in whichever words its maker uses: nobody can look inside. 0 when a
 * message is about something else.
 */
export function heightInFrameMessage(message: unknown): number {
  if (typeof message === 'string') {
    // "[iFrameSizer]name:height:width:reason"
    const sized = /^\[iFrameSizer\][^:]*:([\d.]+)/.exec(message)?.[1]
    if (sized) return numberIn(sized)
    if (!message.startsWith('{') || message.length > 10_000) return 0
    try {
      return heightInFrameMessage(JSON.parse(message))
    } catch {
      return 0
    }
  }
  if (!isJsonObject(message)) return 0
  if (message.type === 'embed-size') return numberIn(message.height)
  const charts = message['datawrapper-height']
  if (isJsonObject(charts)) return numberIn(Object.values(charts)[0])
  // The photo network's "MEASURE", and the short films' player.
  if (message.type === 'MEASURE' && isJsonObject(message.details)) return numberIn(message.details.height)
  if (typeof message.signalSource === 'string') return numberIn(message.height)
  const tweet = message['twttr.embed']
  if (isJsonObject(tweet) && tweet.method === 'twttr.private.resize' && Array.isArray(tweet.params))
    return isJsonObject(tweet.params[0]) ? numberIn(tweet.params[0].height) : 0
  return 0
}
