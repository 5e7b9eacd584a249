import { feature } from '@/navigation/feature'
import { AssistantScope } from './AssistantScope'

/** Readers ask the newspaper, and get answers out of its own articles. */
export const assistant = feature({
  Scope: AssistantScope,
  open: async () => (await import('./openAssistant')).openAssistant,
  screens: {
    chatbot: async () => (await import('./home/ChatbotView')).ChatbotView,
    'chatbot-response': async () => (await import('./talk/ChatbotResponseView')).ChatbotResponseView,
    'chatbot-history': async () => (await import('./history/ChatbotHistoryView')).ChatbotHistoryView,
  },
  ahead: ['chatbot'],
  hears: {
    readerChanged: ({ access, history, queries, conversation }) => {
      queries.forget()
      conversation.recallReader()
      access.load()
      history.loadHistory()
    },
  },
})
