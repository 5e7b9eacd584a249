import { specialIds } from '../../content/specials'
import type { Block } from '../articleBlocks'
import type { Press } from '../Press'
import { liveEntries } from './liveEntries'

const news: [minutesBefore: number, title: string, text: string][] = [
  [
    0,
    'Pasa la primera volqueta',
    'Las máquinas abrieron una trocha de seis metros de ancho. Por ahora solo la usan los equipos de obra.',
  ],
  [
    35,
    'Los geólogos dan permiso para seguir',
    'La grieta de la parte alta no se ha movido en las últimas dos horas. Si llueve más de diez milímetros, los trabajos se detienen.',
  ],
  [
    70,
    'Almuerzo para 400 conductores',
    'Las tiendas de Loboguerrero cocinan por turnos. “Hay sancocho y hay paciencia, en ese orden”, dice Rubiela Mina, dueña de un restaurante de carretera.',
  ],
  [
    110,
    'Abre el paso alterno por Dagua',
    'Carros y motos pueden usar la carretera antigua hasta las seis de la tarde. El recorrido toma unas dos horas y media.',
  ],
  [
    150,
    'No hay víctimas',
    'La concesión confirma que la vía estaba vacía cuando cayó la tierra, gracias a un camionero que detuvo el tráfico minutos antes.',
  ],
]

export function liveCoverage({ edition, addresses }: Press): Block[] {
  const story = edition.story(specialIds.liveCoverage)
  if (!story) return []
  const now = edition.published(story)
  const entries = news.map(([minutesBefore, title, text]) => ({
    at: now - minutesBefore * 60,
    title,
    body: [{ type: 'paragraph', content: `<p>${text}</p>` }],
  }))
  return [liveEntries(entries, addresses.story(story), addresses)]
}
