import { slug } from '../../../edition/Addresses'
import type { SitePage, SiteRequest } from '../SitePage'

const signs = [
  ['Aries', '♈', '21 mar. a 19 abr.'],
  ['Tauro', '♉', '20 abr. a 20 may.'],
  ['Géminis', '♊', '21 may. a 20 jun.'],
  ['Cáncer', '♋', '21 jun. a 22 jul.'],
  ['Leo', '♌', '23 jul. a 22 ago.'],
  ['Virgo', '♍', '23 ago. a 22 sep.'],
  ['Libra', '♎', '23 sep. a 22 oct.'],
  ['Escorpio', '♏', '23 oct. a 21 nov.'],
  ['Sagitario', '♐', '22 nov. a 21 dic.'],
  ['Capricornio', '♑', '22 dic. a 19 ene.'],
  ['Acuario', '♒', '20 ene. a 18 feb.'],
  ['Piscis', '♓', '19 feb. a 20 mar.'],
] as const

const prophecies = [
  'Contesta ese correo antes de que se conteste solo.',
  'Buen día para no comprar nada. Mañana también.',
  'Dos invitaciones a la misma hora: escoge la que tiene sancocho.',
  'Llama a tu mamá. Si ya la llamaste, llama a tu tía.',
  'Hoy te creen todo. Aprovecha con prudencia.',
  'El cajón de las pilas usadas puede esperar una semana más.',
  'Decide rápido: las dos opciones son buenas y el bus ya viene.',
  'Guarda el secreto otra semana. Vale más maduro.',
  'Lleva paraguas aunque el cielo diga que no.',
  'Sal a tiempo del trabajo. El mundo sigue ahí mañana.',
  'Esa idea rara funciona. Escríbela antes del almuerzo.',
  'Duerme. Lo demás se arregla con tinto.',
  'Alguien te debe dinero y se va a acordar. Tú haz como si nada.',
  'Camina una cuadra más de lo necesario: hay una panadería nueva.',
  'No discutas con nadie que tenga hambre, ni siquiera contigo.',
] as const

const moods = ['Tranquilo', 'Terco', 'Risueño', 'Curioso', 'Generoso']

/** Another fortune each day, the same for everybody who reads it. */
export function horoscopePage({ path, press }: SiteRequest): SitePage | undefined {
  if (!/^\/horoscopo\/?$/.test(path)) return undefined
  const day = Math.floor(press.edition.published({ hoursAgo: 5 }) / 86_400)
  const symbols = signs.map(
    ([name, symbol]) => `<a href="#${slug(name)}" class="symbol" aria-label="${name}">${symbol}&#xFE0E;</a>`,
  )
  const cards = signs.map(([name, symbol, dates], index) => {
    const fortune = prophecies[(index * 4 + day * 7) % prophecies.length]
    return `<li id="${slug(name)}" class="sign"><span class="symbol" aria-hidden="true">${symbol}&#xFE0E;</span><div><h2>${name}</h2><span class="soft">${dates}</span><p>${fortune}</p><span class="soft">Número ${((index + 3) * (day % 89)) % 99} · Ánimo: ${moods[(index + day) % moods.length]?.toLowerCase()}</span></div></li>`
  })
  return {
    title: 'Horóscopo',
    greets: true,
    body: `<style>.signs{list-style:none;padding:0;margin:0;display:grid;grid-template-columns:repeat(auto-fit,minmax(280px,1fr));gap:0 32px}.sign{display:flex;gap:16px;border-top:1px solid var(--line);padding:18px 0}.sign h2{margin:0;font-size:1.25rem}.sign p{margin:8px 0 6px}.sign:target .symbol{color:var(--ground);background:var(--blue)}.jump{display:grid;grid-template-columns:repeat(auto-fit,minmax(52px,1fr));gap:10px 4px;justify-items:center;margin:0 0 24px}.symbol{text-decoration:none;flex:none;width:52px;height:52px;border-radius:50%;display:grid;place-items:center;font-size:1.625rem;background:var(--tint);color:var(--blue)}</style><h1>Horóscopo</h1><p class="lead">Lo que dicen los astros cuando nadie les pregunta nada serio.</p><nav class="jump" aria-label="Signos">${symbols.join('')}</nav><ul class="signs">${cards.join('')}</ul>`,
  }
}
