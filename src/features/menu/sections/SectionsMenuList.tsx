import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet, View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import { toSpanishTitleCase } from '@/core/text/titleCase'
import { IconButton } from '@/ui/buttons/IconButton'
import { useFold } from '@/ui/buttons/useFold'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'
import { useMenu } from '../MenuScope'
import { isSameItem, type MenuItem } from '../model/MenuItem'
import { SectionTabLabel } from '../strip/SectionTabLabel'

interface SectionsMenuListProps {
  sections: readonly MenuItem[]
  onOpen: (item: MenuItem) => void
}

/** Every section, each with its subsections behind an arrow. */
export function SectionsMenuList({ sections, onOpen }: SectionsMenuListProps) {
  const keyOf = ownKeys()
  return (
    <View role="list" accessibilityLabel={useTranslated('Secciones')}>
      {sections.map((item) => (
        // Its number is its place in the menu: what is unfolded stays so when a newer one comes.
        <SectionRow key={keyOf(item.alias || item.title)} item={item} onOpen={onOpen} />
      ))}
    </View>
  )
}

interface SectionRowProps {
  item: MenuItem
  onOpen: (item: MenuItem) => void
}

const SectionRow = observer(function SectionRow({ item, onOpen }: SectionRowProps) {
  const { links, menu } = useMenu()
  const current = menu.selectedMenuItem
  const [isExpanded, toggle] = useFold()
  const { roles, isDark } = useTheme()
  const title = toSpanishTitleCase(item.title)
  const name = useTranslated(title)
  // A mere heading leads nowhere.
  const subsections = item.subMenu.filter(({ alias }) => alias.trim() !== '')
  const hasSubsections = subsections.length > 0
  /** A group without a page of its own. */
  const isGroup = links.addressOf(item) === '/'
  const groupLabel = (
    <SectionTabLabel
      item={item}
      title={title}
      logoHeight={16}
      lines={2}
      style={{ fontSize: 15, color: roles.text }}
    />
  )
  return (
    <View role="listitem" style={[styles.section, { borderBottomColor: roles.divider }]}>
      <View style={styles.row}>
        {isGroup && !hasSubsections ? (
          <View style={styles.name}>{groupLabel}</View>
        ) : isGroup ? (
          <Pressable
            role="button"
            aria-expanded={isExpanded}
            onPress={toggle}
            style={({ pressed }) => [styles.name, pressed && { backgroundColor: roles.surfaceMuted }]}
          >
            {groupLabel}
          </Pressable>
        ) : (
          <Name item={item} title={title} isCurrent={current && isSameItem(item, current)} onOpen={onOpen} />
        )}
        {hasSubsections && (
          <IconButton
            icon={isExpanded ? 'chevronUp' : 'chevronDown'}
            label={isExpanded ? 'Ocultar subsecciones de' : 'Mostrar subsecciones de'}
            person={name}
            size={20}
            color={isDark ? roles.text : roles.accent}
            onPress={toggle}
          />
        )}
      </View>
      {isExpanded && (
        <View role="list" style={styles.subsections}>
          {subsections.map((below) => (
            <View key={`${below.id} ${below.alias}`} role="listitem" style={styles.row}>
              <Name item={below} title={toSpanishTitleCase(below.title)} onOpen={onOpen} />
            </View>
          ))}
        </View>
      )}
    </View>
  )
})

interface NameProps extends SectionRowProps {
  title: string
  isCurrent?: boolean
}

function Name({ item, title, isCurrent = false, onOpen }: NameProps) {
  const { roles } = useTheme()
  const { links } = useMenu()
  return (
    <LinkPressable
      address={links.addressOf(item)}
      accessibilityLabel={useTranslated(title)}
      aria-current={isCurrent ? 'page' : undefined}
      accessibilityState={{ selected: isCurrent }}
      onPress={() => onOpen(item)}
      style={({ pressed }) => [styles.name, pressed && { backgroundColor: roles.surfaceMuted }]}
    >
      <SectionTabLabel
        item={item}
        title={title}
        logoHeight={16}
        lines={2}
        style={{ fontSize: 15, color: isCurrent ? roles.accent : roles.text }}
      />
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  section: { borderBottomWidth: StyleSheet.hairlineWidth },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingRight: space.s },
  name: { flex: 1, minHeight: 48, justifyContent: 'center', paddingHorizontal: space.l },
  subsections: { paddingLeft: space.l, paddingBottom: space.s },
})
