import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { EventList } from '@/core/analytics/EventList'
import { AppText } from '@/ui/text/AppText'
import { radius, space, useTheme } from '@/ui/theme'

const shown = 30

/** The last events, the newest on top: what was told, and which services have taken it. */
export const EventsPanel = observer(function EventsPanel({ list }: { list: EventList }) {
  const { roles } = useTheme()
  return (
    <View
      role="log"
      aria-label="Eventos de analítica"
      style={[styles.panel, { backgroundColor: roles.surface, borderColor: roles.divider }]}
    >
      <ScrollView contentContainerStyle={styles.list}>
        {list.events.slice(0, shown).map((event) => (
          <View key={`${event.at} ${event.name} ${JSON.stringify(event.parameters)}`}>
            <AppText variant="kicker">{`${event.name} → ${event.takenBy.join(', ') || '…'}`}</AppText>
            <AppText variant="caption">{JSON.stringify(event.parameters)}</AppText>
          </View>
        ))}
      </ScrollView>
    </View>
  )
})

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    right: space.s,
    bottom: 72,
    width: 300,
    height: 220,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  list: { padding: space.s, gap: space.s },
})
