import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { SoftPrompt } from '@/ui/sheets/SoftPrompt'
import { NearbyPreview } from './NearbyPreview'

interface LocationSoftPromptProps {
  isOpen: boolean
  config: Pick<RemoteConfigService, 'getText'>
  onAnswer: (isYes: boolean) => void
}

/** Why the newspaper wants to know where the reader is, before the system asks. */
export function LocationSoftPrompt({ isOpen, config, onAnswer }: LocationSoftPromptProps) {
  return (
    <SoftPrompt
      isOpen={isOpen}
      onAnswer={onAnswer}
      preview={<NearbyPreview />}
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
}
