import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { LocalPicture, type PictureAsset } from '@/ui/pictures/LocalPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useScreen } from '@/ui/theme'

export interface PromptContent {
  header?: PictureAsset
  icon: IconName
  title: string
  /** Texts, or blocks that draw themselves. */
  body: readonly (string | Exclude<ReactNode, string>)[]
  primary: { label: string; onPress: () => void }
  secondary: { label: string; onPress: () => void }
}

export const promptGround = '#0B3A5E'
const ink = '#FFFFFF'

/** What such a sheet holds; its ground comes from whoever shows it. */
export function PromptSheetLayout({ header, icon, title, body, primary, secondary }: PromptContent) {
  const { isLow } = useScreen()
  return (
    <View>
      {header !== undefined && <LocalPicture source={header} style={styles.header} />}
      <View style={[styles.content, isLow && styles.low]}>
        <View style={styles.title}>
          <Icon name={icon} size={22} color={ink} />
          <AppTranslatableText variant="title" role="heading" style={styles.titleText}>
            {title}
          </AppTranslatableText>
        </View>
        <View style={[styles.body, isLow && styles.lowBody]}>
          {body.map((block, index) =>
            typeof block === 'string' ? (
              <AppTranslatableText key={index} style={styles.bodyText}>
                {block}
              </AppTranslatableText>
            ) : (
              <View key={index}>{block}</View>
            ),
          )}
        </View>
        <Button {...primary} wide />
        <Button {...secondary} kind="text" color={ink} style={styles.secondary} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { width: '100%', height: 170 },
  content: { paddingHorizontal: 24, paddingTop: 20, paddingBottom: 16 },
  // Sideways nobody should have to scroll for an answer.
  low: { paddingVertical: space.m },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  titleText: { flex: 1, color: ink },
  body: { marginTop: 14, marginBottom: 22, gap: space.s },
  lowBody: { marginVertical: space.s, gap: space.xs },
  bodyText: { color: 'rgba(255, 255, 255, 0.75)', fontSize: 16, lineHeight: 21.6 },
  secondary: { alignSelf: 'center', marginTop: 10 },
})
