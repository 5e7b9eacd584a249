import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { UserProfile } from '@/core/storage/UserProfile'
import { Icon } from '@/ui/icons/Icon'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { radius, space, useTheme } from '@/ui/theme'
import { DeveloperOptions } from './DeveloperOptions'
import { useQuickTaps } from './useQuickTaps'

interface ProfileHeaderCardProps {
  reader: UserProfile
  /** What the reader subscribes to, in the newspaper's words. */
  plan: string | undefined
  /** Empty while nobody knows. */
  place: string
}

/** Who reads. Five quick taps on the name open what developers need. */
export function ProfileHeaderCard({ reader, plan, place }: ProfileHeaderCardProps) {
  const { roles } = useTheme()
  const [isDeveloper, setIsDeveloper] = useState(false)
  const onProfileNameTap = useQuickTaps(5, () => setIsDeveloper(true))
  return (
    <View style={[styles.card, { borderColor: roles.divider, backgroundColor: roles.background }]}>
      <View style={[styles.mark, { backgroundColor: roles.accent }]} />
      <View style={styles.texts}>
        <Pressable onPress={onProfileNameTap} tabIndex={-1}>
          <AppText variant="headline" role="heading" aria-level={1}>
            {`${reader.firstName} ${reader.lastName}`.trim() || reader.username}
          </AppText>
        </Pressable>
        <AppText variant="summary">{reader.email}</AppText>
        {plan !== undefined && plan !== '' && (
          <View style={[styles.plan, { backgroundColor: roles.accentSoft }]}>
            <AppTranslatableText variant="kicker" style={{ color: roles.onAccentSoft }}>
              {plan}
            </AppTranslatableText>
          </View>
        )}
        {place !== '' && (
          <View style={styles.place}>
            <TranslatableSegmentsText
              variant="label"
              tone="textSecondary"
              numberOfLines={2}
              style={styles.placeText}
              segments={[
                { text: 'Localización actual:' },
                { text: ` ${place}`, translate: false, style: font('IBMPlexSans', 700) },
              ]}
            />
            <Icon name="location" size={16} color={roles.textSecondary} />
          </View>
        )}
      </View>
      {isDeveloper && <DeveloperOptions onClose={() => setIsDeveloper(false)} />}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: space.l,
    paddingHorizontal: space.xl,
    paddingVertical: space.l,
    borderBottomWidth: 1,
  },
  mark: { width: 4, borderRadius: 2 },
  texts: { flex: 1, gap: 2 },
  plan: {
    alignSelf: 'flex-start',
    marginTop: space.s,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: radius.pill,
  },
  place: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: space.s },
  placeText: { flexShrink: 1 },
})
