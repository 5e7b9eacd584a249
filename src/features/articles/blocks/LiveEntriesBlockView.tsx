import { Fragment, useRef } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { joinSentences } from '@/core/text/joinSentences'
import { ownKeys } from '@/core/text/ownKeys'
import {
  type LiveEntry,
  type ShareLink,
  type ShareNetwork,
  shareNetworks,
} from '@/features/news/detail/ArticleBlock'
import { hasContent } from '@/features/news/detail/hasContent'
import { openApp } from '@/features/web/browser/openApp'
import { externalPlatformKey } from '@/features/web/rules/outsideLinks'
import { useWeb } from '@/features/web/WebScope'
import { guardTap } from '@/platform/secondTap/guardTap'
import { Icon } from '@/ui/icons/Icon'
import { useLandmark } from '@/ui/lists/useLandmark'
import { useShare } from '@/ui/overlays/useShare'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useTranslated, useTranslatedParts, useTranslations } from '@/ui/text/translation/useTranslated'
import { WholeWords } from '@/ui/text/WholeWords'
import { radius, space, useTheme } from '@/ui/theme'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'
import { blockName } from './blockName'

/** A running coverage as a timeline, the newest entry on top. */
export function LiveEntriesBlockView({ data, renderBlock }: BlockViewProps<'mam'>) {
  const keyOf = ownKeys()
  return (
    <View role="list">
      {data.entries.map((entry) => {
        const name = keyOf(`${entry.date} ${entry.title || (entry.blocks[0] && blockName(entry.blocks[0]))}`)
        return <LiveEntryView key={name} name={name} entry={entry} renderBlock={renderBlock} />
      })}
    </View>
  )
}

function LiveEntryView({
  name,
  entry,
  renderBlock,
}: { name: string; entry: LiveEntry } & Pick<BlockViewProps<'mam'>, 'renderBlock'>) {
  const { roles } = useTheme()
  const title = useArticleText('entryTitle')
  // Word by word as it stands below: the translator isn't asked once more for every hour of the day.
  const said = ['Actualización', entry.date, entry.title]
  const [update, date, headline = ''] = useTranslations(said) ?? said
  const label = joinSentences([date ? `${update}, ${date}` : '', headline])
  const unnamed = useTranslated('Actualización minuto a minuto')
  return (
    <View
      {...useLandmark(name)}
      role="listitem"
      aria-label={label || unnamed}
      style={[styles.entry, { borderColor: roles.accent }]}
    >
      <View style={styles.head}>
        <View style={[styles.ring, { borderColor: roles.accent }]} />
        {entry.date !== '' && <AppTranslatableText variant="kicker">{entry.date}</AppTranslatableText>}
      </View>
      {entry.title !== '' && (
        <WholeWords role="heading" aria-level={3} style={[title, { color: roles.text }]}>
          <TranslatableTextBuilder text={entry.title} />
        </WholeWords>
      )}
      {entry.blocks.filter(hasContent).map((block, index) => (
        <Fragment key={index}>{renderBlock(block)}</Fragment>
      ))}
      <ShareBar links={entry.shareLinks} subject={entry.title || entry.date} />
    </View>
  )
}

const networkNames: Record<ShareNetwork, string> = {
  facebook: 'Facebook',
  whatsapp: 'WhatsApp',
  twitter: 'X',
  telegram: 'Telegram',
  email: 'correo',
}

function ShareBar({ links, subject }: { links: LiveEntry['shareLinks']; subject: string }) {
  const offered = shareNetworks.flatMap((network) => {
    const link = links[network]
    return link ? [{ network, link }] : []
  })
  if (offered.length === 0) return null
  return (
    <View style={styles.shareBar}>
      {offered.map(({ network, link }) => (
        <ShareButton key={network} name={networkNames[network]} subject={subject} link={link} />
      ))}
    </View>
  )
}

function ShareButton({ name, subject, link }: { name: string; subject: string; link: ShareLink }) {
  const { roles } = useTheme()
  const shareText = useShare()
  const web = useWeb()
  const button = useRef<ViewInstance>(null)
  /** A network has an address that shares something there; any other one is what is to be shared. */
  const share = async () => {
    // The other app would be told twice.
    guardTap(true)
    const isSharing = externalPlatformKey(link.href) !== ''
    if (!isSharing || !(await openApp(link.href, web))) await shareText(link.href, { anchor: button.current })
  }
  return (
    <Pressable
      ref={button}
      role="button"
      accessibilityLabel={useTranslatedParts([`Compartir por ${name}`, subject], ': ')}
      hitSlop={12}
      onPress={() => void share()}
    >
      <NetworkPicture
        url={link.image}
        alt=""
        fit="contain"
        // The paper's name, which stands in for other pictures, would be no sign of a button.
        placeholder={<Icon name="share" size={20} color={roles.accent} />}
        style={styles.network}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  // Hour, title and text begin at one edge, and their line where the text above and below it does.
  entry: { borderLeftWidth: 1, paddingLeft: space.m, paddingBottom: 36, gap: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  ring: { width: 11, height: 11, borderWidth: 2, borderRadius: radius.pill },
  // So far apart that each has its 44 points to touch.
  shareBar: { flexDirection: 'row', justifyContent: 'flex-end', gap: 24 },
  network: { width: 20, height: 20, backgroundColor: 'transparent' },
})
