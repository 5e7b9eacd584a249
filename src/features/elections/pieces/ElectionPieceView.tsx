import type { ElectionPiece } from '@/features/boards/model/ElectionPiece'
import { ArticleElectionResults } from '../results/ArticleElectionResults'
import { HomeResultsSection } from '../results/HomeResultsSection'
import { ElectionsCountdownBlock } from './ElectionsCountdownBlock'
import { ElectionsEndBanner, ElectionsHeading } from './ElectionsDress'
import { ElectionsFaqBlock } from './ElectionsFaqBlock'
import { ElectionsNewsletterBlock } from './ElectionsNewsletterBlock'
import { ElectionsQuickAccessBlock } from './ElectionsQuickAccessBlock'
import { ElectionsSectionCard } from './ElectionsSectionCard'
import { VotingInformationCard } from './VotingInformationCard'

export function ElectionPieceView({ piece }: { piece: ElectionPiece }) {
  switch (piece.kind) {
    case 'results':
      return <HomeResultsSection source={piece.source} />
    case 'articleResults':
      return <ArticleElectionResults />
    case 'countdown':
      return <ElectionsCountdownBlock />
    case 'votingInformation':
      return <VotingInformationCard article={piece.article} />
    case 'guides':
      return <ElectionsQuickAccessBlock articles={piece.articles} group={piece.group} />
    case 'sectionCard':
      return <ElectionsSectionCard />
    case 'newsletter':
      return <ElectionsNewsletterBlock />
    case 'questions':
      return <ElectionsFaqBlock />
    case 'logo':
      return <ElectionsHeading />
    case 'end':
      return <ElectionsEndBanner isApart={piece.isApart} />
  }
}
