import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { AppText } from '@/ui/text/AppText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'

interface PageCountProps {
  page: number
  /** None before the document is open. */
  count: number
  /** What else can be done with the pages. */
  children?: ReactNode
}

/** Floats over the pages: where the reader is in the document. */
export function PageCount({ page, count, children }: PageCountProps) {
  const { roles } = useTheme()
  const { bottom } = useSafeInsets()
  const place = useTranslated(`${page} de ${count}`)
  const name = useTranslated('Página')
  if (count === 0) return null
  return (
    <View style={[styles.place, { bottom: bottom + space.l }]}>
      <TouchPlace style={[styles.pill, { backgroundColor: roles.raised }]}>
        <AppText
          variant="label"
          accessibilityLabel={`${name} ${place}`}
          style={[styles.count, { color: roles.text }]}
        >
          {place}
        </AppText>
        {children}
      </TouchPlace>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: space.l,
    borderRadius: radius.pill,
    boxShadow: '0 4px 16px rgba(0, 20, 35, 0.28)',
  },
  count: { fontVariant: ['tabular-nums'] },
})
