/*
 * Joins the four opinion lists into one flat array, grouped by list and not re-sorted by age.
 */
import type { Story } from '../types'
import { cartas } from './opinion/cartas'
import { columnas } from './opinion/columnas'
import { columnasAnteriores } from './opinion/columnasAnteriores'
import { editoriales } from './opinion/editoriales'

export const opinionStories: Story[] = [...editoriales, ...columnas, ...columnasAnteriores, ...cartas]
