import { StyleSheet, View } from 'react-native'
import { Logo } from '@/ui/brand/Logo'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { radius, space } from '@/ui/theme'

/** How a notification looks on a phone, for those who decide whether they want some. */
export function NotificationPreview() {
  return (
    <View aria-hidden style={styles.stack}>
      <View style={[styles.card, styles.behind]} />
      <View style={styles.card}>
        <View style={styles.icon}>
          <Logo height={20} isInitial color="#FFFFFF" />
        </View>
        <View style={styles.words}>
          <View style={styles.line}>
            <AppText allowFontScaling={false} style={styles.title}>
              Kovarelo
            </AppText>
            <AppTranslatableText allowFontScaling={false} style={styles.time}>
              ahora
            </AppTranslatableText>
          </View>
          <AppTranslatableText allowFontScaling={false} numberOfLines={2} style={styles.text}>
            Última hora: lo que acaba de pasar y te conviene saber
          </AppTranslatableText>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  stack: { paddingBottom: space.s },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    borderRadius: 10,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 6px 12px rgba(0, 0, 0, 0.15)',
  },
  behind: { position: 'absolute', left: 14, right: 14, bottom: 0, height: 40, opacity: 0.35 },
  icon: {
    width: 40,
    height: 40,
    borderRadius: radius.m,
    backgroundColor: '#002241',
    alignItems: 'center',
    justifyContent: 'center',
  },
  words: { flex: 1 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { ...font('IBMPlexSans', 600), fontSize: 14, lineHeight: 19, color: '#000000' },
  time: { ...font('IBMPlexSans', 400), fontSize: 12, lineHeight: 19, color: '#696969' },
  text: { ...font('IBMPlexSans', 400), fontSize: 14, lineHeight: 19, color: '#000000' },
})
