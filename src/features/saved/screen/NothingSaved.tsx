import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { PageScroll } from '@/ui/lists/PageScroll'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { HighlightedTermsText } from '@/ui/text/HighlightedTermsText'
import { radius, space, useIsLow, useTheme } from '@/ui/theme'

export function NothingSaved() {
  const { roles } = useTheme()
  const isLow = useIsLow()
  return (
    <PageScroll role="status" contentContainerStyle={[styles.view, isLow && styles.low]}>
      <AppTranslatableText variant="headline" role="heading" style={styles.words}>
        En este momento no tienes artículos guardados
      </AppTranslatableText>
      <View aria-hidden style={styles.picture}>
        {[0, 1, 2].map((place) => (
          <View
            key={place}
            style={[
              styles.card,
              {
                backgroundColor: roles.raised,
                borderColor: roles.divider,
                transform: [{ rotate: `${(place - 1) * 7}deg` }, { translateX: (place - 1) * 34 }],
              },
            ]}
          >
            <View style={[styles.image, { backgroundColor: roles.accentSoft }]}>
              {place === 2 && <Icon name="bookmark" size={28} color={roles.accent} filled />}
            </View>
            <View style={[styles.line, { backgroundColor: roles.skeleton }]} />
            <View style={[styles.line, styles.short, { backgroundColor: roles.skeleton }]} />
          </View>
        ))}
      </View>
      <HighlightedTermsText
        variant="summary"
        style={styles.words}
        text={'Para guardar un artículo debes ir a un artículo y seleccionar la opción de "Guardar"'}
        terms={['"Guardar"']}
        highlightStyle={font('IBMPlexSans', 700)}
      />
    </PageScroll>
  )
}

const styles = StyleSheet.create({
  view: {
    flexGrow: 1,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: 400,
    padding: space.xxl,
    paddingBottom: 96,
    gap: space.xxl,
  },
  low: { paddingVertical: space.s, gap: space.l },
  words: { textAlign: 'center' },
  picture: { width: 180, height: 150 },
  card: {
    position: 'absolute',
    left: 35,
    width: 110,
    height: 142,
    padding: 10,
    gap: 8,
    borderWidth: 1,
    borderRadius: radius.m,
    boxShadow: '0 6px 18px rgba(0, 20, 35, 0.1)',
  },
  image: { height: 68, borderRadius: radius.s, alignItems: 'center', justifyContent: 'center' },
  line: { height: 8, borderRadius: 4 },
  short: { width: '60%' },
})
