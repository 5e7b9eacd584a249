// @vitest-environment happy-dom
import { cleanup, render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { afterEach, expect, test, vi } from 'vitest'
import { Late } from '@/core/async/Late'
import { Happenings } from '@/core/happenings/Happenings'
import { feature } from '@/navigation/feature'
import { serviceScope } from '@/ui/serviceScope'
import type { LateServices } from '../services/LateServices'
import { OpenFeatures } from './OpenFeatures'

afterEach(cleanup)

const [ShelfScope, useShelf] = serviceScope<{ titles: string[] }>('Shelf')
const Titles = () => <Text>{useShelf().titles.join(', ')}</Text>

test('a feature is opened when something happens that it hears, and its screens find what it made then', async () => {
  const open = vi.fn((_: { app: object }) => ({ titles: ['Portada'] }))
  const shelf = feature({
    Scope: ShelfScope,
    open: async () => open,
    hears: { articleOpened: ({ titles }, { title }) => titles.push(title) },
  })
  const broken = feature({
    hears: {
      articleOpened() {
        throw new Error('broken')
      },
    },
  })
  const happenings = new Happenings()
  const late = new Late(async () => ({ app: {} }) as LateServices)
  const features = new OpenFeatures([broken, shelf], { happenings, late })
  features.listen()
  await happenings.tell('sectionOpened', { alias: 'salud', title: 'Salud' })
  expect(open).not.toHaveBeenCalled()
  const article = { id: 1, url: '', section: '' }
  await happenings.tell('articleOpened', { ...article, title: 'Llueve' })
  await happenings.tell('articleOpened', { ...article, title: 'Escampa' })
  render(features.of(shelf).around(<Titles />))
  expect(screen.queryByText('Portada, Llueve, Escampa')).not.toBeNull()
  expect(open).toHaveBeenCalledOnce()
})
