import type { Comment } from '../../readers/Comment'

/** Made-up readers, so that no debate begins with silence. What they say fits below any story. */
const voices = [
  ['Amparo L.', 'Yo vivo a dos cuadras de algo así y lo confirmo. Por fin alguien fue a mirar.'],
  ['Germán T.', 'Falta contar cuánto cuesta. Por lo demás, buena nota.'],
  ['Lucía P.', 'Gracias por hablar con la gente y no solo con la oficina de prensa.'],
  ['Óscar V.', 'Lo leí dos veces y sigo sin saber quién responde. Ojalá haya una segunda parte.'],
  ['Nelly R.', 'Mi papá decía lo mismo en 1987. Cambian los nombres, no la historia.'],
  ['Camilo A.', 'No estoy de acuerdo con el titular, pero el texto es justo.'],
  ['Yolanda M.', 'Se lo mandé a mis hermanos. Ahora tenemos discusión para el domingo.'],
  ['Ramiro C.', '¿Y en los municipios? Todo se cuenta desde las capitales.'],
  ['Sandra B.', 'Qué bueno leer algo largo sin que me salten tres ventanas encima.'],
  ['Eliécer G.', 'Trabajé en esto veinte años. El dato del tercer párrafo se queda corto.'],
  ['Paola D.', 'Me hizo cambiar de opinión a la mitad. Eso ya es bastante para un lunes.'],
  ['Wilson H.', 'Alguien debería mostrarle esto al que firma los contratos.'],
] as const

const answers = [
  ['Marta E.', 'Lo mismo pensé.'],
  ['Julián F.', 'Depende de dónde viva uno. Aquí en el sur es al revés.'],
  ['Teresa O.', 'Está en la nota, casi al final.'],
] as const

const hour = 3_600_000

/** The same ones each time, for the same article. Their numbers are below zero: nobody stored them. */
export function sampleVoices(article: number, publishedAt: number): Comment[] {
  const first = (article * 7) % voices.length
  const count = 3 + (article % 3)
  const comment = (place: number, [author, text]: readonly [string, string], answerTo: number | null) => ({
    id: -(article * 10 + place),
    answerTo,
    author,
    text,
    at: publishedAt + (place + 1) * 0.3 * hour,
    likes: (article * (place + 3)) % 23,
    isMine: false,
    isLiked: false,
  })
  const said = Array.from({ length: count }, (_, place) =>
    comment(place, voices[(first + place * 5) % voices.length] ?? voices[0], null),
  )
  const answer = answers[article % answers.length] ?? answers[0]
  return [...said, comment(count, answer, said[0]?.id ?? null)]
}
