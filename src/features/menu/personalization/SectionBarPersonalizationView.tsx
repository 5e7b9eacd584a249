import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { seconds } from '@/core/time/durations'
import { useIsUncovered } from '@/navigation/RouterScope'
import { useIsOnTop } from '@/navigation/useIsOnTop'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { useCoachMarks } from '@/ui/coachMarks/CoachMarksScope'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { ReorderList } from '@/ui/lists/ReorderList'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { radius, readingWidth, space, useScreen, useTheme } from '@/ui/theme'
import { personalizationTour } from '../hints/personalizationTour'
import { useMenu } from '../MenuScope'
import { isFixedItem, type MenuItem, todayAlias } from '../model/MenuItem'
import { tabs } from '../model/tabs'
import { SectionStrip } from '../strip/SectionStrip'
import { SectionBarDraft } from './SectionBarDraft'
import { FixedSectionRow, SectionPersonalizationRow } from './SectionPersonalizationRow'

const keyOf = ({ alias, id }: MenuItem) => `${id} ${alias}`

/** The reader chooses which sections the strip shows, and in which order. */
export const SectionBarPersonalizationView = observer(function SectionBarPersonalizationView() {
  const { menu, links, analytics } = useMenu()
  const coachMarks = useCoachMarks()
  const isUncovered = useIsUncovered()
  const isOnTop = useIsOnTop()
  const { roles } = useTheme()
  const { width, isTablet } = useScreen()
  const [draft] = useState(() => new SectionBarDraft(menu))
  usePageTitle('Personalizar secciones')

  useEffect(() => reaction(() => menu.sourceMenu, draft.followMenu), [menu, draft])
  useEffect(() => analytics.logPersonalizationOpened(), [analytics])
  useEffect(() => {
    if (!isUncovered) return
    const timer = setTimeout(() => coachMarks?.start(personalizationTour), 1 * seconds)
    return () => clearTimeout(timer)
  }, [coachMarks, isUncovered])

  const apply = async () => {
    if ((await draft.apply()) && isOnTop()) menu.onNavigate(tabs.home)
  }
  const open = (item: MenuItem) => {
    if (item.alias.trim() === todayAlias) menu.onNavigate(tabs.home)
    // Some sections are a page of the site, which is no tab by its address.
    else if (!links.openLink(item.alias)) links.openEntry(item)
  }

  const column = { marginHorizontal: isTablet ? Math.max(space.xxl, (width - readingWidth) / 2) : space.l }
  const { fixed, movable, preview } = draft
  // Where the window is low, the hint would point at what lies below it.
  const [isNew] = useState(() => coachMarks?.wasShown(personalizationTour) === false)
  // Once the reader moves rows, the list stays where they have it.
  const first = isNew && menu.items.find((item) => !isFixedItem(item))
  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <SectionStrip sections={preview} onSectionTap={open} />
      <TouchPlace style={[styles.head, column]}>
        <AppTranslatableText variant="label" role="heading" aria-level={1} style={styles.title}>
          PERSONALIZACIÓN
        </AppTranslatableText>
        <Button
          label="APLICAR"
          kind="outlined"
          shape="pill"
          onPress={() => void apply()}
          style={styles.button}
        />
      </TouchPlace>
      <ReorderList
        items={movable}
        keyOf={keyOf}
        nameOf={({ title }) => title}
        label="Secciones"
        ground="transparent"
        shownKey={first ? keyOf(first) : undefined}
        inset={column}
        header={
          <View style={styles.fixed}>
            <AppTranslatableText variant="caption" style={styles.explanation}>
              Personaliza la barra de navegación seleccionando y ordenando las secciones que prefieras.
            </AppTranslatableText>
            {fixed.map((item) => (
              <FixedSectionRow key={keyOf(item)} item={item} />
            ))}
          </View>
        }
        footer={
          <Button
            label="RESTAURAR"
            kind="outlined"
            shape="pill"
            onPress={draft.restore}
            style={[styles.button, styles.restore]}
          />
        }
        onMove={draft.move}
        renderItem={(item, handle) => (
          <SectionPersonalizationRow
            item={item}
            handle={handle}
            onPress={() => draft.toggle(item)}
            hintTarget={item === movable[0] ? 'personalization-list' : undefined}
          />
        )}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.s,
    paddingVertical: space.s,
  },
  title: { ...font('IBMPlexSans', 700), fontSize: 12, lineHeight: 18 },
  // As compact as the title beside it.
  button: { minHeight: 36, paddingHorizontal: space.l, borderRadius: radius.s },
  explanation: { paddingBottom: space.s },
  fixed: { paddingBottom: space.s },
  restore: { alignSelf: 'center', marginTop: space.l, marginBottom: space.xxl },
})
