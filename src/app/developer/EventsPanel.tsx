import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { DiagnosticsNotebook, NotedEvent } from '@/platform/diagnosticsNotebook/DiagnosticsNotebook'
import { AppText } from '@/ui/text/AppText'
import { radius, space, useTheme } from '@/ui/theme'

const shown = 30

/** What the analytics services were told, the newest on top, in the words of each. */
export function EventsPanel({ notebook }: { notebook: DiagnosticsNotebook }) {
  const { roles } = useTheme()
  const [events, setEvents] = useState<readonly NotedEvent[]>([])
  useEffect(() => {
    const look = () => setEvents(notebook.events.slice(-shown).reverse())
    look()
    return notebook.watchEvents(look)
  }, [notebook])
  return (
    <View
      role="log"
      aria-label="Eventos de analítica"
      style={[styles.panel, { backgroundColor: roles.surface, borderColor: roles.divider }]}
    >
      <ScrollView contentContainerStyle={styles.list}>
        {events.map((event) => (
          <View key={`${event.at} ${event.service} ${event.name} ${JSON.stringify(event.parameters)}`}>
            <AppText variant="kicker">{`${event.name} → ${event.service}`}</AppText>
            <AppText variant="caption">{JSON.stringify(event.parameters)}</AppText>
          </View>
        ))}
      </ScrollView>
    </View>
  )
}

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
