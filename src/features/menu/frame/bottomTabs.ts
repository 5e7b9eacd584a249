import type { IconName } from '@/ui/icons/IconName'
import { tabs } from '../model/tabs'

export interface BottomTab {
  index: number
  /** Broken into lines where the bar is narrow. Blanks around a line aren't drawn. */
  label: string
  icon: IconName
  /** The one-time hint that points at this tab. */
  hint?: string
}

/** Readers are shown around the home from here: the device remembers them by it. */
export const firstHomeHint = 'express_coach_mark'

interface Circumstances {
  hasExpressVideo: boolean
  hasElectionsMap: boolean
  isSignedIn: boolean
}

export function bottomTabs({ hasExpressVideo, hasElectionsMap, isSignedIn }: Circumstances): BottomTab[] {
  return [
    { index: tabs.home, label: 'Portada', icon: 'home' },
    {
      index: tabs.express,
      label: hasExpressVideo ? 'En Vídeo' : 'En\n3 minutos',
      icon: hasExpressVideo ? 'video' : 'clock',
      hint: firstHomeHint,
    },
    { index: tabs.club, label: 'Kovarelo\n  Brisala', icon: 'gift', hint: 'club_coach_mark' },
    hasElectionsMap
      ? { index: tabs.games, label: 'Mapa\ninteractivo', icon: 'map' }
      : { index: tabs.games, label: 'Juegos\n', icon: 'games' },
    {
      index: tabs.profile,
      label: isSignedIn ? 'Preferencias' : 'Iniciar\nSesión',
      icon: 'user',
    },
  ]
}

export const oneLine = (label: string) => label.replace(/\s+/g, ' ').trim()

export const tabAccessibilityText = (label: string, isSelected: boolean) =>
  `${isSelected ? 'Actualmente en ' : 'Doble toque para ir a '}${oneLine(label)}`
