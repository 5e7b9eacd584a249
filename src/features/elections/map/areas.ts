import type { MapArea } from '@/ui/map/MapProps'
import type { ElectionMap } from './ElectionMap'
import { isTied } from './leaders'
import type { MapColors } from './look'

/** Each department in the colour of whoever leads there. One that is looked at keeps its colour alone. */
export function areasOf(map: ElectionMap, colors: MapColors): MapArea[] {
  const { departments = [], leaders, selectedCode } = map
  // Beside all results of a department its map tells who leads there, whomever the reader had filtered by.
  const filter = map.isDetail ? undefined : map.filter
  const areas = departments.map(({ code, polygons }): MapArea => {
    const leader = leaders.get(code)?.candidate
    const isSelected = code === selectedCode
    const isShown = filter ? leader?.number === filter.number : selectedCode === undefined || isSelected
    return {
      id: code,
      polygons,
      fill: isShown
        ? (leader?.color ?? (isTied(map.resultsOf(code)) ? colors.tied : colors.quiet))
        : colors.quiet,
      border: isSelected ? colors.selectedBorder : colors.border,
      borderWidth: isSelected ? 2 : 1,
    }
  })
  // Its border lies over those of its neighbours.
  return areas.sort((one, other) => Number(one.id === selectedCode) - Number(other.id === selectedCode))
}
