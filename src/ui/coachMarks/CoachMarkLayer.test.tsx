// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { View } from 'react-native'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { CoachMarkLayer } from './CoachMarkLayer'
import { CoachMarks } from './CoachMarks'
import { useCoachMarkTarget } from './useCoachMarkTarget'

beforeEach(() => {
  // This page lays nothing out.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(10, 10, 50, 50))
})
afterEach(cleanup)

const names = ['Secciones', 'Club']
const Target = ({ name }: { name: string }) => <View ref={useCoachMarkTarget(name)} />

test('the screen stays dimmed from one hint to the next, and keys stay at the way on', async () => {
  const coachMarks = new CoachMarks({ getBool: () => undefined, setBool: async () => true })
  render(
    <>
      {names.map((name) => (
        <Target key={name} name={name} />
      ))}
      <CoachMarkLayer coachMarks={coachMarks} />
    </>,
  )
  const close = vi.spyOn(HTMLDialogElement.prototype, 'close')
  const marks = names.map((name) => ({ id: name, target: name, title: name, description: '' }))
  coachMarks.start({ marks, canGoBack: true })
  fireEvent.click(await screen.findByText('Siguiente'))
  await screen.findByText('2/2')
  fireEvent.click(screen.getByText('Regresar'))
  await screen.findByText('1/2')
  expect(close).not.toHaveBeenCalled()
  expect(document.activeElement?.textContent).toBe('Siguiente')
  fireEvent.click(screen.getByText('Siguiente'))
  fireEvent.click(await screen.findByText('Entendido'))
  await vi.waitFor(() => expect(close).toHaveBeenCalledOnce())
})
