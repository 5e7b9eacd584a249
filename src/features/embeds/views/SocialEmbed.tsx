import { type ReactNode, useMemo } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useTheme } from '@/ui/theme'
import { useEmbeds } from '../EmbedsScope'
import { postBridge } from '../model/ElectionPageBridgeConfig'
import { isKnownService, postFrameAddress, type SocialNetwork, usualPostHeight } from '../model/networks'
import { EmbedFrame } from './EmbedFrame'
import { useEmbedLinks } from './useEmbedLinks'

interface SocialEmbedProps {
  network: SocialNetwork
  /** The post's address at its network. */
  post: string
  /** The frame that came with the post's code; used where the post itself isn't named. */
  frame?: string
  title: string
  fallback: ReactNode
}

/**
 * A post as its network shows it. It is the network's own page for this one post: in there it may do what it likes, and it
 * reaches nothing else.
 */
export function SocialEmbed({ network, post, frame = '', title, fallback }: SocialEmbedProps) {
  const embeds = useEmbeds()
  const { isDark } = useTheme()
  const { width, height } = useWindowDimensions()
  const directory = embeds.directory()
  const address =
    postFrameAddress(network, post, directory, isDark) ?? (isKnownService(frame, directory) ? frame : '')
  const mayOpen = useEmbedLinks('post', address)
  const embed = useMemo(() => ({ kind: 'foreign', address }) as const, [address])
  // As on the largest phones: on a desk it would begin far too high.
  const start = usualPostHeight(network, Math.min(width, widest), Math.min(height, 960))
  const limits = useMemo(() => ({ start, ...(network === 'spotify' && soundPlayer) }), [start, network])
  if (address === '') return fallback
  return (
    <View style={styles.post}>
      <EmbedFrame
        // The same post in another dress has the same height.
        key={post || frame}
        name={`${network} ${post || frame}`}
        embed={embed}
        title={title}
        limits={limits}
        bridge={postBridge}
        mayOpen={mayOpen}
        fallback={fallback}
      />
    </View>
  )
}

/** No network draws its posts wider than this. */
const widest = 550
/** One with a long list of episodes is opened in full only by those who want that. */
const soundPlayer = { least: 180, collapsed: 900 }

const styles = StyleSheet.create({ post: { width: '100%', maxWidth: widest, alignSelf: 'center' } })
