import { useEffect } from 'react'
import type { BannerMessage } from '@/core/network/banner/bannerMessages'
import { announce } from '@/platform/screenReader/announce'
import { useTranslatedParts } from '@/ui/text/translation/useTranslated'

/** Tells readers who listen to a phone of a banner, once and in their language as far as it is known by then. */
export function useAnnouncedBanner(banner: BannerMessage | undefined) {
  const said = useTranslatedParts(banner ? [banner.title, banner.message] : [], '. ')
  // biome-ignore lint/correctness/useExhaustiveDependencies: a translation that comes later is no other banner
  useEffect(() => {
    if (banner) announce(said)
  }, [banner])
}
