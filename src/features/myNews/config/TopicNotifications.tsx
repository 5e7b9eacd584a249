import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { SwitchTile } from '@/ui/fields/SwitchTile'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { Transition } from '@/ui/layout/Transition'
import { LongList } from '@/ui/lists/LongList'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import type { MyNewsCategory } from '../data/MyNewsCategory'
import { useMyNews } from '../MyNewsScope'
import { AboveFade, FadingFoot } from './FadingFoot'
import { NoTopics } from './NoTopics'
import { useTopicSaving } from './useTopicSaving'

const none: readonly MyNewsCategory[] = []
const widestRow = 728

/** The topics as a list of switches, below the one for all notifications. */
export const TopicNotifications = observer(function TopicNotifications() {
  const { myNews, notifications, session, finish } = useMyNews()
  const router = useRouter()
  const save = useTopicSaving({ isForNotifications: true })
  const { roles } = useTheme()
  const { width } = useScreen()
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
  // The switches above and the boxes below begin at one edge.
  const column = { paddingHorizontal: Math.max(space.l, (width - widestRow) / 2) }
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
        titleStyle={styles.switch}
        isOn={isAllowed}
        busy={isAsking}
        onChange={() => void changePermission()}
      />
      {isAllowed && (
        <SwitchTile
          title="Habilitar todas"
          titleStyle={styles.switch}
          isOn={areAllSelected}
          busy={isSaving}
          style={styles.second}
          onChange={async (areAll) => {
            if (await session.ensureSignedIn()) await save(() => myNews.setAllSelected(areAll))
          }}
        />
      )}
      <View style={isAllowed ? styles.aboveBoxes : styles.aboveWords} />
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
        estimatedHeight={78}
        header={head}
        renderItem={({ id, name }) => (
          <View style={column}>
            <TopicSwitch id={id} name={name} />
          </View>
        )}
        footer={
          !isAllowed ? (
            <AppTranslatableText variant="summary" style={[styles.refused, column]}>
              Activa los permisos de notificaciones desde los ajustes para poder elegir tus categorías
              favoritas.
            </AppTranslatableText>
          ) : categories.length === 0 ? (
            <NoTopics icon="bell" fillsPage={false} />
          ) : (
            <AboveFade />
          )
        }
      />
      {isAllowed && myNews.isReady && (
        <FadingFoot>
          {/* Filled, as wherever something is kept. */}
          <Button label="Aplicar" busy={isSaving} onPress={() => void apply()} style={styles.apply} />
        </FadingFoot>
      )}
    </View>
  )
})

/** A box that fills while its topic is on. */
const TopicSwitch = observer(function TopicSwitch({ id, name }: { id: string; name: string }) {
  const { myNews, session } = useMyNews()
  const { roles, isDark } = useTheme()
  const isOn = myNews.isSelected(id)
  const filled = {
    backgroundColor: `${roles.accent}${isDark ? '24' : '14'}`,
    borderColor: `${roles.accent}66`,
  }
  return (
    <View
      style={[
        styles.box,
        { backgroundColor: roles.surface, borderColor: `${roles.fieldOutline}${isDark ? '80' : '66'}` },
        !isDark && styles.raised,
      ]}
    >
      <Transition to={{ opacity: isOn ? 1 : 0 }} duration={220} curve={easeInOut} style={styles.cover}>
        <View style={[styles.filling, filled]} />
      </Transition>
      <SwitchTile
        title={name}
        isOn={isOn}
        disabled={myNews.isSaving}
        onChange={async () => {
          if (await session.ensureSignedIn()) myNews.toggleCategory(id, !isOn)
        }}
        style={styles.row}
      />
    </View>
  )
})

const easeInOut = [0.42, 0, 0.58, 1] as const

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { fontSize: 22, lineHeight: 28 },
  explanation: { fontSize: 13, lineHeight: 18, paddingTop: 6, paddingBottom: space.l },
  switch: { fontSize: 16 },
  second: { marginTop: space.xs },
  aboveBoxes: { height: 36 },
  aboveWords: { height: 24 },
  box: { marginBottom: space.m, borderWidth: 1, borderRadius: radius.l },
  raised: { boxShadow: '0 8px 16px rgba(0, 0, 0, 0.05)' },
  // Over the edge of the box as well.
  cover: { position: 'absolute', top: -1, bottom: -1, left: -1, right: -1 },
  filling: { flex: 1, borderWidth: 1, borderRadius: radius.l },
  row: { paddingHorizontal: space.xl, paddingVertical: 18, borderRadius: radius.l },
  refused: { textAlign: 'center', paddingBottom: space.xxl },
  apply: { width: 260, maxWidth: '90%' },
})
