import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { Entrance } from '@/ui/layout/Entrance'
import { AppText } from '@/ui/text/AppText'
import { radius, space, useTheme } from '@/ui/theme'

const duration = 2500

/** Says that the address lies on the clipboard, where a browser has no share sheet. */
export function CopiedNotice() {
  const { roles } = useTheme()
  const [isShown, setShown] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setShown(false), duration)
    return () => clearTimeout(timer)
  }, [])
  if (!isShown) return null
  return (
    <View pointerEvents="none" style={styles.place}>
      <Entrance duration={160} rise={8}>
        <View role="status" style={[styles.notice, { backgroundColor: roles.text }]}>
          <Icon name="check" size={18} color={roles.background} />
          <AppText variant="label" style={{ color: roles.background }}>
            Enlace copiado
          </AppText>
        </View>
      </Entrance>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: space.xxl, alignItems: 'center' },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
    borderRadius: radius.pill,
  },
})
