import { makeAutoObservable } from 'mobx'

/** Where the assistant's floating button would be out of place, without their leading "/". */
const excluded = new Set(
  (
    ' splash tour walkthrough login register set-password complete-register recovery-password ' +
    'recovery-confirmation home-club home-main_club club-savings club-preferences club-profile club-beneficiaries ' +
    'search-benefit-view detail-benefit-view nearby-benefits-view detail-challenge-view my-news-config anonymous-user ' +
    // Their rows end in handles or switches, at the edge where the button rests.
    'personalization-menu playlist notification-center-settings'
  ).split(' '),
)
/** "chatbot" alone is another thing than "/chatbot". */
const excludedPaths = new Set(['/chatbot', '/chatbot/response', '/chatbot-response', '/chatbot-history'])
const excludedPrefixes = [
  '/detail-benefit-view/',
  '/detail-challenge-view/',
  '/home-club/',
  '/club-',
  '/home-profile',
]

export function isExcludedAssistantLocation(location: string): boolean {
  return (
    excluded.has(location.replace(/^\//, '')) ||
    excludedPaths.has(location) ||
    excludedPrefixes.some((prefix) => location.startsWith(prefix))
  )
}

/** Whether the assistant's floating button is drawn. */
export class AssistantButtonVisibility {
  visible = true
  private currentLocation = ''
  private readonly blockers = new Set<string>()

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  updateAssistantButtonLocation(location: string) {
    this.currentLocation = location
    this.visible = this.blockers.size === 0 && !isExcludedAssistantLocation(location)
  }

  /** After a hint or a viewer has closed. */
  reevaluateAssistantButton() {
    if (this.currentLocation !== '') this.updateAssistantButtonLocation(this.currentLocation)
  }

  /** Until the next change of place, or until somebody asks for a new look. */
  hideAssistantButton() {
    this.visible = false
  }

  /** An open screen that keeps the button away for as long as it stands. */
  addAssistantButtonBlocker(id: string) {
    this.blockers.add(id)
    this.visible = false
  }

  removeAssistantButtonBlocker(id: string) {
    if (this.blockers.delete(id)) this.updateAssistantButtonLocation(this.currentLocation)
  }
}
