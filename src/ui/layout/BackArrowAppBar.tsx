import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useTheme } from '@/ui/theme'
import { useHeaderHeight } from './headerHeight'
import { useSafeInsets } from './SafeArea'
import { TouchPlace } from './touchPlaces'

interface BackArrowAppBarProps {
  onBack: () => void
  title?: string
  /** Controls at the other end. */
  actions?: ReactNode
}

/** The bar of a plain screen: the way back, and the screen's name where it has one. */
export function BackArrowAppBar({ onBack, title, actions }: BackArrowAppBarProps) {
  const { roles } = useTheme()
  const { top, left, right } = useSafeInsets()
  const minHeight = useHeaderHeight() + top
  const growth = useGrowth()
  return (
    <TouchPlace
      style={[
        styles.bar,
        {
          paddingTop: top + (growth > 1 ? space.s : 0),
          paddingBottom: growth > 1 ? space.s : 0,
          // Held sideways, a phone may have its own buttons there.
          paddingLeft: edge + left,
          paddingRight: edge + right,
          minHeight,
          backgroundColor: roles.background,
        },
      ]}
    >
      <IconButton icon="back" label="Volver" size={22} onPress={onBack} />
      <View style={styles.title}>
        {title !== undefined && (
          <AppTranslatableText
            variant="button"
            tone="text"
            role="heading"
            aria-level={1}
            numberOfLines={growth > 1 ? 2 : 1}
            maxFontSizeMultiplier={2}
            style={styles.titleText}
          >
            {title}
          </AppTranslatableText>
        )}
      </View>
      {actions}
    </TouchPlace>
  )
}

/** The arrow itself stands 16 from the edge; its touch area reaches further. */
const edge = 5

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  title: { flex: 1 },
  titleText: { fontSize: 18, lineHeight: 24 },
})
