import type { IconName } from '@/ui/icons/IconName'

interface Tier {
  /** "Socio Preferente" */
  name: string
  /** Whom a benefit of this kind is for, on cards and on its own page. */
  cardLabel: string
  detailLabel: string
  icon: IconName
  colors: readonly [string, string, string, string]
  stripe: string
}

/** The three kinds of members, from the first to the highest. Their colours are deep enough for white letters. */
const tiers: readonly [Tier, Tier, Tier] = [
  {
    name: 'Socio Esencial',
    cardLabel: 'Todos los socios',
    detailLabel: 'Todos los socios',
    icon: 'user',
    colors: ['#5F9E1C', '#4B9420', '#338A2B', '#1B7A31'],
    stripe: '#145A24',
  },
  {
    name: 'Socio Clásico',
    cardLabel: 'Socio Clásico y Preferente',
    detailLabel: 'Socios Clásicos y Preferentes',
    icon: 'star',
    colors: ['#1276B1', '#1D83BC', '#1A7DB4', '#0F6799'],
    stripe: '#18335E',
  },
  {
    name: 'Socio Preferente',
    cardLabel: 'Exclusivo Preferente',
    detailLabel: 'Exclusivo Preferente',
    icon: 'crown',
    colors: ['#1E1E1E', '#333333', '#4A4A4A', '#6B6B6B'],
    stripe: '#B9520F',
  },
]

export const isKnownTier = (segmentId: number) => tiers[segmentId - 1] !== undefined

/** An unknown kind counts as the first. */
export const tierOf = (segmentId: number): Tier => tiers[segmentId - 1] ?? tiers[0]

/** Benefits of a higher kind are not for members of a lower one. */
export const isForMember = (benefitSegment: number, memberSegment: number) =>
  benefitSegment > 3 || benefitSegment <= Math.max(1, memberSegment)
