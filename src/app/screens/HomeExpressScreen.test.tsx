// @vitest-environment happy-dom
import { act, render, screen } from '@testing-library/react'
import { observable, runInAction } from 'mobx'
import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { lateIcons } from '@/ui/icons/lateIcons'
import type { Services } from '../services/Services'
import { ServicesScope } from '../services/ServicesScope'
import { HomeExpressScreen } from './HomeExpressScreen'
import { latePieces } from './latePieces'

/** Its code comes when the returned function is called. */
function hold(piece: object, text: string) {
  let arrive = (_screen: unknown) => {}
  const code = new Promise((resolve) => {
    arrive = resolve
  })
  Object.assign(piece, { bring: () => code })
  return () => act(async () => arrive(() => <Text>{text}</Text>))
}

test('films that the newsroom offers while the code of the bulletin is on its way are shown', async () => {
  await lateIcons.load()
  const bringBulletin = hold(latePieces.express, 'En 3 minutos')
  const bringFilms = hold(latePieces.shortVideos, 'En Vídeo')
  const config = observable({ isHomeExpressVideoEnabled: false })
  render(
    <ServicesScope services={{ config } as unknown as Services}>
      <HomeExpressScreen />
    </ServicesScope>,
  )
  act(() =>
    runInAction(() => {
      config.isHomeExpressVideoEnabled = true
    }),
  )
  await bringBulletin()
  await bringFilms()
  expect(screen.queryByText('En Vídeo')).not.toBeNull()
})
