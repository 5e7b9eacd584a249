import { StyleSheet, View } from 'react-native'
import { Logo } from '@/ui/brand/Logo'
import { firstIcons } from '@/ui/icons/firstIcons'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { laterIcons } from '@/ui/icons/laterIcons'
import { AppText, type TextVariant, textVariants } from '@/ui/text/AppText'
import { radius, space, type ThemeRoles, useTheme } from '@/ui/theme'
import { Row, Section } from './Section'

const sample = 'El río Magdalena vuelve a subir'
const grounds: (keyof ThemeRoles)[] = ['background', 'raised', 'surfaceMuted', 'fieldFill', 'accentSoft']
const inks: (keyof ThemeRoles)[] = ['text', 'textSecondary', 'textTertiary', 'accent', 'error']

export function FoundationSections() {
  const { roles, colors } = useTheme()
  return (
    <>
      <Section title="Letra">
        {(Object.keys(textVariants) as TextVariant[]).map((variant) => (
          <View key={variant} style={styles.sample}>
            <AppText variant="caption">{variant}</AppText>
            <AppText variant={variant}>{sample}</AppText>
          </View>
        ))}
      </Section>
      <Section title="Color">
        {grounds.map((ground) => (
          <View
            key={ground}
            style={[styles.ground, { backgroundColor: roles[ground], borderColor: roles.divider }]}
          >
            {[ground, ...inks].map((name, index) => (
              <AppText
                key={name}
                variant="label"
                style={{ color: index === 0 ? roles.text : roles[name], minWidth: 96 }}
              >
                {name}
              </AppText>
            ))}
          </View>
        ))}
        <Row>
          {Object.entries(colors).map(([name, color]) => (
            <View key={name} style={styles.swatch}>
              <View style={[styles.patch, { backgroundColor: color, borderColor: roles.divider }]} />
              <AppText variant="caption" numberOfLines={1}>
                {name}
              </AppText>
            </View>
          ))}
        </Row>
      </Section>
      <Section title="Marca e iconos">
        <Logo height={32} color={roles.text} />
        <View style={styles.icons}>
          {(Object.keys({ ...firstIcons, ...laterIcons }) as IconName[]).map((name) => (
            <View key={name} style={styles.icon}>
              <Icon name={name} color={roles.text} />
              <AppText variant="caption" numberOfLines={1} style={styles.iconName}>
                {name}
              </AppText>
            </View>
          ))}
        </View>
      </Section>
    </>
  )
}

const styles = StyleSheet.create({
  sample: { gap: 2 },
  ground: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: space.l,
    rowGap: space.xs,
    padding: space.l,
    borderRadius: radius.m,
    borderWidth: 1,
  },
  swatch: { width: 76, gap: space.xs },
  patch: { height: 40, borderRadius: radius.m, borderWidth: 1 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.l },
  icon: { width: 72, alignItems: 'center', gap: 6 },
  iconName: { fontSize: 10, maxWidth: 68 },
})
