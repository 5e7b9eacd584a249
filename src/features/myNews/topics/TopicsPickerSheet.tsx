import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { SwitchTile } from '@/ui/fields/SwitchTile'
import { Sheet } from '@/ui/sheets/Sheet'
import type { OfferedTopic } from './topicGroup'
import { asShown, switchTopic, type TopicSwitches } from './topicSwitches'

interface TopicsPickerSheetProps {
  isOpen: boolean
  topics: readonly OfferedTopic[]
  initialSelection: TopicSwitches
  onApply: (switches: TopicSwitches) => void
  onClose: () => void
}

/** A section and its parts, each with a switch. */
export function TopicsPickerSheet({
  isOpen,
  topics,
  initialSelection,
  onApply,
  onClose,
}: TopicsPickerSheetProps) {
  const [switches, setSwitches] = useState<TopicSwitches>(new Map())
  const [shown, setShown] = useState<TopicSwitches>()
  // Each opening begins with what is chosen then.
  if (isOpen && shown !== initialSelection) {
    setShown(initialSelection)
    setSwitches(asShown(topics, initialSelection))
  }
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      title={'Elige tus temas de interés y consúltalos desde el menú "Mis noticias".'}
      footer={<Button label="Aplicar" kind="outlined" wide onPress={() => onApply(switches)} />}
    >
      <View>
        {topics.map(({ id, name, isPart }) => (
          <SwitchTile
            key={id}
            title={name}
            isOn={switches.get(id) ?? false}
            isInner={isPart}
            onChange={(isOn) => setSwitches(switchTopic(topics, switches, id, isOn))}
          />
        ))}
      </View>
    </Sheet>
  )
}
