import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { electionsAlias } from '@/features/menu/model/MenuItem'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, useScreen, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { FlagLine } from '../FlagLine'
import { useIsInSection } from '../useIsInSection'

const title = 'Resultados Presidenciales Primera Vuelta'

/** Stands over the results. From everywhere else it leads to all of the coverage. */
export const ResultsBanner = memo(function ResultsBanner() {
  const { openLink } = useElections()
  const { isTablet, isLandscape } = useScreen()
  const size = sizes[!isTablet ? 'phone' : isLandscape ? 'lying' : 'standing']
  const label = useTranslated(title)
  const hint = useTranslated('Doble toque para ir a Elecciones 2026')
  const { roles } = useTheme()
  const look = [styles.banner, { minHeight: size.height, gap: size.gap, backgroundColor: roles.accentSoft }]
  const content = (
    <>
      <View style={styles.logo}>
        <Icon name="vote" size={size.logo} color={roles.accent} />
        <AppTranslatableText
          style={[styles.name, { color: roles.accent, fontSize: size.logo - 3, lineHeight: size.logo }]}
        >
          Elecciones 2026
        </AppTranslatableText>
      </View>
      <AppTranslatableText
        role="heading"
        aria-level={2}
        style={[styles.title, { fontSize: size.title, lineHeight: size.title + 4 }]}
      >
        {title}
      </AppTranslatableText>
      <View style={styles.flag}>
        <FlagLine height={4} />
      </View>
    </>
  )
  if (useIsInSection()) return <View style={look}>{content}</View>
  return (
    <Pressable
      role="link"
      accessibilityLabel={label}
      accessibilityHint={hint}
      onPress={() => openLink(`/${electionsAlias}`)}
      style={({ pressed }) => [look, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  )
})

/** The banner is as high as its place allows: tablets on their side have the least. */
const sizes = {
  phone: { height: 68, logo: 16, gap: 6, title: 14 },
  standing: { height: 76, logo: 20, gap: 6, title: 18 },
  lying: { height: 48, logo: 15, gap: 2, title: 15 },
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingTop: 4,
    paddingBottom: 8,
    borderRadius: radius.m,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.85 },
  logo: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: font('PublicoHeadline', 800),
  title: { ...font('IBMPlexSans', 700), textAlign: 'center' },
  flag: { position: 'absolute', left: 0, right: 0, bottom: 0 },
})
