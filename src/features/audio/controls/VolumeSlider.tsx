import { observer } from 'mobx-react-lite'
import { Slider } from '@/ui/fields/Slider'
import { useAudio } from '../AudioScope'

/** The sound follows the finger. */
export const VolumeSlider = observer(function VolumeSlider(colors: Record<'color' | 'ground', string>) {
  const { player } = useAudio()
  const change = (percent: number | undefined) => percent !== undefined && player.setVolume(percent / 100)
  return (
    <Slider
      {...colors}
      label="Volumen"
      value={Math.round(player.volume * 100)}
      max={100}
      step={10}
      textOf={(percent) => `${percent} %`}
      onSlide={change}
      onChange={change}
    />
  )
})
