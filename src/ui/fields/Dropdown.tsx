import { useRef, useState } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { keepAsWritten } from '@/platform/pageElement/keepAsWritten'
import { notePress } from '@/platform/screenReader/pressedControl'
import { Icon } from '@/ui/icons/Icon'
import { growsFrom } from '@/ui/layout/growsFrom'
import { AnchoredMenu } from '@/ui/menus/AnchoredMenu'
import { ChoiceRow } from '@/ui/menus/ChoiceRow'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'

interface DropdownProps<Item> {
  label: string
  items: readonly Item[]
  selected: Item
  /** An item's own name, which is the same in every language. */
  labelOf: (item: Item) => string
  onSelect: (item: Item) => void
}

/** What a page is about, in a line over it. Touched, it has a list of what else there is. */
export function Dropdown<Item>({ label, items, selected, labelOf, onSelect }: DropdownProps<Item>) {
  const { roles } = useTheme()
  const field = useRef<ViewInstance>(null)
  const [isOpen, setIsOpen] = useState(false)
  const [width, setWidth] = useState<number>()
  return (
    <View style={styles.line}>
      <AppTranslatableText variant="caption" tone="text" aria-hidden style={styles.words}>
        {label}
      </AppTranslatableText>
      <Pressable
        ref={field}
        role="button"
        aria-label={`${useTranslated(label)}: ${labelOf(selected)}`}
        aria-expanded={isOpen}
        onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
        onPress={(event) => {
          notePress(event)
          setIsOpen(!isOpen)
        }}
        hitSlop={7}
        style={({ pressed }) => [
          styles.box,
          { backgroundColor: roles.surface, borderColor: roles.accent },
          pressed && styles.pressed,
        ]}
      >
        <AppText
          ref={keepAsWritten}
          variant="caption"
          tone="accent"
          numberOfLines={1}
          style={[styles.words, styles.chosen]}
        >
          {labelOf(selected)}
        </AppText>
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={16} color={roles.accent} />
      </Pressable>
      <AnchoredMenu
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        label={label}
        anchor={field}
        drop={34}
        width={width}
      >
        {items.map((item, index) => (
          <ChoiceRow
            key={index}
            isSelected={item === selected}
            onPress={() => {
              setIsOpen(false)
              onSelect(item)
            }}
          >
            <AppText ref={keepAsWritten} numberOfLines={1} style={styles.item}>
              {labelOf(item)}
            </AppText>
          </ChoiceRow>
        ))}
      </AnchoredMenu>
    </View>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space.m,
    rowGap: space.xs,
  },
  words: font('IBMPlexSans', 600),
  box: {
    ...growsFrom(160),
    maxWidth: 380,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 30,
    paddingHorizontal: 10,
    borderWidth: 1.2,
    borderRadius: radius.m,
  },
  pressed: { opacity: 0.7 },
  chosen: { flex: 1, textAlign: 'center' },
  item: { flex: 1 },
})
