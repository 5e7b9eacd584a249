import { expect, test } from 'vitest'
import { parseFaqItems } from './parseFaqItems'

const question = { question: '¿Cuándo?', answerHtml: '<p>Hoy</p>' }

test.each([
  [JSON.stringify([{ ...question, question: ' ¿Cuándo? ' }, { question: 'Sin respuesta' }, 7]), 1],
  [JSON.stringify(JSON.stringify([question, question])), 2],
  ['[{"question":""}]', 0],
  ['[{', 0],
])('the questions %s are %d', (text, count) => {
  expect(parseFaqItems(text)).toEqual(Array(count).fill(question))
})
