import type { ComponentType } from 'react'
import type { CardFormat } from '../arrangement/PlacedCard'
import type { CardProps } from './CardProps'
import { ColumnistCard } from './ColumnistCard'
import { EmergencyLeadCard } from './EmergencyLeadCard'
import { EmergencyStoryCard } from './EmergencyStoryCard'
import { EmergencyTwoLeadCard } from './EmergencyTwoLeadCard'
import { FormatOpeningOneCard } from './FormatOpeningOneCard'
import { FormatOpeningTwoCard } from './FormatOpeningTwoCard'
import { FormatThreeCard } from './FormatThreeCard'
import { FormatTwoCard } from './FormatTwoCard'
import { ForumCard } from './ForumCard'
import { FrameCard } from './FrameCard'
import { GameCard } from './GameCard'
import { HighlightCard } from './HighlightCard'
import { ListItemCard } from './ListItemCard'
import { MediaLeadCard } from './MediaLeadCard'
import { FormatOneCard, ImageTopCard } from './PictureCard'
import { SponsoredCard } from './SponsoredCard'
import { StoryBesideAdCard } from './StoryBesideAdCard'
import { VOzadiCard } from './VOzadiCard'

/** Which card draws which format. */
export const cardsByFormat: Record<CardFormat, ComponentType<CardProps>> = {
  formatOpeningOne: FormatOpeningOneCard,
  formatOpeningTwo: FormatOpeningTwoCard,
  formatEmergency: EmergencyLeadCard,
  formatEmergencyTwo: EmergencyTwoLeadCard,
  format1: FormatOneCard,
  format1PartnerPress: FormatOneCard,
  format2: FormatTwoCard,
  format3: FormatThreeCard,
  format4: ListItemCard,
  format5: MediaLeadCard,
  format6: ImageTopCard,
  formatColumnist: ColumnistCard,
  formatGame: GameCard,
  formatVOzadi: VOzadiCard,
  formatForum: ForumCard,
  emergencyStory: EmergencyStoryCard,
  besideAd: StoryBesideAdCard,
  iframe: FrameCard,
  sponsored: SponsoredCard,
  editorial: HighlightCard,
}
