import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { UserProfile } from '@/core/storage/UserProfile'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { ShortcutChipGrid } from '@/ui/chips/ShortcutChipGrid'
import { Icon } from '@/ui/icons/Icon'
import { useKeptScroll } from '@/ui/layout/useKeptScroll'
import { PageScroll } from '@/ui/lists/PageScroll'
import { ProfileMenuRow } from '@/ui/lists/ProfileMenuRow'
import { Spinner } from '@/ui/loading/Spinner'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { useGrowth } from '@/ui/text/useGrowth'
import { readingWidth, space, useIsLow, useTheme } from '@/ui/theme'
import { useAccount } from '../AccountScope'
import { AnonymousUserView } from './AnonymousUserView'
import { currentLocationText } from './currentLocationText'
import { LanguageSelectionSheet } from './LanguageSelectionSheet'
import { ProfileHeaderCard } from './ProfileHeaderCard'
import { entryIds, type ProfileMenuEntry } from './ProfileMenuProvider'
import { useProfileActions } from './useProfileActions'

/** The reader's own page. When their session ends meanwhile, the invitation to sign in takes its place. */
export const HomeProfileView = observer(function HomeProfileView() {
  const { reader } = useAccount().session
  // Whoever leaves is on the way to the welcome, not to the page of guests.
  const [leaving, setLeaving] = useState<UserProfile>()
  const shown = leaving ?? reader
  return shown ? (
    <Profile reader={shown} isLeaving={leaving !== undefined} setLeaving={setLeaving} />
  ) : (
    <AnonymousUserView />
  )
})

interface ProfileProps {
  reader: UserProfile
  isLeaving: boolean
  setLeaving: (reader: UserProfile | undefined) => void
}

const Profile = observer(function Profile({ reader, isLeaving, setLeaving }: ProfileProps) {
  const { analytics, session, menu, preferences, theme, version, renderTextSize } = useAccount()
  const { entry, isActive } = usePage()
  const scroller = useKeptScroll(entry.key)
  const { roles } = useTheme()
  const { open, opening, signOut, sheet, closeSheet, translator } = useProfileActions()
  // Who they are goes away with the rest where it would take a quarter of the page.
  const isLow = useIsLow()
  const isCramped = useGrowth() >= 1.5 || isLow
  usePageTitle('Preferencias')

  useEffect(() => {
    if (isActive) analytics.profileOpened()
  }, [isActive, analytics])
  // What the reader has changed on a page of the site, their name or their plan, shows when they come back.
  const isAtSite = useRouter().current.route.name === 'render-web-view'
  const wasAtSite = useWasLeft(!isAtSite)
  useEffect(() => {
    if (wasAtSite) void session.callRefreshSession({ force: true })
  }, [wasAtSite, session])

  const leave = () => {
    setLeaving(reader)
    void signOut().finally(() => setLeaving(undefined))
  }
  const rows = (items: readonly ProfileMenuEntry[]) =>
    items.map((item) => (
      <ProfileMenuRow
        key={item.id}
        icon={item.icon}
        title={item.title}
        note={item.note}
        isFeatured={item.id === entryIds.language}
        isOn={item.id === entryIds.darkMode ? theme.isDark : undefined}
        isBusy={item.id === opening}
        onPress={() => open(item)}
      />
    ))

  // Whoever leaves sees it as it was: what the device has kept of them is gone before the welcome is there.
  const header = useRef<ReactNode>(undefined)
  if (!isLeaving)
    header.current = (
      <ProfileHeaderCard
        reader={reader}
        plan={session.plan?.label}
        place={currentLocationText(preferences)}
      />
    )
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      {!isCramped && <View style={styles.column}>{header.current}</View>}
      <PageScroll ref={scroller} contentContainerStyle={[styles.column, styles.content]}>
        {isCramped && <View style={styles.scrolledHeader}>{header.current}</View>}
        {rows(menu.accountItems)}
        <Group title="Contenido">
          {menu.featuredContent.length > 0 && (
            <View style={[styles.tiles, { borderColor: roles.divider }]}>
              <ShortcutChipGrid items={menu.featuredContent} onPress={open} />
            </View>
          )}
          {rows(menu.otherContent)}
        </Group>
        <Group title="Configuración">{rows(menu.settingsItems)}</Group>
        <Group title="Legal">{rows(menu.legalItems)}</Group>
        <Pressable
          role="button"
          disabled={isLeaving}
          onPress={leave}
          style={({ pressed }) => [styles.leave, pressed && { backgroundColor: roles.pressed }]}
        >
          <View style={styles.leaveIcon}>
            {isLeaving ? (
              <Spinner size={21} color={roles.accent} immediate />
            ) : (
              <Icon name="logout" size={21} color={roles.accent} />
            )}
          </View>
          <AppTranslatableText variant="button">Cerrar sesión</AppTranslatableText>
        </Pressable>
        <TranslatableSegmentsText
          variant="caption"
          style={styles.version}
          segments={[{ text: 'Versión:' }, { text: ` ${version}`, translate: false }]}
        />
      </PageScroll>
      {renderTextSize(sheet === 'textSize', closeSheet)}
      {translator && (
        <LanguageSelectionSheet
          translation={translator}
          isOpen={sheet === 'languages'}
          onClose={closeSheet}
        />
      )}
    </View>
  )
})

function Group({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.group}>
      <AppTranslatableText variant="title" role="heading">
        {title}
      </AppTranslatableText>
      {children}
    </View>
  )
}

/** True from the moment that the reader is back. */
function useWasLeft(isHere: boolean): boolean {
  const [visit, setVisit] = useState({ isHere, wasLeft: false })
  if (visit.isHere !== isHere) setVisit({ isHere, wasLeft: isHere })
  return visit.wasLeft
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { width: '100%', maxWidth: readingWidth, alignSelf: 'center' },
  content: { paddingHorizontal: space.xl, paddingBottom: space.xxl },
  scrolledHeader: { marginHorizontal: -space.xl },
  group: { marginTop: space.xxl },
  tiles: { marginTop: space.l, paddingBottom: space.l, borderBottomWidth: 1 },
  leave: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 56, marginTop: space.xl },
  leaveIcon: { width: 26, alignItems: 'center' },
  version: { marginTop: space.s },
})
