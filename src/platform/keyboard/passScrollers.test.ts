// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test } from 'vitest'
import { passScrollers } from './passScrollers'

let end: () => void
beforeEach(() => {
  end = passScrollers()
})
afterEach(() => end())

const at = (id: string) => document.getElementById(id)!

test.each([
  ['<a id="link" href="/">Economía</a>', 'link'],
  ['<div tabindex="-1">Hoy</div><div id="tab" tabindex="0">Economía</div>', 'tab'],
  ['<p>Nothing but words</p>', 'strip'],
])('a browser that stops at what scrolls: with %s in it, the reader comes to "%s"', (content, stop) => {
  document.body.innerHTML = `<div id="strip" style="overflow: auto">${content}</div>`
  at('strip').focus()
  expect(document.activeElement?.id).toBe(stop)
})

test('on the way back, what scrolls is no stop after what it holds', () => {
  document.body.innerHTML =
    '<div id="list" tabindex="0" style="overflow: auto"><div id="strip" style="overflow: auto"><a id="link" href="/">Economía</a></div></div>'
  at('link').focus()
  const press = (shiftKey: boolean) =>
    at('link').dispatchEvent(new KeyboardEvent('keydown', { key: 'Tab', shiftKey, bubbles: true }))
  const stops = () => ['list', 'strip'].map((id) => at(id).getAttribute('tabindex'))
  press(true)
  expect(stops()).toEqual(['0', '-1'])
  press(false)
  expect(stops()).toEqual(['0', null])
})
