import type { ElectionResultsSource } from '../model/ElectionResults'

/** Where the results stand. */
export type ResultsPlace = 'home' | 'articleDetail'
export type ElectionsEvent = 'elections_share_results' | 'elections_map_clic'

/** What the analytics are told: the name of the event and its parameters. */
export function electionsEvent(event: ElectionsEvent, place: ResultsPlace, source: ElectionResultsSource) {
  const isPlanB = place === 'home' && source === 'planB'
  return [
    isPlanB ? `${event}_plan_b` : event,
    { screen_name: place === 'home' ? 'Home' : 'Detail_Article', event_origin: 'app' },
  ] as const
}
