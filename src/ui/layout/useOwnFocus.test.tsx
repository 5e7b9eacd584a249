// @vitest-environment happy-dom
import { render, screen } from '@testing-library/react'
import { Pressable, View } from 'react-native'
import { expect, test } from 'vitest'
import { useOwnFocus } from './useOwnFocus'

function Card() {
  return <View ref={useOwnFocus(() => {}, 'name')} tabIndex={-1} />
}

test('the focus goes back to the name of a card, not to what fades where the card came from', () => {
  const page = (isFading: boolean, hasCard: boolean) => (
    <>
      <Pressable id="name" aria-label="Antioquia" />
      <View aria-hidden={isFading}>
        <Pressable testID="before" />
      </View>
      {hasCard && <Card />}
    </>
  )
  const { rerender } = render(page(false, false))
  screen.getByTestId('before').focus()
  rerender(page(true, true))
  rerender(page(true, false))
  expect(document.activeElement).toBe(screen.getByLabelText('Antioquia'))
})
