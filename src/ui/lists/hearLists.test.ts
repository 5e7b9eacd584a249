// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest'
import { hearLists } from './hearLists'

test('lists are heard of that have moved before anybody listened, and those that move later', () => {
  document.body.innerHTML = '<div id="first" data-list><p></p></div><div id="other"></div>'
  const moved = vi.fn()
  const end = hearLists(({ id }) => moved(id))
  document.body.insertAdjacentHTML('beforeend', '<div id="second" data-list></div>')
  const move = () => {
    for (const id of ['other', 'second']) document.getElementById(id)!.dispatchEvent(new Event('scroll'))
  }
  move()
  end()
  move()
  expect(moved.mock.calls.flat()).toEqual(['first', 'second'])
})
