import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Pdf from 'react-native-pdf'
import { space, useTheme } from '@/ui/theme'
import { PageCount } from './PageCount'
import type { PdfPagesProps } from './PdfPagesProps'

/** The pages below each other, drawn by the phone; two fingers or a double tap bring them nearer. */
export function PdfPages({ file, title, onOpen, onError, onLink }: PdfPagesProps) {
  const { roles } = useTheme()
  const [place, setPlace] = useState({ page: 1, count: 0 })
  return (
    <View style={[styles.fill, { backgroundColor: roles.surfaceMuted }]} accessibilityLabel={title}>
      <Pdf
        source={{ uri: file.address }}
        trustAllCerts={false}
        fitPolicy={0}
        minScale={1}
        maxScale={5}
        // Off on iPhones where nobody asks for it.
        enableDoubleTapZoom
        spacing={space.s}
        onLoadComplete={(count) => {
          setPlace({ page: 1, count })
          onOpen()
        }}
        onPageChanged={(page, count) => setPlace({ page, count })}
        onError={onError}
        onPressLink={onLink}
        // Whatever changes here makes the phone draw the document anew, from its first page on.
        style={styles.pages}
      />
      <PageCount {...place} />
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  pages: { flex: 1, backgroundColor: 'transparent' },
})
