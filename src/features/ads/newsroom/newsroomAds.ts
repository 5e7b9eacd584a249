import type { ReactNode } from 'react'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { minutes, seconds } from '@/core/time/durations'
import type { AdsSdk } from '@/platform/ads/AdsSdk'
import { newsroomAd } from './NewsroomAd'

const domain = 'newsroom'
const patience = 10 * seconds
/** Whoever scrolls back finds the same one. */
const lifetime = 10 * minutes

/**
 * The advertising of builds without a maker's banners, as in browsers: the newsroom says what stands in a slot.
 */
export function newsroomAds(api: Pick<ApiClient, 'get'>): AdsSdk {
  // Named here, it is made ready here: its styles would hold up the frame in which the first advertisement comes.
  const drawingOf = newsroomAd
  return {
    initialise: async () => {},
    createBanner(adUnitId, { onLoaded, onFailedToLoad }) {
      const given = new AbortController()
      let view: ReactNode
      const load = async () => {
        const { signal } = given
        const address = `anuncios?unit=${encodeURIComponent(adUnitId)}`
        const answer = await api.get(address, { timeout: patience, lifetime, signal })
        if (signal.aborted) return
        if (answer.status === 404)
          return onFailedToLoad({ code: 3, domain, message: 'Nothing for this unit' })
        if (!answer.ok) return onFailedToLoad({ code: 0, domain, message: `Status ${answer.status}` })
        view = drawingOf(answer.json())
        onLoaded()
      }
      return {
        load: () =>
          void load().catch((error) => {
            if (!given.signal.aborted) onFailedToLoad({ code: 2, domain, message: String(error) })
          }),
        dispose: () => given.abort(),
        get view() {
          return view
        },
      }
    },
  }
}
