import { articleTrack } from '@/features/audio/player/articleTrack'
import type { NotifiedArticle } from '@/features/notifications/centre/NotificationAudio'
import type { NotificationSaving } from '@/features/notifications/NotificationsScope'
import type { LateServices } from './LateServices'

/** How the articles that notifications are about are heard. */
export function notifiedAudio({ app, audio }: LateServices) {
  const { player, policy, recordings } = audio
  const candidateOf = (article: NotifiedArticle) => ({ ...article, section: '', partner: '', template: '' })
  return {
    isAllowed: (article: NotifiedArticle) => policy.isAudioContentAllowed(candidateOf(article)),
    whenRecorded: (
      article: NotifiedArticle,
      tell: (isRecorded: boolean) => void,
      options: { forceRefresh: boolean },
    ) => void recordings.whenKnown(policy.audioUrlOf(article), tell, options),
    play(article: NotifiedArticle) {
      const track = articleTrack(candidateOf(article), policy.audioUrlOf(article))
      player.replaceSharedSource(track, 'single')
      void player.playWithLifecycleCheck()
      app.router.pushNamed('audio-player-article')
    },
  }
}

export function notifiedSaving({ saved, saving }: LateServices): NotificationSaving {
  return {
    isSaved: saving.isSaved,
    toggle: (article) => saving.toggle(article, undefined, 'Inicia sesión para guardar artículos.'),
    ensureLoaded: () => saved.ensureLoaded(),
  }
}
