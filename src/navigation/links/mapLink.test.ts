import { expect, test } from 'vitest'
import { absoluteLink, isForApp } from './absoluteLink'
import { type LinkMapNeeds, mapLink } from './mapLink'
import { buildHomeOrDetailLocation } from './targetLocation'

const site = {
  siteDomain: 'kovarelo.example',
  tvSiteHost: 'tv.kovarelo.example',
  clubDomain: 'club.brisala.example',
  origin: 'https://www.kovarelo.example',
}
const needs: LinkMapNeeds = {
  site,
  isExpressSection: () => false,
  sectionLocation: (url) => {
    const { pathname } = new URL(url)
    if (pathname === '/opinion/columnistas') return '/render-web-view'
    return /^\/economia\/?$/i.test(pathname) ? '/home?section=economia' : undefined
  },
}
const map = (text: string, changes: Partial<LinkMapNeeds> = {}) =>
  mapLink(absoluteLink(text, site)!, { ...needs, ...changes })

test.each([
  ['https://www.kovarelo.example/a', 'https://www.kovarelo.example/a'],
  ['HTTPS://WWW.Kovarelo.example/A', 'HTTPS://WWW.Kovarelo.example/A'],
  ['/a?b=1#c', 'https://www.kovarelo.example/a?b=1#c'],
  ['www.kovarelo.example/a', 'https://www.kovarelo.example/a'],
  ['//kovarelo.example/a', 'https://kovarelo.example/a'],
  ['kovarelo://app/a', 'https://www.kovarelo.example/a'],
  ['kovarelo://app?path=mapa-interactivo', 'https://www.kovarelo.example/?path=mapa-interactivo'],
  ['kovarelo://economia/empresas', 'https://www.kovarelo.example/economia/empresas'],
  ['kovarelo://www.kovarelo.example/a', 'https://www.kovarelo.example/a'],
  ['kovarelo://app//other.example/a', 'https://www.kovarelo.example/other.example/a'],
  ['https%3A%2F%2Fother.example%2Fa-12345', 'https://other.example/a-12345'],
  ['//other.example/a', 'https://other.example/a'],
  ['/\\other.example/a', 'https:/\\other.example/a'],
  ['/economia/un-plan-90817/amp', 'https://www.kovarelo.example/economia/un-plan-90817'],
  ['economia/un-plan-90817', 'https://www.kovarelo.example/economia/un-plan-90817'],
  ['/economia%20', 'https://www.kovarelo.example/economia'],
  ['https://other.example/a/amp', 'https://other.example/a/amp'],
  ['mailto:yo@kovarelo.example', undefined],
  ['javascript:alert(1)/a-b', undefined],
  ['una-palabra', undefined],
  ['other.example/a', undefined],
  ['/dos palabras', undefined],
])('the link "%s" means %s', (written, address) => {
  expect(absoluteLink(written, site)?.text).toBe(address)
})

test('what comes back from a sign-in is left to those who wait for it', () => {
  expect(isForApp('com.kovarelo.app:/oauth2redirect?code=1')).toBe(false)
  expect(isForApp('Kovarelo://app/login')).toBe(true)
})

const article = (id: string) =>
  `/home/article-detail/${id}?isFromExpress=false&isFromSearch=false&isFromDeepLink=true`
const page = (url: string) => `/render-web-view/${encodeURIComponent(url)}`

test.each([
  ['/economia/acuerdo-de-paz-90817?utm_source=correo#comentarios', article('90817')],
  ['/econom%C3%ADa/Caf%C3%A9-con-leche-90817/', article('90817')],
  ['/economia/informe-2024-de-gestion-90817', article('90817')],
  ['/economia/un-plan-90817?anexo=plan.pdf', article('90817')],
  ['/buscar/?buscar=agua&webview', '/home/search-home-view?buscar=agua'],
  ['https://blogs.kovarelo.example/buscar?q=a', page('https://blogs.kovarelo.example/buscar?q=a')],
  ['/app/articulo/123', article('123')],
  ['/articulo/3500123', article('3500123')],
  ['/app/articulo/abc', '/home'],
  ['kovarelo://app/articulo/3500123?utm_source=campaña', article('3500123')],
  ['/home/article-detail/3500001?isFromSearch=true', article('3500001')],
  ['/Login/', '/login'],
  ['/sesion/login/kovarelodigital', '/login'],
  ['/login/recordar', page('https://www.kovarelo.example/login/recordar')],
  ['/', '/home'],
  ['/index.html', '/home'],
  ['https://blogs.kovarelo.example', page('https://blogs.kovarelo.example')],
  ['https://links.kovarelo.example/?path=mapa-interactivo', '/home-interactive-map'],
  ['/?club-brisala', '/home-club?showClubForm=true'],
  ['/?club-brisala=false', '/home'],
  ['/?path=Mapa-Interactivo', '/home-interactive-map'],
  ['/kv%2B', '/home-express'],
  ['/videos', '/home'],
  ['/zona-usuario/version-impresa', '/print-version'],
  ['/mis-noticias', '/home?section=misnoticias'],
  ['/elecciones-2026', '/home?section=politica/elecciones-colombia-2026'],
  ['/menu-personalizacion', '/home?openPersonalization=true'],
  ['/club-beneficio', '/club-beneficiaries'],
  ['/zona-usuario/club-brisala', '/home-club'],
  ['/detail-benefit-view/105', '/detail-benefit-view/105'],
  ['/club-ahorro', '/club-savings'],
  ['/club-mapa', '/nearby-benefits-view'],
  ['/chatbot?query=a%26b', '/chatbot?query=a%26b'],
  ['/playlist', '/playlist'],
  ['/opinion', '/home?section=opinion'],
  ['/opinion/columnistas', '/home?section=opinion'],
  ['/ECONOMIA', '/home?section=economia'],
  ['/saved-articles', '/saved-articles'],
  ['/saved-article-detail/5?imageUrl=https://other.example/a.png', '/saved-article-detail/5'],
  ['/set-password', '/home'],
  ['/vida/receta-de-arepas', page('https://www.kovarelo.example/vida/receta-de-arepas')],
  [
    '/vida/receta-de-arepas?utm_source=x',
    page('https://www.kovarelo.example/vida/receta-de-arepas?utm_source=x'),
  ],
  ['/s/agua?utm_medium=x&page=2', page('https://www.kovarelo.example/s/agua?page=2')],
  [
    '/files/Plan.PDF?ref=1',
    '/pdf-viewer-view/https%3A%2F%2Fwww.kovarelo.example%2Ffiles%2FPlan.PDF%3Fref%3D1',
  ],
  [`/render-web-view/${encodeURIComponent('https://other.example/')}`, '/home'],
  ['https://club.brisala.example/beneficios/restaurante-el-sol/812', '/detail-benefit-view/812'],
  ['https://club.brisala.example/misiones/77/detalle', '/detail-challenge-view/77'],
  ['https://club.brisala.example/', '/home-club'],
  ['https://club.brisala.example', '/home-club'],
])('the link %s opens %s', (text, location) => {
  expect(buildHomeOrDetailLocation(map(text))).toBe(location)
})

test('the bulletin is a section of the home where the newsroom wants it so', () => {
  const isExpressSection = () => true
  expect(map('/kv', { isExpressSection })).toMatchObject({ kind: 'home', section: 'en-3-minutos' })
  expect(map('/videos', { isExpressSection }).kind).toBe('expressTime')
})
