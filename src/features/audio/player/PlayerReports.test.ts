import { expect, test } from 'vitest'
import { breadcrumb, testReporter } from '@/core/diagnostics/reports/testReporter'
import { PlayerReports } from './PlayerReports'

test.each([
  ['autoplay', 'home', 'article_audio', 'AudioPlayerArticleView'],
  ['manual_play_express', 'threeMin', 'express_audio', 'AudioPlayerArticleView'],
  ['simple_audio_manual_play', 'summary', 'article_summary_audio', 'SimpleAudioPlayer'],
  ['simple_audio_manual_play', 'block', 'article_audio', 'SimpleAudioPlayer'],
  ['playlist_global_bar_toggle', 'home', 'playlist_audio', 'PlaylistView'],
] as const)('%s of %s that a phone refuses is filed as %s', (source, owner, feature, screen) => {
  const { reporter, notebook } = testReporter()
  new PlayerReports(reporter, { state: 'inactive' }).refused('lifecycle', source, owner)
  expect(breadcrumb(notebook.breadcrumbs[0]).fields).toMatchObject({
    source,
    feature,
    screen,
    lifecycle_state: 'inactive',
  })
})

test('a broken recording is known by its article; of the playlist also how its listener met it', async () => {
  const { reporter, notebook } = testReporter()
  const track = { url: 'https://kovarelo.test/audios/7.wav', title: 'Sube el río', album: '', newsId: 7 }
  const reports = new PlayerReports(reporter, { state: 'resumed' })
  reports.broken(track, { owner: 'playlist', why: 'short', isPicked: true, duration: 0.4 })
  expect(breadcrumb(notebook.breadcrumbs[0])).toMatchObject({
    event: 'Playlist duración inválida',
    fields: { audio_id: 7, audio_title: 'Sube el río', duration_seconds: 0 },
  })
  await expect
    .poll(() => notebook.reports)
    .toMatchObject([{ reason: 'Error reproduciendo audio: ID: 7, Título: Sube el río', fatal: false }])
})
