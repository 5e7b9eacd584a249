import { expect, test } from 'vitest'
import {
  normaliseNotificationTopic,
  normaliseNotificationTopics,
  notificationTopicAliases,
} from './notificationTopics'

test.each([
  ['Última hora', 'ultima-hora'],
  ['latest/breaking', 'ultima-hora'],
  ['BREAKING NEWS', 'ultima-hora'],
  ['breaking_news', 'ultima-hora'],
  ['ultimas hora', 'ultima-hora'],
  ['Mundo', 'internacional'],
  ['Zonatec', 'tecnologia'],
  ['Ruvedudo Dominicales', 'lecturas'],
  ['zuvaduzu-daraveruzod', 'lecturas'],
  [' Educación  Bogotá ', 'educacion-bogota'],
  [' -- ', ''],
])('the topic "%s" is "%s"', (name, topic) => {
  expect(normaliseNotificationTopic(name)).toBe(topic)
})

test('a list has each topic once', () => {
  expect(normaliseNotificationTopics(['breaking', 'Última hora', 'en vivo', ''])).toEqual([
    'ultima-hora',
    'en-vivo',
  ])
})

test('the other names of a topic never hold its own', () => {
  const names = notificationTopicAliases('Última hora')
  expect(names.slice(0, 3)).toEqual(['ultima_hora', 'Breaking', 'Breaking News'])
  expect(names).not.toContain('ultima-hora')
  expect(notificationTopicAliases('deportes')).toEqual([])
})
