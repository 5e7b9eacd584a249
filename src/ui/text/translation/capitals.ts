/** A heading such as "MÁS NOTICIAS", which stays in capitals in every language. */
export function isWrittenInCapitals(text: string): boolean {
  const letters = text.replace(/[^A-Za-zÀ-ÖØ-öø-ÿ]/g, '')
  return letters !== '' && letters === letters.toUpperCase()
}
