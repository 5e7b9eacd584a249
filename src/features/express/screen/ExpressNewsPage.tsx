import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { Fade } from '@/ui/layout/Fade'
import { useFootRoom } from '@/ui/layout/FootRoom'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { useShare } from '@/ui/overlays/useShare'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { uprightPicture } from '@/ui/pictures/uprightPicture'
import { publicoHeadlineExtraBoldStyle } from '@/ui/text/AppTextStyles'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, readingWidth, space, useScreen } from '@/ui/theme'
import type { ExpressNewsItem } from '../data/ExpressNewsItem'
import { useExpress } from '../ExpressScope'
import { ExpressActionButton } from './ExpressActionButton'
import { useIsUpright } from './useIsUpright'

interface ExpressNewsPageProps {
  item: ExpressNewsItem
  position: number
  isCurrent: boolean
  isInHome: boolean
}

/** The picture grows darker downwards, and once more behind the words. */
const overPicture = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.7)'] as const
const behindWords = [
  'rgba(0, 20, 35, 0)',
  'rgba(0, 20, 35, 0.4)',
  'rgba(0, 20, 35, 0.65)',
  'rgba(0, 20, 35, 0.75)',
  'rgba(0, 20, 35, 0.82)',
  'rgba(0, 20, 35, 0.9)',
] as const
const widestPanel = readingWidth + 2 * space.xl

/** A headline begins on its page, however long it is and whatever letters its reader has chosen. */
const largestLetters = 1.4
const lineHeight = 1.2
/** The bars of the home, and two lines of buttons. */
const roomOfOthers = 290

/** One news as large as the screen, with all that can be done with it. */
export const ExpressNewsPage = observer(function ExpressNewsPage(props: ExpressNewsPageProps) {
  const { item, position, isCurrent, isInHome } = props
  const { express, listen, openSummary, openArticle, saved, events } = useExpress()
  const screen = useScreen()
  const isUpright = useIsUpright()
  const isLow = screen.height < 500
  const isWide = screen.isTablet && !isUpright && !isLow
  const margin = isWide ? Math.max(0.12 * screen.width, (screen.width - widestPanel) / 2) : space.l
  const edge = isWide ? 0.02 * screen.height : space.l
  const footRoom = useFootRoom()
  // Held sideways, a phone may have its own buttons at that edge.
  const { right } = useSafeInsets()
  const growth = useGrowth()
  const shareText = useShare('Compartir artículo')
  const shareButton = useRef<ViewInstance>(null)
  const titleSize = isLow ? 18 : 21
  const titleLine = titleSize * lineHeight * Math.min(growth, largestLetters)
  const isSpoken = listen.isAllowed(item)
  const canListen = useRecording(item)
  const isSaved = saved?.isSaved(item.id) === true
  const hint = useTranslated('Doble toque para abrir la noticia')

  const share = () => {
    events.shared(item)
    void shareText(item.url, { anchor: shareButton.current })
  }
  return (
    <View style={[styles.page, isUpright && styles.upright]}>
      <NetworkPicture
        {...uprightPicture(isUpright ? { ...screen, width: (screen.height * 9) / 16 } : screen)}
        url={item.image || undefined}
        alt=""
        eager
        style={styles.picture}
      />
      <Fade colors={overPicture} style={StyleSheet.absoluteFill} />
      {(isLow || growth > 1.25) && <View style={styles.shade} />}
      {!express.tutorialVisible && (
        <TouchPlace
          style={[
            styles.panel,
            {
              paddingTop: edge,
              paddingLeft: margin,
              paddingRight: margin + right,
              // The buttons bring most of it along.
              paddingBottom: edge - space.m + footRoom,
            },
          ]}
          aria-hidden={!isCurrent}
        >
          <Fade colors={behindWords} style={StyleSheet.absoluteFill} />
          <View style={styles.row}>
            {/* Heard first, though the buttons stand before it. */}
            <Pressable
              role="link"
              accessibilityHint={hint}
              onPress={() => openArticle(item, position, isInHome)}
              style={({ pressed }) => [styles.title, pressed && styles.pressed]}
            >
              <AppTranslatableText
                role="heading"
                numberOfLines={isLow ? 2 : Math.floor((screen.height - roomOfOthers) / titleLine)}
                maxFontSizeMultiplier={largestLetters}
                style={publicoHeadlineExtraBoldStyle('#FFFFFF', titleSize, lineHeight)}
              >
                {item.title}
              </AppTranslatableText>
            </Pressable>
            <View style={[styles.icons, isLow && styles.iconRow]}>
              {canListen && (
                <IconButton
                  icon="volume"
                  label="Escuchar"
                  hint="Reproduce En 3 minutos desde esta noticia"
                  size={22}
                  color="#FFFFFF"
                  onPress={() => listen.openAudio(item)}
                />
              )}
              <View ref={shareButton} collapsable={false}>
                <IconButton
                  icon="share"
                  label="Compartir artículo"
                  size={22}
                  color="#FFFFFF"
                  disabled={item.url === ''}
                  onPress={share}
                />
              </View>
            </View>
          </View>
          <View style={styles.actions}>
            {isSpoken && (
              <ExpressActionButton
                icon="sparkles"
                label="RESUMEN"
                onPress={() => openSummary(item, position)}
              />
            )}
            {isSpoken && saved && <View style={styles.divider} />}
            {saved && (
              <ExpressActionButton
                icon="bookmark"
                label={isSaved ? 'GUARDADO' : 'GUARDAR'}
                isOn={isSaved}
                onPress={() => saved.toggle(item)}
              />
            )}
          </View>
        </TouchPlace>
      )}
    </View>
  )
})

/** The way to listen shows once the recording is known to exist. */
function useRecording(item: ExpressNewsItem): boolean {
  const { listen } = useExpress()
  const [spokenId, setSpokenId] = useState<number>()
  useEffect(() => {
    if (!listen.isAllowed(item)) return
    return listen.whenKnown(item, (isThere) => isThere && setSpokenId(item.id))
  }, [listen, item])
  return spokenId === item.id
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000A14', overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%', backgroundColor: '#000A14' },
  /** On a wide screen as upright as on a phone, in the middle. */
  upright: { alignSelf: 'center', height: '100%', aspectRatio: 9 / 16, borderRadius: radius.l },
  /** Where the words reach up to the brightest part of the picture. */
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 10, 20, 0.5)' },
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
  },
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 3 },
  /** Their room for a finger reaches beyond what is seen of them. */
  icons: { marginLeft: -11 },
  iconRow: { flexDirection: 'row' },
  title: { flex: 1, paddingRight: space.l },
  pressed: { opacity: 0.72 },
  /** Large letters may need a line for each. */
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    minHeight: 44,
    marginLeft: -space.s,
  },
  divider: { width: 2, height: 16, marginHorizontal: space.xs, backgroundColor: '#FFFFFF' },
})
