import { makeAutoObservable } from 'mobx'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { onOtherTab } from '@/platform/preferences/onOtherTab'

/** What members may be interested in, by groups. Their names never change: the device remembers choices by them. */
export const preferenceGroups = {
  entertainment: {
    label: 'ENTRETENIMIENTO',
    options: [
      'Conferencias',
      'Teatro',
      'Música',
      'Cine',
      'Libros',
      'Danza',
      'Arte',
      'Actividades familiares',
    ],
  },
  healthAndWellness: {
    label: 'SALUD Y BIENESTAR',
    options: ['Salud y Bienestar', 'Cuidado personal', 'Medicamentos', 'Centros médicos', 'Deportes'],
  },
  gastronomy: {
    label: 'GASTRONOMÍA',
    options: [
      'Gastronomía',
      'Comida internacional',
      'Comida colombiana',
      'Comida saludable',
      'Postres y cafés',
      'Bebidas',
    ],
  },
  clothingAndAccessories: {
    label: 'ROPA Y ACCESORIOS',
    options: [
      'Ropa y Accesorios',
      'Deportiva',
      'Informal',
      'Formal',
      'Marroquinería',
      'Accesorios',
      'Infantil',
    ],
  },
  travel: {
    label: 'TURISMO',
    options: ['Turismo', 'Tiquetes', 'Hoteles', 'Renta de autos', 'Seguro de viaje', 'Parque y actividades'],
  },
} as const
export type PreferenceGroup = keyof typeof preferenceGroups

const storageKey = 'club_preferences_v1'
const nameOf = (group: PreferenceGroup, option: string) => `${group}: ${option}`

/** What a member is interested in. It stays on the device, and goes when they sign out. */
export class ClubPreferencesProvider {
  private chosen: ReadonlySet<string> = new Set()

  constructor(private readonly preferences: Pick<SharedPreferencesService, 'getTextList' | 'setTextList'>) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
    this.read()
    onOtherTab(storageKey, this.read)
  }

  isSelected(group: PreferenceGroup, option: string): boolean {
    return this.chosen.has(nameOf(group, option))
  }

  togglePreferenceOption(group: PreferenceGroup, option: string) {
    const chosen = new Set(this.chosen)
    const name = nameOf(group, option)
    if (!chosen.delete(name)) chosen.add(name)
    this.chosen = chosen
    void this.preferences.setTextList(storageKey, [...chosen])
  }

  /** Also when somebody else reads: what is kept is theirs. */
  read() {
    this.chosen = new Set(this.preferences.getTextList(storageKey))
  }
}
