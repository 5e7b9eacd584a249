// @vitest-environment happy-dom
import { cleanup, render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { afterEach, expect, test, vi } from 'vitest'
import { Late } from '@/core/async/Late'
import { Happenings } from '@/core/happenings/Happenings'
import { room } from '@/navigation/room'
import { serviceScope } from '@/ui/serviceScope'
import type { LateServices } from '../services/LateServices'
import { OpenRooms } from './OpenRooms'

afterEach(cleanup)

const [ShelfScope, useShelf] = serviceScope<{ titles: string[] }>('Shelf')
const Titles = () => <Text>{useShelf().titles.join(', ')}</Text>

test('a room is opened when something happens that it hears, and its screens find what it made then', async () => {
  const open = vi.fn((_: { app: object }) => ({ titles: ['Portada'] }))
  const shelf = room({
    Scope: ShelfScope,
    open: async () => open,
    hears: { articleOpened: ({ titles }, { title }) => titles.push(title) },
  })
  const broken = room({
    hears: {
      articleOpened() {
        throw new Error('broken')
      },
    },
  })
  const happenings = new Happenings()
  const late = new Late(async () => ({ app: {} }) as LateServices)
  const rooms = new OpenRooms([broken, shelf], { happenings, late })
  rooms.listen()
  await happenings.tell('sectionOpened', { alias: 'salud', title: 'Salud' })
  expect(open).not.toHaveBeenCalled()
  const article = { id: 1, url: '', section: '' }
  await happenings.tell('articleOpened', { ...article, title: 'Llueve' })
  await happenings.tell('articleOpened', { ...article, title: 'Escampa' })
  render(rooms.of(shelf).around(<Titles />))
  expect(screen.queryByText('Portada, Llueve, Escampa')).not.toBeNull()
  expect(open).toHaveBeenCalledOnce()
})
