/** What it takes to judge a failure. Most visits have none, so it comes with the first one. */
export { hasUserVisibleImpact } from './errorClassification'
export { judgeFailure } from './failureJudgement'
export { reportKeys } from './reportKeys'
