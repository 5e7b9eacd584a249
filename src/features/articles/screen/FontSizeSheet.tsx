import { useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { Slider } from '@/ui/fields/Slider'
import { sliderColors } from '@/ui/fields/sliderColors'
import { Sheet } from '@/ui/sheets/Sheet'
import { useChoice } from '@/ui/sheets/useChoice'
import { font } from '@/ui/text/fonts'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useSay } from '@/ui/text/translation/useAnnounce'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { fontSizeSteps } from '../store/ArticleFontSize'

const purpose = 'Lee los artículos como prefieras: más grande o más pequeño, según tu comodidad.'
/** For readers who don't see the letters on both sides. */
const usage =
  'Desliza entre las letras A para modificar el tamaño del texto. Usa el botón Aplicar para guardar y el botón Cerrar para salir.'

interface FontSizeSheetProps {
  isOpen: boolean
  onClose: () => void
}

export function FontSizeSheet({ isOpen, onClose }: FontSizeSheetProps) {
  const { fontSize } = useArticles()
  const theme = useTheme()
  const { roles } = theme
  const growth = useGrowth()
  const [chosen, setChosen] = useChoice<number>(isOpen)
  const selected = chosen ?? fontSize.step
  const name = useTranslated(stepName(selected))
  const say = useSay()
  useEffect(() => {
    if (isOpen) say(`${purpose} ${usage}`)
  }, [isOpen, say])
  const apply = () => {
    fontSize.changeArticleFontSize(selected)
    onClose()
  }
  const letter = (size: number) => [font('PublicoHeadline', 700), { fontSize: size, color: roles.text }]
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      title="Ajusta el tamaño de letra"
      closing={{ label: 'Cerrar ajustes de letra', hint: 'Regresar al artículo' }}
      footer={<Button label="Aplicar" kind="outlined" onPress={apply} />}
    >
      <View style={[styles.preview, { minHeight: 96 * growth }]}>
        <Text style={[font('IBMPlexSans', 400), { fontSize: selected * 2 + 14, color: roles.textSecondary }]}>
          <TranslatableTextBuilder text={purpose} />
        </Text>
      </View>
      <View style={styles.row}>
        <Text aria-hidden style={letter(16)}>
          A
        </Text>
        <View style={styles.slider}>
          <Slider
            label="Tamaño de letra"
            value={selected}
            min={fontSizeSteps.smallest}
            max={fontSizeSteps.largest}
            textOf={() => name}
            onSlide={(step) => step !== undefined && setChosen(step)}
            onChange={setChosen}
            {...sliderColors(theme)}
            {...(theme.isDark && { ground: '#FFFFFF' })}
          />
        </View>
        <Text aria-hidden style={letter(24)}>
          A
        </Text>
      </View>
    </Sheet>
  )
}

function stepName(step: number): string {
  if (step === 0) return 'Normal'
  const [direction, steps] =
    step > 0 ? ['Más grande', fontSizeSteps.largest] : ['Más pequeña', -fontSizeSteps.smallest]
  return `${direction}, paso ${Math.abs(step)} de ${steps}`
}

const styles = StyleSheet.create({
  // Tall enough for the largest letters, so that the slider stays under the finger.
  preview: { paddingBottom: space.l },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.l, minHeight: 44 },
  slider: { flex: 1 },
})
