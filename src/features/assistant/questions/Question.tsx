import { observer } from 'mobx-react-lite'
import { AppText, type AppTextProps } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useAssistant } from '../AssistantScope'
import { readChatbotSuggestions } from './readChatbotSuggestions'

/** The newspaper's own questions are in the reader's language. What readers have asked themselves stays in their words. */
export const Question = observer(function Question({
  children,
  ...props
}: AppTextProps & { children: string }) {
  const { config } = useAssistant()
  const Words = readChatbotSuggestions(config).includes(children) ? AppTranslatableText : AppText
  return <Words {...props}>{children}</Words>
})
