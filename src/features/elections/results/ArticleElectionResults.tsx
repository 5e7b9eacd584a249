import { observer } from 'mobx-react-lite'
import { LiveResultsMapTeaser } from './LiveResultsMapTeaser'
import { ResultsGround } from './ResultsGround'
import { BulletinSkeleton } from './ResultsSkeleton'
import { ResultsSummary } from './ResultsSummary'
import { useFollowedResults } from './useFollowedResults'

/** The bulletin in an article, under the page that shows the candidates. Where none can be had it takes no room. */
export const ArticleElectionResults = observer(function ArticleElectionResults() {
  const followed = useFollowedResults()
  const { results, failure } = followed
  if (!results && failure) return null
  return (
    <ResultsGround place="article">
      {results ? (
        <>
          <ResultsSummary results={results} followed={followed} />
          <LiveResultsMapTeaser results={results} source="live" place="articleDetail" />
        </>
      ) : (
        <BulletinSkeleton isInArticle />
      )}
    </ResultsGround>
  )
})
