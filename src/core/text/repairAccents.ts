/** Mends texts such as "informaciÃ³n", whose UTF-8 was once read as Latin-1. */
export function repairAccents(text: string): string {
  if (!/[ÃÂ]/.test(text)) return text
  const codes = Array.from(text, (character) => character.codePointAt(0) ?? 0)
  if (codes.some((code) => code > 0xff)) return text
  const repaired = new TextDecoder().decode(Uint8Array.from(codes)).trim()
  // "SÃO PAULO" is right as it stands: as UTF-8 it would lose its letters.
  return repaired && !repaired.includes('\uFFFD') ? repaired : text
}
