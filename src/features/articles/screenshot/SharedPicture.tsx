import { forwardRef } from 'react'
import { Image, StyleSheet, View, type ViewInstance } from 'react-native'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'

interface SharedPictureProps {
  /** What the reader sees of the article. */
  picture: { address: string; width: number; height: number }
  title: string
  /** Where the whole article stands, in the reader's language. */
  source: string
  onReady: () => void
  onFailure: (error: unknown) => void
}

/**
 * The picture that goes to others: the article as it is on the screen, and below it where the whole of it stands. It is
 * laid out beside the screen, where nobody sees it, and the same for every reader: light, in letters of one size.
 */
export const SharedPicture = forwardRef<ViewInstance, SharedPictureProps>(function SharedPicture(
  { picture, title, source, onReady, onFailure },
  ref,
) {
  const { address, width, height } = picture
  return (
    <View
      ref={ref}
      collapsable={false}
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
      pointerEvents="none"
      style={[styles.picture, { width, left: 2 * width }]}
    >
      <Image
        source={{ uri: address }}
        style={{ width, height }}
        onLoad={onReady}
        onError={({ nativeEvent }) => onFailure(nativeEvent.error)}
        fadeDuration={0}
      />
      <View style={styles.foot}>
        <AppText style={styles.source} numberOfLines={2} allowFontScaling={false}>
          {source}
        </AppText>
        <AppTranslatableText style={styles.title} numberOfLines={2} allowFontScaling={false}>
          {title}
        </AppTranslatableText>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, backgroundColor: '#FFFFFF' },
  foot: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: '#E2E2E2',
    paddingHorizontal: 16,
    paddingVertical: 12,
    gap: 4,
  },
  // In points: letters measured in the picture's own pixels would be too small to read on another phone.
  source: { ...font('IBMPlexSans', 600), fontSize: 16, lineHeight: 22, color: '#101010' },
  title: { ...font('IBMPlexSans', 400), fontSize: 14, lineHeight: 20, color: '#4A4A4A' },
})
