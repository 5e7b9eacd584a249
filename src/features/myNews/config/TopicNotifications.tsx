import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { SwitchTile } from '@/ui/fields/SwitchTile'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { LongList } from '@/ui/lists/LongList'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { readingWidth, space, useScreen, useTheme } from '@/ui/theme'
import type { MyNewsCategory } from '../data/MyNewsCategory'
import { useMyNews } from '../MyNewsScope'
import { NoTopics } from './NoTopics'
import { useTopicSaving } from './useTopicSaving'

const none: readonly MyNewsCategory[] = []

/** The topics as a list of switches, below the one for all notifications. */
export const TopicNotifications = observer(function TopicNotifications() {
  const { myNews, notifications, session, finish } = useMyNews()
  const router = useRouter()
  const save = useTopicSaving({ isForNotifications: true })
  const { roles } = useTheme()
  const { width } = useScreen()
  const { bottom } = useSafeInsets()
  const [isAsking, setAsking] = useState(false)
  const { categories, isSaving, areAllSelected } = myNews
  const { isAllowed } = notifications
  usePageTitle('Configurar notificaciones')
  useEffect(() => void notifications.look(), [notifications])

  const changePermission = async () => {
    setAsking(true)
    await notifications.change().finally(() => setAsking(false))
  }
  const apply = async () => {
    if (await save()) finish()
  }
  const column = { paddingHorizontal: Math.max(space.l, (width - readingWidth) / 2) }
  const head = (
    <View style={column}>
      <AppTranslatableText variant="title" role="heading" aria-level={1} style={styles.title}>
        Configurar notificaciones
      </AppTranslatableText>
      <AppTranslatableText variant="summary" style={styles.explanation}>
        Personaliza tus notificaciones para mantenerte al tanto de lo que te interesa.
      </AppTranslatableText>
      <SwitchTile
        title="Permitir Notificaciones"
        isOn={isAllowed}
        busy={isAsking}
        onChange={() => void changePermission()}
      />
      {isAllowed && (
        <SwitchTile
          title="Habilitar todas"
          isOn={areAllSelected}
          busy={isSaving}
          onChange={async (areAll) => {
            if (await session.ensureSignedIn()) await save(() => myNews.setAllSelected(areAll))
          }}
        />
      )}
      {isAllowed && <View style={[styles.line, { backgroundColor: roles.divider }]} />}
    </View>
  )
  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <BackArrowAppBar onBack={() => router.back()} />
      {/* One list in each state: all of it can be scrolled, and whoever has just switched something stays there. */}
      <LongList
        label="Temas"
        items={isAllowed ? categories : none}
        keyOf={({ id }) => id}
        estimatedHeight={56}
        header={head}
        renderItem={({ id, name, parentId }) => (
          <View style={column}>
            <TopicSwitch id={id} name={name} isInner={parentId !== undefined} />
          </View>
        )}
        footer={
          !isAllowed ? (
            <AppTranslatableText variant="summary" style={[styles.refused, column]}>
              Activa los permisos de notificaciones desde los ajustes para poder elegir tus categorías
              favoritas.
            </AppTranslatableText>
          ) : (
            categories.length === 0 && <NoTopics icon="bell" fillsPage={false} />
          )
        }
      />
      {isAllowed && myNews.isReady && (
        <TouchPlace style={[styles.foot, { borderTopColor: roles.divider, paddingBottom: bottom + space.m }]}>
          <Button label="Aplicar" busy={isSaving} onPress={() => void apply()} style={styles.apply} />
        </TouchPlace>
      )}
    </View>
  )
})

const TopicSwitch = observer(function TopicSwitch({
  id,
  name,
  isInner,
}: {
  id: string
  name: string
  isInner: boolean
}) {
  const { myNews, session } = useMyNews()
  const isOn = myNews.isSelected(id)
  return (
    <SwitchTile
      title={name}
      isOn={isOn}
      isInner={isInner}
      disabled={myNews.isSaving}
      onChange={async () => {
        if (await session.ensureSignedIn()) myNews.toggleCategory(id, !isOn)
      }}
    />
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { fontSize: 22, lineHeight: 28 },
  explanation: { paddingTop: 6, paddingBottom: space.l },
  line: { height: 1, marginVertical: space.s },
  refused: { textAlign: 'center', paddingVertical: space.xxl },
  foot: { alignItems: 'center', paddingTop: space.m, borderTopWidth: StyleSheet.hairlineWidth },
  apply: { width: 260, maxWidth: '90%' },
})
