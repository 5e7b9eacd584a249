import type { SitePage, SiteRequest } from '../SitePage'
import { crosswordGame, hiddenWordGame, sudokuGame } from './games'

const games: Record<string, SitePage & { invitation: string }> = {
  'palabra-oculta': {
    title: 'La palabra oculta',
    invitation: 'Seis intentos para cinco letras.',
    body: '<div id="game"></div>',
    script: hiddenWordGame,
  },
  sudoku: {
    title: 'Sudoku',
    invitation: 'Nueve filas, nueve columnas y uno nuevo cada día.',
    body: '<div id="game"></div>',
    script: sudokuGame,
  },
  crucigrama: {
    title: 'Crucigrama',
    invitation: 'Cuatro palabras que se leen igual a lo ancho y a lo alto.',
    body: '<div id="game"></div>',
    script: crosswordGame,
  },
}

export function gamePage({ path, embedded }: SiteRequest): SitePage | undefined {
  const [, name] = /^\/juegos-mentales(?:\/([a-z-]+))?\/?$/.exec(path) ?? []
  if (name !== undefined) {
    const game = Object.hasOwn(games, name) ? games[name] : undefined
    return (
      game && { ...game, body: `<h1>${game.title}</h1><p class="soft">${game.invitation}</p>${game.body}` }
    )
  }
  if (!path.startsWith('/juegos-mentales')) return undefined
  const flag = embedded ? '?webview' : ''
  const cards = Object.entries(games).map(
    ([each, { title, invitation }]) =>
      `<a href="/juegos-mentales/${each}${flag}" style="color:inherit;text-decoration:none"><img src="/uploads/juegos/${each}.svg" alt="" width="400" height="400" style="border-radius:14px"><h3 style="margin-top:10px">${title}</h3><span class="soft">${invitation}</span></a>`,
  )
  return {
    title: 'Juegos mentales',
    greets: true,
    body: `<h1>Juegos mentales</h1><div class="grid" style="grid-template-columns:repeat(auto-fill,minmax(min(100%,9.375rem),1fr))">${cards.join('')}</div>`,
  }
}
