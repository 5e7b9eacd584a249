import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BannerMessage } from '@/core/network/banner/bannerMessages'
import type { GlobalBannerStore } from '@/core/network/banner/GlobalBannerStore'
import { tellsChanges } from '@/platform/screenReader/spoken'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { Transition } from '@/ui/layout/Transition'
import { TopBannerCard } from './TopBannerCard'

interface TopBannerProps {
  banners: Pick<GlobalBannerStore, 'banner' | 'leavesAt' | 'hideBanner'>
}

/** The app bar and the section bar stay free. */
const topBars = 55 + 40

/** A banner that leaves by itself, over every screen. Touches pass through it unless the reader may close it. */
export const TopBanner = observer(function TopBanner({ banners }: TopBannerProps) {
  const { leavesAt, hideBanner } = banners
  const { top, left, right } = useSafeInsets()
  const banner = banners.banner?.autoDismiss ? banners.banner : undefined
  // A banner that was replaced or taken away is still drawn until its way out is over.
  const [drawn, setDrawn] = useState<readonly BannerMessage[]>([])
  if (banner && !drawn.includes(banner)) {
    setDrawn([...drawn.filter(({ title }) => title !== banner.title), banner])
  }

  return (
    <View
      style={[styles.place, { top: top + topBars, left, right, pointerEvents: 'box-none' }]}
      {...tellsChanges}
    >
      {drawn.map((message) => (
        <SlidingIn
          key={message.title}
          isCurrent={message === banner}
          touchable={message === banner && message.closable}
          onGone={() => setDrawn((messages) => messages.filter((other) => other !== message))}
        >
          <TopBannerCard
            message={message}
            leavesAt={message === banner ? leavesAt : undefined}
            onClose={message.closable ? hideBanner : undefined}
          />
        </SlidingIn>
      ))}
    </View>
  )
})

interface SlidingInProps {
  isCurrent: boolean
  touchable: boolean
  onGone: () => void
  children: ReactNode
}

const arriving = [0, 0, 0.58, 1] as const
const going = [0.42, 0, 1, 1] as const
/** About a fifth of a banner's height. */
const away = { opacity: 0, translateY: -14 }
const there = {}

function SlidingIn({ isCurrent, touchable, onGone, children }: SlidingInProps) {
  return (
    <Transition
      from={away}
      to={isCurrent ? there : away}
      duration={250}
      curve={isCurrent ? arriving : going}
      onEnd={isCurrent ? undefined : onGone}
      style={[!isCurrent && styles.leaving, { pointerEvents: touchable ? 'auto' : 'none' }]}
    >
      {children}
    </Transition>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  /** The current card gives the place its height: phones deliver no touches outside of it. */
  leaving: { position: 'absolute', left: 0, right: 0 },
})
