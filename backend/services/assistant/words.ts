import { plainLetters } from '../../edition/Addresses'

/** Said in nearly every question, and never what it is about. */
const small = new Set(
  (
    'a al algo algun alguna alguno algunas algunos ante antes aqui asi aun aunque cada como con contra cual cuales ' +
    'cualquier cuando cuanta cuantas cuanto cuantos de debe debo deben del desde donde dos e el ella ellas ellos en ' +
    'entre era eran es esa esas ese eso esos esta estan estas este esto estos fue fueron ha han habia habra hasta hay he i la las ' +
    'le les lo los mas me mi mis mucho muy ni no nos o os otra otro para pero poco por porque pueda puede pueden puedo ' +
    'pues que quien quienes se sea ser si sido sin sobre solo son su sus tambien te tendra tendran tener tengo tenia ti tiene tienen todo ' +
    'toda todos todas tras tu tus un una unas uno unos usted ustedes va van voy vas y ya yo ' +
    'dime digame cuenta cuentame cuenteme explica explicame explique explicar saber sabes sabe conocer quiero quisiera ' +
    'gustaria puedes podrias favor hola gracias pasa paso pasando ocurre ocurrio ocurriendo sucede sucedio sigue ' +
    'hoy ayer ahora actualmente amanecio anochecio ultima ultimas ultimo ultimos reciente recientes dia dias ' +
    'noticia noticias titular titulares novedad novedades articulo articulos historia historias informacion resumen ' +
    'resumeme resume importante importantes principal principales detalle detalles tema temas kovarelo periodico prensa ' +
    'acerca respecto siguiente siguientes vez'
  ).split(' '),
)

const endings =
  /(?:amientos?|imientos?|aciones|acion|iciones|icion|adores|adora|ador|antes|ante|aron|ieron|aban|aba|ando|iendo|aran|ara|adas|ados|ada|ado|idas|idos|ida|ido|ar|er|ir|as|os|es|an|en|a|o|e|s)$/

/** A word without what grammar adds to it: "votar", "votación" and "votaron" are one. */
export function stem(word: string): string {
  const singular = word.length > 4 ? word.replace(/(?<=[lnrdjz])es$|(?<=[aeiou])s$/, '') : word
  const root = singular.replace(endings, '')
  // Of short words four letters stay: "casa" is no "caso".
  return root.length >= 4 ? root : singular.slice(0, 4)
}

/** All words of a text but the small ones, shortened. */
export function termsOf(text: string): string[] {
  const words = plainLetters(text).match(/\d+(?:[.,]\d+)*|[a-z]+/g) ?? []
  return words.filter((word) => !small.has(word) && (word.length > 1 || /\d/.test(word))).map(stem)
}

/** Sentences as they were written; what somebody says stays in one piece. */
export function sentencesOf(text: string): string[] {
  const sentences: string[] = []
  for (const piece of text.split(/(?<=[.!?…][”»"’)]?)\s+(?=[\p{Lu}\d¿¡“«"(])/u)) {
    const last = sentences.at(-1)
    if (last !== undefined && isOpen(last)) sentences[sentences.length - 1] = `${last} ${piece}`
    else sentences.push(piece)
  }
  return sentences
}

const count = (text: string, sign: string) => text.split(sign).length
const isOpen = (text: string) => count(text, '“') > count(text, '”') || count(text, '«') > count(text, '»')

/** Begins with what was said before it, and can't stand alone. */
export const leansOnEarlier = (sentence: string) =>
  /^(?:es[aeo]s?|est[aeo]s?|él|ell[ao]s?|l[ao]s? otr[ao]s?|allí|ahí|así|además|también|tampoco|pero|por es[oe]|por lo|sin embargo|entonces|después|luego|y|ni|en cambio|l[oe]s? \p{Ll}+[oó]|su|sus)\s/iu.test(
    sentence,
  )
