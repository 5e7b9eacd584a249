const faces = [
  ['IBMPlexSans', 400, 'IBMPlexSans-Regular'],
  ['IBMPlexSans', 700, 'IBMPlexSans-Bold'],
  ['PublicoHeadline', 700, 'PublicoHeadline-Bold'],
] as const

/** The newspaper's letters, for those pages that ask for them. They come from the site. */
export function embedFonts(siteOrigin: string): string {
  return faces
    .map(
      ([family, weight, file]) =>
        `@font-face{font-family:${family};font-weight:${weight};font-display:swap;src:url(${siteOrigin}/fonts/${file}.woff2) format('woff2')}`,
    )
    .join('')
}

export const embedFontFamily = "IBMPlexSans,-apple-system,BlinkMacSystemFont,'Segoe UI',Roboto,sans-serif"
