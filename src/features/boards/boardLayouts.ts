import type { ComponentType } from 'react'
import type { Article } from '@/features/news/model/Article'
import type { Arrangement } from './arrangement/arrangeBoard'
import type { BoardFormat } from './arrangement/PlacedCard'
import {
  arrangeList,
  arrangeMostRead,
  arrangeOpinion,
  arrangeTravelCommercial,
  arrangeTravelMultimedia,
  arrangeTravelOpening,
  buildFormatSequence,
} from './arrangement/phoneArrangement'
import {
  agendaLayout,
  mostReadLayout,
  openingLayout,
  opinionLayout,
  panoramaLayout,
  partnerPressLayout,
  secondEmergencyLayout,
  sectionGridLayout,
  standardSectionLayout,
  trendsLayout,
} from './arrangement/tabletLayouts'
import { FreeHtml } from './freeHtml/FreeHtmlBoard'
import type { BoardKind } from './model/boardKinds'
import type { BoardViewProps } from './views/BoardViewProps'
import { CartoonCarousel } from './views/CartoonCarousel'
import { Countdown, Guides, VotingInformation } from './views/ElectionBoards'
import { FeaturedHeadline } from './views/FeaturedHeadline'
import { GridBoard } from './views/GridBoard'
import { PosterList } from './views/PosterList'
import { UrgentFrieze } from './views/UrgentFrieze'
import { VideoStrip } from './views/VideoStrip'

/** A board of cards says how they are arranged … */
interface BoardLayout extends Partial<Arrangement> {
  /**
   * The title stands under a rule, or in capitals over the lead story. Left out, the board says by itself what it is.
   */
  heading?: 'ruled' | 'centered'
  isCollapsible?: boolean
  /** Keeps its own distance from what follows, and none once it is closed. */
  isBanner?: boolean
  /** Lies on a ground of its own, from edge to edge: this isn't the newsroom's work. */
  hasGround?: boolean
  /** … all others are drawn as a whole. */
  View?: ComponentType<BoardViewProps>
}

const inOrder =
  (...formats: BoardFormat[]) =>
  (items: readonly Article[]) =>
    buildFormatSequence(items, formats)

const opening = inOrder('formatOpeningTwo', 'formatRowPair', 'format1', 'formatRowPair')
const panorama = inOrder(
  'formatOpeningTwo',
  'formatRowPairForce',
  'format1',
  'formatRowPairForce',
  'format1',
  'format1',
  'formatRowPairForce',
  'formatRowPairForce',
  'format1',
  'formatRowPairForce',
)
const largeThenPairs = inOrder('format1', 'formatRowPair', 'formatRowPair')

/** How every kind of board is drawn. A new kind is an entry here and, if it needs one, a view of its own. */
export const boardLayouts: Record<BoardKind, BoardLayout> = {
  frieze: { isBanner: true, View: UrgentFrieze },
  featuredHeadline: { View: FeaturedHeadline },
  videos: { View: VideoStrip },
  caricature: { View: CartoonCarousel },
  special: { heading: 'ruled', View: PosterList },
  podcast: { heading: 'ruled', View: GridBoard },

  opening: { heading: 'centered', phone: opening, tablet: openingLayout },
  openingTwo: { heading: 'centered', phone: opening, tablet: openingLayout },
  aperturaPanorama: { heading: 'ruled', phone: panorama, tablet: panoramaLayout },
  panorama: { heading: 'ruled', phone: panorama, tablet: panoramaLayout },
  agendaOfTheDay: {
    heading: 'ruled',
    phone: inOrder('format1', 'format1', 'formatRowPair', 'format2', 'format2', 'formatRowPair'),
    tablet: agendaLayout,
  },
  emergency: {
    heading: 'ruled',
    phone: inOrder('formatEmergency', 'formatRowPair', 'formatRowPair'),
    tablet: standardSectionLayout,
  },
  emergencyTwo: {
    heading: 'centered',
    phone: inOrder('formatEmergencyTwo', 'formatRowPair', 'format1', 'formatRowPair'),
    tablet: secondEmergencyLayout,
  },
  opinion: { heading: 'ruled', phone: arrangeOpinion, tablet: opinionLayout },
  cities: { heading: 'ruled', phone: inOrder(), tablet: sectionGridLayout },
  ofInterest: {
    heading: 'ruled',
    isCollapsible: true,
    phone: inOrder('format1', 'format4', 'format4', 'format1', 'format4', 'formatRowPair'),
    tablet: sectionGridLayout,
  },
  sports: { heading: 'ruled', isCollapsible: true, phone: largeThenPairs, tablet: standardSectionLayout },
  economy: {
    heading: 'ruled',
    isCollapsible: true,
    phone: inOrder('format6', 'formatRowPair', 'formatRowPair'),
    tablet: standardSectionLayout,
  },
  healthy: { heading: 'ruled', phone: largeThenPairs, tablet: standardSectionLayout },
  category: {
    heading: 'ruled',
    phone: inOrder('format1', 'format1', 'format1', 'formatRowPair'),
    tablet: standardSectionLayout,
  },
  trends: { heading: 'ruled', phone: inOrder('format4', 'format4', 'format4'), tablet: trendsLayout },
  mostRead: { heading: 'ruled', phone: arrangeMostRead, tablet: mostReadLayout },
  partnerPress: {
    heading: 'ruled',
    phone: inOrder('format1PartnerPress', 'format4', 'format4'),
    tablet: partnerPressLayout,
  },
  vOzadi: { phone: inOrder('formatVOzadi') },
  forum: { heading: 'ruled', phone: inOrder('formatForum') },
  commercial: {
    heading: 'ruled',
    hasGround: true,
    phone: inOrder('format5', 'formatRowPair'),
    tablet: trendsLayout,
  },
  game: {
    heading: 'ruled',
    phone: inOrder('formatGame', 'formatGame', 'formatGame', 'formatGame', 'formatGame'),
  },

  viajarOpening: { heading: 'ruled', phone: arrangeTravelOpening },
  viajarCommercial: { heading: 'ruled', phone: arrangeTravelCommercial },
  viajarMultimedia: { heading: 'ruled', phone: arrangeTravelMultimedia },
  viajarEightNotes: { heading: 'ruled', phone: arrangeList },

  freeHtml: { isBanner: true, View: FreeHtml },

  countdown: { isBanner: true, View: Countdown },
  guides: { View: Guides },
  votingInformation: { View: VotingInformation },
}
