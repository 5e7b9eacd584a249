import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslatedParts } from '@/ui/text/translation/useTranslated'
import { radius, space, useIsTablet, useTheme } from '@/ui/theme'
import type { MyNewsCategory } from '../data/MyNewsCategory'
import { useMyNews } from '../MyNewsScope'

const barHeight = 38

/** A topic with its picture, and its name over the foot of it. A touch follows it, or no longer. */
export const MyNewsCategoryCard = observer(function MyNewsCategoryCard({
  category,
  width,
}: {
  category: MyNewsCategory
  width: number
}) {
  const { myNews, session } = useMyNews()
  const { roles } = useTheme()
  const isTablet = useIsTablet()
  const { id, name, img, parentId } = category
  const isSelected = myNews.isSelected(id)
  const section = parentId && myNews.categories.find((other) => other.id === parentId)?.name
  const pictureHeight = (width * 9) / 16
  const height = isTablet ? Math.max(110, (width * 11) / 20) : Math.max(90, (width * 18) / 29)
  const press = async () => {
    // What was seen decides: their account may have the topic already.
    if (await session.ensureSignedIn()) myNews.toggleCategory(id, !isSelected)
  }
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      aria-label={useTranslatedParts([name, section || ''], ', ')}
      // Keys and screen readers reach it all the same, and what they change meanwhile would be lost.
      disabled={myNews.isSaving}
      onPress={() => void press()}
      style={({ pressed }) => [
        styles.card,
        { width, backgroundColor: roles.raised, borderColor: isSelected ? roles.accent : roles.divider },
        pressed && styles.pressed,
      ]}
    >
      <NetworkPicture url={img} alt="" aspectRatio={16 / 9} width={width} />
      <View
        style={[
          styles.name,
          {
            marginTop: height - barHeight - pictureHeight,
            backgroundColor: roles.raised,
            borderTopColor: roles.divider,
          },
        ]}
      >
        <AppTranslatableText variant="label" keepsWords style={styles.title}>
          {name}
        </AppTranslatableText>
      </View>
      <View
        style={[
          styles.mark,
          { right: isTablet ? 14 : 10 },
          { borderColor: roles.accent, backgroundColor: isSelected ? roles.accent : roles.raised },
        ]}
      >
        {isSelected && <Icon name="check" size={16} color={roles.onAccent} />}
      </View>
    </Pressable>
  )
})

const styles = StyleSheet.create({
  card: { borderRadius: radius.m, borderWidth: 1, overflow: 'hidden' },
  pressed: { opacity: 0.75 },
  name: {
    flexGrow: 1,
    justifyContent: 'center',
    minHeight: barHeight,
    borderTopWidth: 1,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  title: { fontSize: 13, lineHeight: 18 },
  mark: {
    position: 'absolute',
    top: 12,
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
