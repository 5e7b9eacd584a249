import { expect, test } from 'vitest'
import { readChatbotResponse } from '@/features/assistant/questions/ChatbotResponse'
import { expressNewsItemFromJson } from '@/features/express/data/ExpressNewsItem'
import { suggestedLinkCardFromJson } from '@/features/news/model/SuggestedLinkCard'
import { savedArticlesFromJson } from '@/features/saved/data/SavedArticle'

test.each([
  [
    'a saved article',
    (title: string) =>
      savedArticlesFromJson({ data: [{ Resource: { metadata: { titulo: title } }, created_at: '' }] })[0]
        ?.title,
  ],
  [
    'a piece of the bulletin',
    (title: string) => expressNewsItemFromJson({ id: 1, title, url: 'https://k.example/a' }).title,
  ],
  [
    'a source of an answer',
    (title: string) => readChatbotResponse({ urls: [{ titulo: title }] }).sources[0]?.title,
  ],
  ['a recommendation', (title: string) => suggestedLinkCardFromJson({ title }).title],
])('%s shows words, not markup', (_, titleOf) =>
  expect(titleOf('El &quot;r\u00edo&quot; <b>crece</b>')).toBe('El "r\u00edo" crece'),
)
