import { useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { keepAsWritten } from '@/platform/pageElement/keepAsWritten'
import { AnchoredMenu } from '@/ui/menus/AnchoredMenu'
import { ChoiceRow } from '@/ui/menus/ChoiceRow'
import { AppText } from '@/ui/text/AppText'
import { ChoiceField } from './ChoiceField'

interface DropdownProps<Item> {
  label: string
  items: readonly Item[]
  selected: Item | undefined
  /** An item's own name, which is the same in every language. */
  labelOf: (item: Item) => string
  onSelect: (item: Item) => void
}

/** One choice among a handful, in a list that hangs from its field. */
export function Dropdown<Item>({ label, items, selected, labelOf, onSelect }: DropdownProps<Item>) {
  const field = useRef<ViewInstance>(null)
  const [isOpen, setIsOpen] = useState(false)
  const [width, setWidth] = useState<number>()
  const chosen = selected === undefined ? '' : labelOf(selected)
  return (
    <View onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
      <ChoiceField
        ref={field}
        label={label}
        value={chosen}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      >
        {chosen !== '' && <Line text={chosen} />}
      </ChoiceField>
      <AnchoredMenu
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        label={label}
        anchor={field}
        drop={52}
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
            <Line text={labelOf(item)} />
          </ChoiceRow>
        ))}
      </AnchoredMenu>
    </View>
  )
}

function Line({ text }: { text: string }) {
  return (
    <AppText ref={keepAsWritten} numberOfLines={1} style={styles.line}>
      {text}
    </AppText>
  )
}

const styles = StyleSheet.create({ line: { flex: 1 } })
