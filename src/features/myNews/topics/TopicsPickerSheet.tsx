import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { SwitchTile } from '@/ui/fields/SwitchTile'
import { Sheet } from '@/ui/sheets/Sheet'
import type { OfferedTopic } from './topicGroup'
import { switchTopic, type TopicSwitches } from './topicSwitches'

interface TopicsPickerSheetProps {
  isOpen: boolean
  topics: readonly OfferedTopic[]
  switches: TopicSwitches
  onChange: (switches: TopicSwitches) => void
  onApply: () => void
  onClose: () => void
}

/** A section and its parts, each with a switch. */
export function TopicsPickerSheet(props: TopicsPickerSheetProps) {
  const { isOpen, topics, switches, onChange, onApply, onClose } = props
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      title={'Elige tus temas de interés y consúltalos desde el menú "Mis noticias".'}
      footer={<Button label="Aplicar" kind="outlined" wide onPress={onApply} />}
    >
      <View>
        {topics.map(({ id, name, isPart }) => (
          <SwitchTile
            key={id}
            title={name}
            isOn={switches.get(id) ?? false}
            isInner={isPart}
            titleStyle={isPart ? styles.part : styles.section}
            onChange={(isOn) => onChange(switchTopic(topics, switches, id, isOn))}
          />
        ))}
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  section: { fontSize: 18, lineHeight: 24 },
  part: { fontSize: 15, opacity: 0.9 },
})
