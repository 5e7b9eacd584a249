import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { misNoticiasBanner } from '@/core/network/banner/bannerMessages'
import { ownKeys } from '@/core/text/ownKeys'
import { toSpanishTitleCase } from '@/core/text/titleCase'
import { normaliseNotificationTopic } from '@/core/topics/notificationTopics'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { useIsOnTop } from '@/navigation/useIsOnTop'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { SwitchTile } from '@/ui/fields/SwitchTile'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { PageScroll } from '@/ui/lists/PageScroll'
import { font } from '@/ui/text/fonts'
import { space, useScreen, useTheme } from '@/ui/theme'
import { CenterHeader, HeaderNote } from '../centre/CenterHeader'
import { centreMargin, centreWidth } from '../centre/centreMargins'
import { useNotifications } from '../NotificationsScope'
import { FoldingGroup } from './FoldingGroup'
import { TopicChoice } from './TopicChoice'
import {
  managedTopics,
  parseNotificationTopicGroups,
  sectionAliasTags,
  sectionTopics,
  topicsByTag,
  visibleSections,
  withTopics,
} from './topicGroups'

const saved = 'Tus ajustes se han guardado, consúltalos en cualquier momento en la campanita'

/** Whether notifications may come, and of which topics. */
export const NotificationCenterSettingsView = observer(function NotificationCenterSettingsView() {
  const { analytics, banners, centre, menu, myNews, prompts, topics } = useNotifications()
  const { isActive } = usePage()
  const router = useRouter()
  const isOnTop = useIsOnTop()
  const { roles } = useTheme()
  const { width } = useScreen()
  const { bottom } = useSafeInsets()
  const [choice] = useState(() => new TopicChoice(topics))
  const { groups, sections, managed, names } = useTopics()
  const isAllowed = centre.permissionState === 'subscribed'
  /** Who wants all before that has a moment to wait: among them would be some that nobody could switch off again. */
  const [areTopicsKnown, setTopicsKnown] = useState(false)
  usePageTitle('Configurar notificaciones')

  useEffect(
    () => analytics.logScreenView('Notification_Center_Settings', 'NotificationCenterSettingsView'),
    [analytics],
  )
  useEffect(() => {
    void choice.load()
    void menu.loadMenu({ forceRefresh: true })
    void myNews.topics.ask().then(() => setTopicsKnown(true))
  }, [choice, menu, myNews])
  useEffect(() => {
    if (isActive) void centre.refreshPermissionState()
  }, [centre, isActive])
  const { isLoading } = choice
  // With each change: while the push service can't say, it is asked again.
  useEffect(() => {
    if (isAllowed && !isLoading) void choice.follow(managed, names)
  })

  const apply = async () => {
    await choice.apply(managed, sectionAliasTags(sections), names)
    if (!isOnTop()) return
    if (router.canGoBack) router.back()
    else router.go('/home')
    banners.showBanner(misNoticiasBanner(saved))
  }
  // The newsroom may offer one topic under several names.
  const keyOf = ownKeys()
  const row = (topic: string, title: string, isInner = false) => (
    <SwitchTile
      key={keyOf(isInner ? `inner ${topic}` : topic)}
      title={title}
      isOn={choice.has(topic)}
      disabled={isLoading}
      isInner={isInner}
      titleStyle={isInner ? styles.inner : undefined}
      onChange={(isWanted) => choice.change(topic, isWanted)}
    />
  )
  const column = [styles.column, { paddingHorizontal: centreMargin(width) }]
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      <PageScroll contentContainerStyle={styles.content}>
        <CenterHeader title="Configurar notificaciones" titleStyle={styles.title} onBack={router.back}>
          <HeaderNote
            text="Personaliza tus notificaciones para mantenerte al tanto de lo que te interesa."
            style={styles.note}
          />
        </CenterHeader>
        <View style={column}>
          <SwitchTile
            title="Permitir Notificaciones"
            isOn={isAllowed}
            onChange={() => void prompts.openNotificationSettings('notification_center_settings_toggle')}
          />
          {isAllowed && (
            <SwitchTile
              title="Habilitar todas"
              isOn={choice.hasAll(managed)}
              disabled={isLoading || managed.length === 0}
              onChange={choice.changeAll}
            />
          )}
          <View style={[styles.line, { backgroundColor: roles.divider }]} />
          {isAllowed && (
            <>
              {groups.map(({ title, description, options }, index) => (
                <FoldingGroup key={`${index}-${title}`} title={title} description={description}>
                  <View style={styles.options}>
                    {options.map((option) => {
                      const topic = normaliseNotificationTopic(option.key)
                      return topic === '' ? null : row(topic, option.title)
                    })}
                  </View>
                </FoldingGroup>
              ))}
              {sections.length > 0 && (
                <FoldingGroup title="Secciones">
                  {sectionTopics(sections).map(({ topic, title, isInner }) =>
                    row(topic, toSpanishTitleCase(title), isInner),
                  )}
                </FoldingGroup>
              )}
            </>
          )}
        </View>
      </PageScroll>
      {isAllowed && (
        <TouchPlace style={[styles.foot, { borderColor: roles.divider, paddingBottom: space.m + bottom }]}>
          <View style={column}>
            <Button
              label="Aplicar"
              wide
              disabled={isLoading}
              busy={choice.isApplying || (choice.all && !areTopicsKnown)}
              onPress={() => void apply()}
            />
          </View>
        </TouchPlace>
      )}
    </View>
  )
})

/** What the newsroom publishes and the menu holds, as topics. The same as before while nothing of it has changed. */
function useTopics() {
  const { config, menu, myNews } = useNotifications()
  const published = config.getParsed('notification_center_pre_sections_groups', withTopics) ?? ''
  const { excludeFixedHomeSections } = menu
  const { categories } = myNews
  return useMemo(() => {
    const groups = parseNotificationTopicGroups(published)
    const sections = visibleSections(excludeFixedHomeSections, categories)
    return {
      groups,
      sections,
      managed: managedTopics(groups, sections),
      names: topicsByTag(groups, sections),
    }
  }, [published, excludeFixedHomeSections, categories])
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 96 },
  title: { fontSize: 24, lineHeight: 32 },
  note: { fontSize: 14, lineHeight: 20 },
  inner: font('IBMPlexSans', 400),
  options: { paddingLeft: space.m },
  column: { width: '100%', maxWidth: centreWidth, alignSelf: 'center' },
  line: { height: 1, marginVertical: space.m },
  foot: { paddingTop: space.m, borderTopWidth: StyleSheet.hairlineWidth },
})
