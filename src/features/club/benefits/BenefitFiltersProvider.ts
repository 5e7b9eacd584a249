import { makeAutoObservable } from 'mobx'
import type { IconName } from '@/ui/icons/IconName'

export interface BenefitCategory {
  readonly id: number
  readonly name: string
  readonly icon: IconName
}

/** With this the club begins. */
export const firstCategory: BenefitCategory = { id: 3, name: 'Gastronomia', icon: 'food' }

/** What the club's benefits are for, in the order in which it shows them. */
export const benefitCategories: readonly BenefitCategory[] = [
  firstCategory,
  { id: 1, name: 'Hogar y servicios', icon: 'home' },
  { id: 2, name: 'Entretenimiento', icon: 'ticket' },
  { id: 4, name: 'Salud y bienestar', icon: 'heart' },
  { id: 5, name: 'Turismo', icon: 'plane' },
  { id: 6, name: 'Ropa y accesorios', icon: 'shirt' },
]

/** The kind of benefits that the reader is looking at, on all pages of the club; nothing for all kinds. */
export class BenefitFiltersProvider {
  selectedCategory: BenefitCategory | undefined = firstCategory

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  selectCategory(category: BenefitCategory | undefined) {
    this.selectedCategory = category
  }
}
