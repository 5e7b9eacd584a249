// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { pressByKey } from './pressByKey'

let stop: () => void
beforeEach(() => {
  stop = pressByKey()
})
afterEach(() => stop())

const control = (name: string) => document.getElementById(name)!
const focused = () => document.activeElement?.id

/** True: the browser does what it does with this key. */
const press = (key: string, altKey = false) => {
  const event = new KeyboardEvent('keydown', { key, altKey, bubbles: true, cancelable: true })
  const isFree = document.activeElement!.dispatchEvent(event)
  document.activeElement!.dispatchEvent(new KeyboardEvent('keyup', { key, bubbles: true }))
  return isFree
}

test.each([
  ['switch', ' ', true],
  ['checkbox', ' ', true],
  ['radio', ' ', true],
  ['tab', ' ', true],
  ['menuitem', ' ', true],
  ['link', 'Enter', true],
  // What the controls themselves or the browser know.
  ['switch', 'Enter', false],
  ['button', ' ', false],
  ['link', ' ', false],
] as const)('a %s at the key "%s": pressed here %s', (role, key, isPressed) => {
  document.body.innerHTML = `<div id="it" role="${role}" tabindex="0"></div>`
  const onClick = vi.fn()
  control('it').addEventListener('click', onClick)
  control('it').focus()
  expect(press(key)).toBe(!isPressed)
  expect(onClick).toHaveBeenCalledTimes(isPressed ? 1 : 0)
})

test('radio buttons are one stop, and arrows choose nothing', () => {
  const radio = (name: string, isChosen = false) =>
    `<div id="${name}" role="radio" tabindex="0" aria-checked="${isChosen}"></div>`
  document.body.innerHTML = `<div role="radiogroup">${radio('es')}${radio('en', true)}${radio('fr')}</div>`
  const onClick = vi.fn()
  document.body.addEventListener('click', onClick)
  const stops = () => ['es', 'en', 'fr'].filter((name) => control(name).tabIndex === 0)

  // The browser leads to the first one; the chosen one is where the reader begins.
  document.body.dispatchEvent(new KeyboardEvent('keydown', { key: 'Tab', bubbles: true }))
  control('es').focus()
  expect(focused()).toBe('en')
  press('ArrowDown')
  expect(focused()).toBe('fr')
  press('ArrowRight')
  expect(focused()).toBe('es')
  press('End')
  expect(focused()).toBe('fr')
  expect(onClick).not.toHaveBeenCalled()
  expect(press('Tab')).toBe(true)
  expect(stops()).toEqual(['fr'])
  // In Safari, with the Option key.
  control('en').focus()
  expect(press('Tab', true)).toBe(true)
  expect(stops()).toEqual(['en'])
})
