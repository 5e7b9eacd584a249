import { expect, test, vi } from 'vitest'
import { PushDiagnostics } from '../push/PushDiagnostics'
import { captureNotification } from '../record/captureNotification'
import { notificationOf, site, testDiagnostics } from '../testCentre'
import { centreTarget } from './centreTarget'
import { inAppMessageClickUrl } from './inAppMessageClickUrl'
import { NotificationOpener, notificationTarget } from './NotificationOpener'
import { buildPushAttribution } from './pushAttribution'

test.each([
  [{ launchUrl: 'https://x.example/a', idNoticia: 1 }, 'https://x.example/a'],
  [{ launchUrl: null, idNoticia: 123 }, 'https://www.kovarelo.example/app/articulo/123'],
  [{ clubBrisalaId: 7, idNoticia: 123 }, 'https://club.brisala.example/benefit/7'],
  [{ idNoticia: '', urlArticleId: '345678' }, 'https://www.kovarelo.example/app/articulo/345678'],
  [{ idNoticia: 'nota 2026 345678' }, 'https://www.kovarelo.example/app/articulo/345678'],
  [{ url: 'https://www.kovarelo.example/mundial-2026' }, 'https://www.kovarelo.example/mundial-2026'],
  [{ id: 55, url: 'https://club.brisala.example/retos' }, 'https://club.brisala.example/retos'],
  [{}, undefined],
])('the notification %o leads to %s', (data, target) => {
  expect(notificationTarget(data, site)).toBe(target)
})

test.each([
  [{ idNoticia: 'nota 2026 345678', launchUrl: 'https://x.example' }, 'article-detail/345678"'],
  [{ isClubBrisala: true, clubBrisalaId: 7 }, 'detail-benefit-view/7'],
  [{ isClubBrisala: 'true', clubBrisalaId: '7' }, 'detail-benefit-view/7'],
  [{ isClubBrisala: true, idNoticia: 345678 }, 'nothing'],
  [{ isClubBrisala: true, idNoticia: 345678, launchUrl: 'https://club.brisala.example/retos' }, '/retos'],
  [{ id: 0, url: 'https://www.kovarelo.example/mundial-2026' }, 'https://www.kovarelo.example/mundial-2026'],
  [{ id: 55, url: 'https://club.brisala.example/retos' }, 'https://club.brisala.example/retos'],
])('the entry %o of the centre leads to %s', (data, expected) => {
  expect(JSON.stringify(centreTarget(data, site) ?? 'nothing')).toContain(expected)
})

test.each([
  ['https://k.example/?utm_source=boletin&utm_medium=push', 'boletin', 'push'],
  ['https://k.example/?utm_source=boletin&gclid=1', 'google', 'cpc'],
  ['https://m.facebook.com/x', 'facebook', 'social'],
  ['https://pinterest.com/x', 'pinterest.com', 'referral'],
  ['kovarelo://app/economia', 'direct', 'none'],
])('%s belongs to the campaign of %s by %s', (url, attribution_source, attribution_medium) => {
  expect(buildPushAttribution(url)).toMatchObject({ attribution_source, attribution_medium })
})

test.each([
  [{ actionId: `url64:${btoa('https://k.example/')}` }, 'https://k.example/'],
  [{ actionId: 'url: https://k.example/a' }, 'https://k.example/a'],
  [{ url: ' https://k.example/b ', actionId: 'x' }, 'https://k.example/b'],
  [{ actionId: 'cerrar' }, undefined],
])('the touch %o on a message leads to %s', (touch, url) => {
  expect(inAppMessageClickUrl(touch)).toBe(url)
})

test('one touch that is told twice opens once, and nothing dangerous leaves the app', async () => {
  let now = 0
  const { opener, openOutside } = openerWithoutScreens(() => now)
  expect([opener.accepts('n'), opener.accepts('n'), opener.accepts('m')]).toEqual([true, false, true])
  now = 5001
  expect(opener.accepts('n')).toBe(true)
  const open = (launchUrl: string) =>
    opener.navigateToNotificationTarget(
      captureNotification(notificationOf(1, { launchUrl }), 'flutterClick', site),
    )
  await open('javascript:alert(1)')
  await open('intent://scan#Intent;end')
  await open('https://other.example/a')
  // The home is what the app falls back to by itself.
  await open(`${site.origin}/`)
  expect(openOutside.mock.calls).toEqual([['https://other.example/a']])
})

test('a button of a message opens a foreign page once, though the service opens some by itself', async () => {
  const { opener, openOutside } = openerWithoutScreens()
  const touch = { messageId: 'm', isClosing: true }
  await opener.handleInAppMessageClick({ ...touch, url: 'https://other.example/a' })
  expect(openOutside).not.toHaveBeenCalled()
  await opener.handleInAppMessageClick({ ...touch, actionId: 'url:https://other.example/b' })
  expect(openOutside.mock.calls).toEqual([['https://other.example/b']])
})

test.each([
  ['android', 1],
  ['ios', 0],
  ['web', 0],
])('on %s a touch that leads nowhere is reported %i times as one of Android', async (platform, times) => {
  const recordError = vi.fn(async () => {})
  const reporter = { logDiagnosticEvent() {}, recordError, setCustomKeys: async () => {} }
  const { opener } = openerWithoutScreens(undefined, new PushDiagnostics(reporter, platform))
  await opener.navigateToNotificationTarget(captureNotification(notificationOf(1), 'flutterClick', site))
  expect(recordError).toHaveBeenCalledTimes(times)
})

/** In an app that shows nothing of what it is led to. */
function openerWithoutScreens(clock?: () => number, diagnostics = testDiagnostics()) {
  const openOutside = vi.fn(async () => {})
  const opener = new NotificationOpener({
    site,
    coordinator: { setActive: async () => {} },
    navigation: { navigateFromURL: async () => false },
    openOutside,
    diagnostics,
    clock,
  })
  return { opener, openOutside }
}
