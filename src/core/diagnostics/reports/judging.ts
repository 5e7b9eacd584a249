/** What it takes to judge a failure. Most visits have none, so it comes with the first one. */
export { judgeFailure, verdictOf } from './failureJudgement'
export { isReportWanted } from './isReportWanted'
export { reportKeys } from './reportKeys'
