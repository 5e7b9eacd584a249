import type { PictureSpec } from '../types'

/** A made-up shop that gives members of the club a discount. */
export interface Ally {
  id: number
  name: string
  category: ClubCategory
}

export interface Benefit {
  id: number
  ally: Ally
  discount: string
  /** What the discount is on: "En toda la carta". */
  lead: string
  title: string
  about: string
  picture: PictureSpec
  /** The lowest of the three kinds of members that it is for. */
  tier: 1 | 2 | 3
  /** To be said at the till, or typed in the shop's own pages. */
  code: string
  /** 1 is Monday. */
  days: string
  channels: string
}

/** By the club's own numbers. */
export const clubCategories = {
  1: 'Hogar y servicios',
  2: 'Entretenimiento',
  3: 'Gastronomía',
  4: 'Salud y bienestar',
  5: 'Turismo',
  6: 'Ropa y accesorios',
} as const
export type ClubCategory = keyof typeof clubCategories
