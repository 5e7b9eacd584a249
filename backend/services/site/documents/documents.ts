import { Readable } from 'node:stream'
import { setTimeout as wait } from 'node:timers/promises'
import type { Story } from '../../../content/types'
import type { Edition } from '../../../edition/Edition'
import { sectionName } from '../../../edition/menu'
import { wordsOf } from '../../../edition/wordsOf'
import { pastPapers } from './pastPapers'
import { type PdfPage, type PdfStory, type Photograph, pdf } from './pdf'

/** Develops a story's picture for print. */
export type Photographer = (story: Story) => Promise<Photograph | undefined>

type DocumentWriter = (edition: Edition, photographer: Photographer) => Buffer | Promise<Buffer>

/** Below "/files/documentos/". */
const documents: Record<string, DocumentWriter> = {
  'edicion-de-hoy.pdf': async (edition, photographer) =>
    pdf(await pagesOf(edition.latest(), 16, 16, photographer)),
  'edicion-dominical.pdf': async (edition, photographer) =>
    pdf(await pagesOf([...edition.latest(), ...edition.opinion()], 80, 12, photographer)),
  'balance-hidrico.pdf': () => pdf([waterReport]),
  // What goes wrong with documents in the wild.
  'danado.pdf': async (edition, photographer) =>
    pdf(await pagesOf(edition.latest(), 4, 0, photographer)).subarray(0, 5000),
  'no-es-un-pdf.pdf': () =>
    Buffer.from('<!doctype html><title>Mantenimiento</title><p>Volvemos en un momento.</p>'),
}
const endlessName = 'sin-fin.pdf'

const waterReport: PdfPage = {
  section: 'Documentos',
  stories: [
    {
      title: 'Balance hídrico: resumen para lectores',
      paragraphs: [
        'El sistema recibió en el último trimestre más agua de la que entregó. La diferencia quedó en los embalses, que pasaron de 58 a 70 por ciento de su capacidad.',
        'Los páramos aportan siete de cada diez litros. El resto llega de ríos que se bombean desde cotas más bajas, a un costo cuatro veces mayor.',
        'Las pérdidas en la red son del 36 por ciento. Reducirlas a la cuarta parte equivaldría a un embalse nuevo.',
      ],
    },
  ],
}

/** Sets each document once for an edition: nobody else is served in that moment. */
export class Documents {
  private edition = 0
  private set = new Map<string, Promise<Buffer>>()

  constructor(private readonly photographer: Photographer) {}

  find(path: string, edition: Edition): Promise<Buffer> | Readable | undefined {
    const name = path.replace(/^\/files\/documentos\//, '')
    if (name === path) return undefined
    if (name === endlessName) return Readable.from(endless())
    const hour = edition.published({ hoursAgo: 0 })
    if (this.edition !== hour) this.set = new Map()
    this.edition = hour
    return this.set.get(name) ?? this.write(name, edition)
  }

  private write(name: string, edition: Edition): Promise<Buffer> | undefined {
    const write = Object.hasOwn(documents, name) ? documents[name] : pastPaper(name, edition)
    if (!write) return undefined
    const { set } = this
    const document = Promise.resolve(write(edition, this.photographer))
    set.set(name, document)
    document.catch(() => set.delete(name))
    return document
  }
}

function pastPaper(name: string, edition: Edition): DocumentWriter | undefined {
  const paper = pastPapers(edition).find((each) => each.name === name)
  return paper && (async (_, photographer) => pdf(await pagesOf(paper.stories, 16, 16, photographer)))
}

/** One story leads each page, the first ones with a picture; others fill what is left of it. */
async function pagesOf(
  stories: Story[],
  count: number,
  illustrated: number,
  photographer: Photographer,
): Promise<PdfPage[]> {
  const leads = stories.slice(0, count)
  const fillers = stories.slice(count)
  return Promise.all(
    leads.map(async (lead, index) => {
      const photograph = index < illustrated ? await photographer(lead) : undefined
      const below = [0, 1].flatMap((place) => fillers[(index * 2 + place) % fillers.length] ?? [])
      return {
        section: sectionName(lead.section.split('/')[0] ?? ''),
        stories: [{ ...printed(lead), photograph }, ...below.map(printed)],
      }
    }),
  )
}

function printed({ title, summary, body }: Story): PdfStory {
  const text = body.flatMap((block) => (block.kind === 'paragraph' ? [wordsOf(block.html)] : []))
  return { title, paragraphs: [summary, ...text] }
}

/** Begins as a document and goes on for as long as anybody waits. */
async function* endless(): AsyncGenerator<string> {
  yield '%PDF-1.4\n'
  for (;;) {
    yield '% todavía no\n'
    await wait(500, undefined, { ref: false })
  }
}
