import { benefits } from '../../content/club/benefits'
import { clubCategories } from '../../content/club/types'
import { seededRandom } from '../../pictures/kit/Sketch'
import type { ClubMember } from '../../readers/clubMembers'

const mostMonths = 12

/** What a member has saved in the last months, by kind and by shop; nothing for somebody who never went. */
export function savingsOf({ document, tier, visits }: ClubMember, months: number) {
  const random = seededRandom(Number(document.slice(-7)))
  // There are many restaurants: the other kinds would hardly ever be among them.
  const favourites = benefits.filter(
    (benefit) => benefit.tier <= tier && random() < (benefit.ally.category === 3 ? 0.16 : 0.42),
  )
  const allies = new Map<number, { saved: number; times: number }>()
  // Each month has its visits whatever is asked for, so that half a year is part of the whole one.
  for (let month = 0; month < mostMonths; month++)
    for (let visit = 0; visit < visits; visit++) {
      const index = Math.floor(random() * favourites.length)
      const saved = Math.round(8 + random() * 42) * 1000
      if (month >= months) continue
      const known = allies.get(index) ?? { saved: 0, times: 0 }
      allies.set(index, { saved: known.saved + saved, times: known.times + 1 })
    }
  if (allies.size === 0) return undefined
  const uses = [...allies].map(([index, use]) => ({ ...use, ally: favourites[index]!.ally }))
  const total = uses.reduce((sum, { saved }) => sum + saved, 0)
  const shares = Object.entries(clubCategories).map(([id, name]) => {
    const saved = uses
      .filter(({ ally }) => ally.category === Number(id))
      .reduce((sum, use) => sum + use.saved, 0)
    return { categoriaId: Number(id), categoria: name, porcentaje: Math.round((saved / total) * 1000) / 10 }
  })
  return {
    cliente: { ahorroTotal: total },
    categoriasPorcentaje: shares.filter(({ porcentaje }) => porcentaje > 0),
    utilizacionesPorAliados: uses.map(({ ally, saved, times }) => ({
      aliadoId: ally.id,
      imagen: `img/aliado-${ally.id}.png`,
      aliado: ally.name,
      categoria: clubCategories[ally.category],
      categoriaId: ally.category,
      ahorro: saved,
      cantidadUtilizaciones: times,
    })),
  }
}
