import { StyleSheet, View } from 'react-native'
import { MessageView, type MessageViewProps } from './MessageView'

interface MessagePageProps extends Omit<MessageViewProps, 'style'> {
  /** `alert` when something went wrong: screen readers say it at once. */
  role?: 'status' | 'alert'
}

/** A page that has nothing but a message to show. */
export function MessagePage({ role = 'status', ...message }: MessagePageProps) {
  return (
    <View role={role} style={styles.page}>
      <MessageView {...message} />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } })
