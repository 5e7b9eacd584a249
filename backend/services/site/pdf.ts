interface PdfPage {
  title: string
  paragraphs: string[]
}

const width = 595
const height = 842
const margin = 64

/** A plain document, one story a page; what doesn't fit on it is left out. */
export function pdf(pages: PdfPage[]): Buffer {
  const pageIds = pages.map((_, index) => 5 + index * 2)
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Count ${pages.length}/Kids[${pageIds.map((id) => `${id} 0 R`).join(' ')}]>>`,
    font('Times-Bold'),
    font('Times-Roman'),
    ...pages.flatMap((page, index) => {
      const text = pageText(page)
      return [
        `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${width} ${height}]/Resources<</Font<</B 3 0 R/R 4 0 R>>>>/Contents ${(pageIds[index] ?? 0) + 1} 0 R>>`,
        `<</Length ${text.length}>>stream\n${text}\nendstream`,
      ]
    }),
  ]
  let file = '%PDF-1.4\n'
  const offsets = objects.map((object, index) => {
    const offset = file.length
    file += `${index + 1} 0 obj${object}endobj\n`
    return offset
  })
  const table = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('')
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}trailer<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`
  return Buffer.from(file, 'latin1')
}

function font(name: string): string {
  return `<</Type/Font/Subtype/Type1/BaseFont/${name}/Encoding/WinAnsiEncoding>>`
}

function pageText({ title, paragraphs }: PdfPage): string {
  const head = lines(title, 40).map((line) => ({ line, face: 'B', size: 24, step: 28 }))
  const body = paragraphs.flatMap((text) => [
    { line: '', face: 'R', size: 12, step: 8 },
    ...lines(text, 88).map((line) => ({ line, face: 'R', size: 12, step: 17 })),
  ])
  let y = height - margin
  const drawn = [...head, ...body].map(({ line, face, size, step }) => {
    y -= step
    return y < margin ? '' : `BT/${face} ${size} Tf ${margin} ${y} Td(${escaped(line)})Tj ET`
  })
  return drawn.filter(Boolean).join('\n')
}

function lines(text: string, most: number): string[] {
  const found: string[] = []
  let line = ''
  for (const word of text.split(/\s+/)) {
    if (line && line.length + word.length >= most) {
      found.push(line)
      line = word
    } else line = line ? `${line} ${word}` : word
  }
  return [...found, line]
}

/** The fonts know Western letters only. */
function escaped(text: string): string {
  const western = text.replace(/[“”]/g, '"').replace(/[‘’]/g, "'").replace(/[–—]/g, '-').replace(/…/g, '...')
  return western.replace(/[^\x20-\xff]/g, '?').replace(/[\\()]/g, '\\$&')
}
