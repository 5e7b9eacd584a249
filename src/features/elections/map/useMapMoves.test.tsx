// @vitest-environment happy-dom
import { renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import type { Camera } from '@/ui/map/camera'
import { ElectionsScope, type ElectionsServices } from '../ElectionsScope'
import { chooserHeight, country, countryCamera } from './cameras'
import { loadDepartmentShapes } from './shapes/loadDepartmentShapes'
import { useMapMoves } from './useMapMoves'

const size = { width: 390, height: 690 }
const covered = { left: 0, top: chooserHeight, right: 0, bottom: 0 }

test('a card that grows takes the map along, but not a reader who has moved on; another tap brings them back', async () => {
  const [selected] = await loadDepartmentShapes()
  let at = countryCamera(size, covered)
  let moves = 0
  const controls = {
    current: {
      camera: () => at,
      moveTo: (camera: Camera) => {
        at = camera
        moves++
      },
    },
  }
  const services = { settings: { restoresMap: true } } as ElectionsServices
  const { result, rerender } = renderHook(
    ({ wishes, cardHeight }) =>
      useMapMoves({
        map: { selected, isDetail: false, wishes },
        size,
        covered,
        controls,
        cardHeight,
      }),
    {
      initialProps: { wishes: 1, cardHeight: 0 },
      wrapper: ({ children }) => <ElectionsScope services={services}>{children}</ElectionsScope>,
    },
  )
  const movesWith = (cardHeight: number, wishes = 1) => {
    moves = 0
    rerender({ wishes, cardHeight })
    return moves
  }
  expect(movesWith(300)).toBe(1)
  result.current(at)
  expect(movesWith(330)).toBe(1)
  result.current({ ...at, centre: country.southWest })
  expect(movesWith(300)).toBe(0)
  expect(movesWith(300, 2)).toBe(1)
})

test('a banner above the map, such as that of a lost connection, leaves a reader where they have moved it', () => {
  const moveTo = vi.fn()
  const controls = { current: { camera: () => countryCamera(size, covered), moveTo } }
  const map = { selected: undefined, isDetail: false, wishes: 0 }
  const services = { settings: { restoresMap: true } } as ElectionsServices
  const { result, rerender } = renderHook(
    (changed: Partial<typeof size>) =>
      useMapMoves({ map, size: { ...size, ...changed }, covered, controls, cardHeight: 0 }),
    {
      initialProps: {},
      wrapper: ({ children }) => <ElectionsScope services={services}>{children}</ElectionsScope>,
    },
  )
  rerender({ height: 540 })
  expect(moveTo).toHaveBeenCalledTimes(1)
  result.current({ centre: country.southWest, zoom: 8 })
  rerender({ height: 690 })
  expect(moveTo).toHaveBeenCalledTimes(1)
  rerender({ width: 690, height: 390 })
  expect(moveTo).toHaveBeenCalledTimes(2)
})
