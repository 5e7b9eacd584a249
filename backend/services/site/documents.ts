import type { Edition } from '../../edition/Edition'
import { pdf } from './pdf'

/** "/files/documentos/edicion-de-hoy.pdf" and the report that goes with the long article on water. */
export function documentPdf(path: string, edition: Edition): Buffer | undefined {
  if (path === '/files/documentos/edicion-de-hoy.pdf') {
    const pages = edition.latest().slice(0, 8)
    return pdf(
      pages.map((story) => ({
        title: story.title,
        paragraphs: [
          story.summary,
          ...story.body.flatMap((block) => (block.kind === 'paragraph' ? [plain(block.html)] : [])),
        ],
      })),
    )
  }
  if (path === '/files/documentos/balance-hidrico.pdf') {
    return pdf([
      {
        title: 'Balance hídrico: resumen para lectores',
        paragraphs: [
          'El sistema recibió en el último trimestre más agua de la que entregó. La diferencia quedó en los embalses, que pasaron de 58 a 70 por ciento de su capacidad.',
          'Los páramos aportan siete de cada diez litros. El resto llega de ríos que se bombean desde cotas más bajas, a un costo cuatro veces mayor.',
          'Las pérdidas en la red son del 36 por ciento. Reducirlas a la cuarta parte equivaldría a un embalse nuevo.',
        ],
      },
    ])
  }
  return undefined
}

function plain(html: string): string {
  return html.replace(/<[^>]*>/g, '').replace(/&amp;/g, '&')
}
