import { observer } from 'mobx-react-lite'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { PositionQuestion } from '@/core/position/PositionQuestion'
import { SoftPrompt } from '@/ui/sheets/SoftPrompt'
import { NearbyPreview } from './NearbyPreview'

interface LocationSoftPromptProps {
  question: PositionQuestion
  config: Pick<RemoteConfigService, 'getText'>
}

/** Why the newspaper wants to know where the reader is, before the system asks. */
export const LocationSoftPrompt = observer(function LocationSoftPrompt(props: LocationSoftPromptProps) {
  const { question, config } = props
  return (
    <SoftPrompt
      isOpen={question.question === 'softPrompt'}
      onAnswer={question.answer}
      preview={<NearbyPreview />}
      isInCard
      icon="location"
      title={config.getText('location_soft_prompt_title')}
      body={[
        config.getText('location_soft_prompt_subtitle'),
        config.getText('location_soft_prompt_description'),
        config.getText('location_soft_prompt_nearby'),
        config.getText('location_soft_prompt_privacy'),
      ]}
      agree={config.getText('location_soft_prompt_activate')}
      postpone={config.getText('location_soft_prompt_later')}
    />
  )
})
