import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { CoachMarkLayer } from '@/ui/coachMarks/CoachMarkLayer'
import { CoachMarks } from '@/ui/coachMarks/CoachMarks'
import { useCoachMarkTarget } from '@/ui/coachMarks/useCoachMarkTarget'
import { BorderedCheckTile } from '@/ui/fields/CheckTile'
import { SnackBar, useSnackBars } from '@/ui/overlays/SnackBarScope'
import { Dialog } from '@/ui/sheets/Dialog'
import { Sheet } from '@/ui/sheets/Sheet'
import { space } from '@/ui/theme'
import { Row, Section } from './Section'

const topics = [
  'Bogotá',
  'Economía',
  'Deportes',
  'Cultura',
  'Ciencia',
  'Salud',
  'Educación',
  'Política',
  'Viajes',
]

const tour = {
  canGoBack: true,
  marks: ['Aquí empieza', 'Y aquí termina'].map((title) => ({
    id: title,
    target: 'gallery-tour',
    title,
    description: 'Cada recorrido se muestra una sola vez en cada dispositivo.',
  })),
}

export function OverlaySection() {
  const snackBars = useSnackBars()
  const [open, setOpen] = useState<'sheet' | 'dialog'>()
  const [chosen, setChosen] = useState<readonly string[]>(['Bogotá'])
  const close = () => setOpen(undefined)
  // Here it may be shown again and again.
  const [coachMarks] = useState(
    () => new CoachMarks({ preferences: { getBool: () => false, setBool: async () => true } }),
  )
  const toggle = (topic: string) =>
    setChosen(chosen.includes(topic) ? chosen.filter((other) => other !== topic) : [...chosen, topic])
  return (
    <Section title="Avisos y ventanas">
      <Row>
        <Button label="Hoja" kind="outlined" onPress={() => setOpen('sheet')} />
        <Button label="Diálogo" kind="outlined" onPress={() => setOpen('dialog')} />
        <Button label="Aviso" kind="outlined" onPress={() => snackBars.show('Guardado en tus noticias')} />
        <Button label="Enlace" kind="outlined" onPress={snackBars.showLinkCopied} />
        <View ref={useCoachMarkTarget('gallery-tour')} collapsable={false}>
          <Button label="Recorrido" kind="outlined" onPress={() => coachMarks.start(tour)} />
        </View>
        <CoachMarkLayer coachMarks={coachMarks} />
      </Row>
      <View style={{ gap: space.s }}>
        <SnackBar message={{ text: 'Guardado en tus noticias', look: 'success', duration: 0 }} />
        <SnackBar message={{ text: 'No pudimos guardar el cambio', look: 'error', duration: 0 }} />
        <SnackBar message={{ text: 'Enlace copiado', look: 'neutral', duration: 0 }} />
      </View>
      <Sheet
        isOpen={open === 'sheet'}
        onClose={close}
        title="Tus temas"
        footer={<Button label="Aplicar" wide onPress={close} />}
      >
        {topics.map((topic) => (
          <BorderedCheckTile
            key={topic}
            checked={chosen.includes(topic)}
            title={topic}
            onChanged={() => toggle(topic)}
          />
        ))}
      </Sheet>
      <Dialog
        isOpen={open === 'dialog'}
        onClose={close}
        title="¿Borrar esta lista?"
        message="Los artículos guardados en ella se quitarán de este dispositivo."
        confirm={{ label: 'Borrar', onPress: close, isDestructive: true }}
        cancel={{ label: 'Cancelar', onPress: close }}
      />
    </Section>
  )
}
