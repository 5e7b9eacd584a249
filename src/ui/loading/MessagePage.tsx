import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { useAnnounce } from '@/ui/text/translation/useAnnounce'
import { MessageView, type MessageViewProps } from './MessageView'

interface MessagePageProps extends Omit<MessageViewProps, 'style'> {
  /** `alert` when something went wrong: screen readers say it at once. */
  role?: 'status' | 'alert'
}

/** A page that has nothing but a message to show. */
export function MessagePage({ role = 'status', ...message }: MessagePageProps) {
  const { title, message: text } = message
  const announce = useAnnounce()
  useEffect(() => {
    if (role === 'alert') announce(title, text)
  }, [role, title, text, announce])
  return (
    <View role={role} style={styles.page}>
      {/* Large letters on a phone held sideways need more than the page. */}
      <ScrollView contentContainerStyle={styles.content}>
        <TouchPlace>
          <MessageView {...message} />
        </TouchPlace>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1, justifyContent: 'center' } })
