import { StyleSheet, View } from 'react-native'
import { isJsonObject } from '@/core/text/json'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'
import { bannerSize } from '@/platform/ads/AdsSdk'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslatedParts } from '@/ui/text/translation/useTranslated'
import { radius, space } from '@/ui/theme'

interface Advertisement {
  company: string
  headline: string
  action: string
  ground: string
  ink: string
  picture: string
  address: string
}

/** Throws where the answer is no advertisement. */
export function newsroomAd(json: unknown) {
  const ad = isJsonObject(json) ? json : {}
  const names = ['company', 'headline', 'action', 'ground', 'ink', 'picture', 'address'] as const
  for (const name of names) if (typeof ad[name] !== 'string') throw new TypeError(`No advertisement: ${name}`)
  const link = parseLink(String(ad.address))
  if (!link || !isWebLink(link)) throw new TypeError('An advertisement leads to a page of the web')
  return <NewsroomAd ad={ad as unknown as Advertisement} />
}

/** It has its own colours, by day and by night, and letters that fit its box whatever size the pages have. */
function NewsroomAd({ ad }: { ad: Advertisement }) {
  const { company, headline, action, ground, ink, picture, address } = ad
  return (
    <LinkPressable
      address={address}
      aria-label={`${company}. ${useTranslatedParts([headline, action], ' ')}`}
      onPress={() => void outsideApps.open(address)}
      style={({ pressed }) => [styles.ad, { backgroundColor: ground }, pressed && styles.pressed]}
    >
      <NetworkPicture
        url={picture}
        alt=""
        width={bannerSize.width}
        // Its words can be read before the picture comes.
        style={[styles.picture, { backgroundColor: ground }]}
        placeholder={<View />}
      />
      <AppText variant="kicker" allowFontScaling={false} numberOfLines={1} style={{ color: ink }}>
        {company}
      </AppText>
      <View style={styles.words}>
        <AppTranslatableText
          variant="title"
          allowFontScaling={false}
          numberOfLines={2}
          style={[styles.headline, { color: ink }]}
        >
          {headline}
        </AppTranslatableText>
      </View>
      <View style={[styles.action, { backgroundColor: ink }]}>
        <AppTranslatableText variant="kicker" allowFontScaling={false} style={{ color: ground }}>
          {action}
        </AppTranslatableText>
      </View>
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  ad: {
    ...bannerSize,
    justifyContent: 'flex-end',
    padding: space.m,
    borderRadius: radius.m,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.9 },
  picture: { position: 'absolute', top: 0, left: 0, ...bannerSize },
  words: { marginTop: 2 },
  headline: { fontSize: 18, lineHeight: 21 },
  action: {
    alignSelf: 'flex-start',
    marginTop: space.s,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 13,
  },
})
