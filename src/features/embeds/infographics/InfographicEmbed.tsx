import { type ReactNode, useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { minutes } from '@/core/time/durations'
import { SeenSpinner } from '@/ui/loading/SeenSpinner'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { radius, useScreen, useTheme } from '@/ui/theme'
import { fitInfographic } from '../page/fitInfographic.text'
import { SiteEmbed } from '../views/SiteEmbed'
import { useNear } from '../views/useNear'
import { type FoundImages, findInfographicImages } from './infographicImages'

interface InfographicEmbedProps {
  address: string
  title?: string
  fallback: ReactNode
}

/** Up to this width the picture for phones reads better. */
const widestPhonePicture = 598

/** Some are drawn anew several times a day. */
const lifetime = 10 * minutes

/** What was found, and how high it was, the last time: phones make its row anew for readers who come back. */
const known = new Map<string, { images: FoundImages; at: number }>()
const shapes = new Map<string, number>()

/** An infographic as the picture that it is. Pages that are more than a picture stand as pages. */
export function InfographicEmbed({ address, title = 'Infografia', fallback }: InfographicEmbedProps) {
  const [found, setFound] = useState(known.get(address)?.images)
  const screen = useScreen()
  const { roles } = useTheme()
  const [width, setWidth] = useState(0)
  const [hasFailed, setFailed] = useState(false)
  const [, setShape] = useState<number>()
  const place = useRef<ViewInstance>(null)
  const isNear = useNear(place)
  useEffect(() => {
    let isHere = true
    const before = known.get(address)
    if (!before || Date.now() - before.at > lifetime)
      void findInfographicImages(address, before?.images).then((images) => {
        // Without an answer the next time may bring one.
        if (images) known.set(address, { images, at: Date.now() })
        else known.delete(address)
        if (isHere) setFound(images ?? 'none')
      })
    return () => {
      isHere = false
    }
  }, [address])

  if (found === 'none' || hasFailed)
    return (
      <SiteEmbed
        address={address}
        title={title}
        kind="infographic"
        scripts={fallbackScripts}
        fallback={fallback}
      />
    )
  const isNarrow = (width || screen.width) <= widestPhonePicture
  const picture = found && ((isNarrow && found.mobile) || found.desktop)
  const shape = shapes.get(picture || '')
  return (
    <View ref={place} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {picture && width > 0 ? (
        <NetworkPicture
          url={picture}
          // Nobody knows its shape before it has come: it comes before its reader.
          eager={isNear}
          width={width}
          alt={title}
          aspectRatio={shape ?? 4 / 3}
          fit="contain"
          onShape={(shape) => {
            shapes.set(picture, shape)
            setShape(shape)
          }}
          onError={() => {
            // It may have been a guess, made while the page could not be had.
            known.delete(address)
            setFailed(true)
          }}
        />
      ) : shape ? (
        // As high as it will be in a moment: nothing around it moves.
        <View style={{ aspectRatio: shape }} />
      ) : (
        <View style={[styles.coming, { backgroundColor: roles.surfaceMuted }]}>
          <SeenSpinner size={22} />
        </View>
      )}
    </View>
  )
}

const fallbackScripts = [fitInfographic()]

const styles = StyleSheet.create({
  coming: { height: 240, alignItems: 'center', justifyContent: 'center', borderRadius: radius.m },
})
