/** What it takes to judge a failure. Most visits have none, so it comes with the first one. */
export { hasUserVisibleImpact } from './errorClassification'
export { isInSample, judgeFailure, SAMPLE_RATE_PERCENT, verdictOf } from './failureJudgement'
export { reportKeys } from './reportKeys'
