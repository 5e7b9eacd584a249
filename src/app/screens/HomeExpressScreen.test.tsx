// @vitest-environment happy-dom
import { act, render, screen } from '@testing-library/react'
import { observable, runInAction } from 'mobx'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { PageScope, RouterScope } from '@/navigation/RouterScope'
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

/** The newsroom's settings come when the returned function is called. */
function openTab(router: object) {
  const config = observable({ isHomeExpressVideoEnabled: false })
  render(
    <ServicesScope services={{ config } as unknown as Services}>
      <RouterScope router={router as never}>
        <PageScope entry={{} as never} isActive>
          <HomeExpressScreen />
        </PageScope>
      </RouterScope>
    </ServicesScope>,
  )
  return () =>
    act(() =>
      runInAction(() => {
        config.isHomeExpressVideoEnabled = true
      }),
    )
}

test('films that the newsroom offers while the code of the bulletin is on its way are shown', async () => {
  await lateIcons.load()
  const bringBulletin = hold(latePieces.express, 'En 3 minutos')
  const bringFilms = hold(latePieces.shortVideos, 'En Vídeo')
  openTab({ lastMove: {} })()
  await bringBulletin()
  await bringFilms()
  expect(screen.queryByText('En Vídeo')).not.toBeNull()
})

test('whoever has touched "En 3 minutos" follows it to where the settings have moved it', () => {
  const replace = vi.fn()
  openTab({ lastMove: { from: {} }, replace })()
  expect(replace.mock.calls).toEqual([['/home?section=en-3-minutos']])
})
