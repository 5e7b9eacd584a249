import { useEffect } from 'react'
import type { BannerMessage } from '@/core/network/banner/bannerMessages'
import { useAnnounce } from '@/ui/text/translation/useAnnounce'

/** Tells readers who listen to a phone of a banner. */
export function useAnnouncedBanner(banner: BannerMessage | undefined) {
  const announce = useAnnounce()
  useEffect(() => {
    if (banner) announce(banner.title, banner.message)
  }, [banner, announce])
}
