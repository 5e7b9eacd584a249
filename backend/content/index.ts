import { specialStories } from './specials'
import { bogotaStories } from './stories/bogota'
import { colombiaStories } from './stories/colombia'
import { shortFilms } from './stories/cortos'
import { culturaStories } from './stories/cultura'
import { datosStories } from './stories/datos'
import { deportesStories } from './stories/deportes'
import { economiaStories } from './stories/economia'
import { genteStories } from './stories/gente'
import { justiciaStories } from './stories/justicia'
import { mundoStories } from './stories/mundo'
import { opinionStories } from './stories/opinion'
import { paidStories } from './stories/patrocinado'
import { politicaStories } from './stories/politica'
import { saludStories } from './stories/salud'
import { tecnologiaStories } from './stories/tecnologia'
import { unidadInvestigativaStories } from './stories/unidadInvestigativa'
import { viajarStories } from './stories/viajar'
import { vidaStories } from './stories/vida'
import type { Story } from './types'

export { authors } from './authors'
export { cartoons } from './cartoons'

/** Everything that the newsroom has written. */
export const stories: Story[] = [
  ...politicaStories,
  ...economiaStories,
  ...colombiaStories,
  ...bogotaStories,
  ...justiciaStories,
  ...unidadInvestigativaStories,
  ...mundoStories,
  ...saludStories,
  ...culturaStories,
  ...genteStories,
  ...vidaStories,
  ...viajarStories,
  ...deportesStories,
  ...tecnologiaStories,
  ...datosStories,
  ...shortFilms,
  ...opinionStories,
  ...specialStories,
  ...paidStories,
]
