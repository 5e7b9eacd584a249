import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { announce } from '@/platform/screenReader/announce'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { MessageView, type MessageViewProps } from './MessageView'

interface MessagePageProps extends Omit<MessageViewProps, 'style'> {
  /** `alert` when something went wrong: screen readers say it at once. */
  role?: 'status' | 'alert'
}

/** A page that has nothing but a message to show. */
export function MessagePage({ role = 'status', ...message }: MessagePageProps) {
  const words = [message.title, message.message].filter(Boolean).join('. ')
  useEffect(() => {
    if (role === 'alert') announce(words)
  }, [role, words])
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
