export interface PdfStory {
  title: string
  paragraphs: string[]
  photograph?: Photograph | undefined
}

export interface Photograph {
  jpeg: Buffer
  width: number
  height: number
}

export interface PdfPage {
  section: string
  /** From top to bottom, as many as there is room for. */
  stories: PdfStory[]
}

const width = 595
const height = 842
const margin = 44
const room = width - 2 * margin
const gap = 18
const columns = 3
const columnWidth = (room - gap * (columns - 1)) / columns
const textSize = 9.6
const lineHeight = 12.4
/** Letters of Times are this wide on average, in parts of their size. */
const letterWidth = 0.435
const leastForStory = 130

/** A document set as a newspaper. What doesn't fit on a page is left out. */
export function pdf(pages: PdfPage[]): Buffer {
  const objects = [
    '<</Type/Catalog/Pages 2 0 R/Lang(es-CO)>>',
    '',
    font('Times-Bold'),
    font('Times-Roman'),
    font('Helvetica'),
  ]
  const add = (object: string) => objects.push(object)
  const kids = pages.map((page, index) => {
    const photograph = page.stories[0]?.photograph
    const picture = photograph ? `/XObject<</P ${add(imageObject(photograph))} 0 R>>` : ''
    const drawing = drawPage(page, index + 1)
    const contents = add(`<</Length ${drawing.length}>>stream\n${drawing}\nendstream`)
    return add(
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${width} ${height}]/Resources<</Font<</B 3 0 R/R 4 0 R/S 5 0 R>>${picture}>>/Contents ${contents} 0 R>>`,
    )
  })
  objects[1] = `<</Type/Pages/Count ${pages.length}/Kids[${kids.map((id) => `${id} 0 R`).join(' ')}]>>`

  let length = 9
  const offsets: number[] = []
  const parts = objects.map((object, index) => {
    const part = `${index + 1} 0 obj${object}endobj\n`
    offsets.push(length)
    length += part.length
    return part
  })
  const table = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('')
  return Buffer.from(
    `%PDF-1.4\n${parts.join('')}xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}trailer<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${length}\n%%EOF`,
    'latin1',
  )
}

function font(name: string): string {
  return `<</Type/Font/Subtype/Type1/BaseFont/${name}/Encoding/WinAnsiEncoding>>`
}

function imageObject({ jpeg, width, height }: Photograph): string {
  return `<</Type/XObject/Subtype/Image/Width ${width}/Height ${height}/ColorSpace/DeviceRGB/BitsPerComponent 8/Filter/DCTDecode/Length ${jpeg.length}>>stream\n${jpeg.toString('latin1')}\nendstream`
}

function drawPage({ section, stories }: PdfPage, number: number): string {
  const top = height - margin
  const drawn = [
    '0.04 0.35 0.57 rg',
    words('S', 9, margin, top, section.toUpperCase()),
    words('B', 13, width / 2 - 26, top, 'Kovarelo'),
    words('S', 9, width - margin - 11, top, String(number)),
    '0 g',
    rule(top - 8),
  ]
  let y = top - 14
  for (const [index, story] of stories.entries()) {
    if (y < margin + leastForStory) break
    if (index > 0) drawn.push(rule(y - 6))
    y = drawStory(story, index === 0 ? 27 : 18, index > 0 ? y - 10 : y, drawn)
  }
  return drawn.join('\n')
}

/** Gives the place where the next one may begin. */
function drawStory(
  { title, paragraphs, photograph }: PdfStory,
  titleSize: number,
  top: number,
  drawn: string[],
): number {
  let y = top
  for (const line of lines(title, room / (titleSize * (letterWidth + 0.06)))) {
    y -= titleSize * 1.1
    drawn.push(words('B', titleSize, margin, y, line))
  }
  if (photograph) {
    const high = (room * photograph.height) / photograph.width
    y -= high + 14
    drawn.push(`q ${room} 0 0 ${high} ${margin} ${y} cm/P Do Q`)
  }
  y -= 6
  const text = paragraphs.flatMap((paragraph, index) =>
    lines(paragraph, columnWidth / (textSize * letterWidth)).map((line, place) => ({
      line: place === 0 && index > 0 ? `   ${line}` : line,
      face: index === 0 ? 'B' : 'R',
    })),
  )
  // Even columns, down to the end of the page.
  const most = Math.floor((y - margin) / lineHeight)
  const perColumn = Math.min(most, Math.ceil(text.length / columns))
  for (const [index, { line, face }] of text.slice(0, perColumn * columns).entries()) {
    const column = Math.floor(index / perColumn)
    const x = margin + column * (columnWidth + gap)
    drawn.push(words(face, textSize, x, y - ((index % perColumn) + 1) * lineHeight, line))
  }
  return y - perColumn * lineHeight - 12
}

function rule(y: number): string {
  return `0.6 w ${margin} ${y} m ${width - margin} ${y} l S`
}

function words(face: string, size: number, x: number, y: number, text: string): string {
  return `BT/${face} ${size} Tf ${x.toFixed(1)} ${y.toFixed(1)} Td(${escaped(text)})Tj ET`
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
  const western = text.replace(/[“”]/g, '"').replace(/[‘’]/g, "'").replace(/[–—−]/g, '-').replace(/…/g, '...')
  return western.replace(/[^\x20-\xff]/g, '?').replace(/[\\()]/g, '\\$&')
}
