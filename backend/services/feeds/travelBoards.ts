import { type Board, board, sponsor } from '../../edition/Board'
import type { Press } from '../../edition/Press'
import { StoryPicker } from '../../edition/StoryPicker'

/** The travel section reads like a magazine; the names and kinds of its boards decide their place on the page. */
export function travelBoards({ edition, writer, addresses }: Press): Board[] {
  const picker = new StoryPicker()
  const take = (count: number, section: string) => writer.items(picker.take(count, edition.section(section)))
  const sponsored = {
    id: 3598301,
    type: 'patrocinado',
    template: 'sponsored',
    url: `${addresses.origin}/files/aliados/cafe-tres-filos.html`,
    title: 'Tres días entre cafetales',
    text: 'Ofrecido por',
    image: addresses.logo('cafe-tres-filos'),
    sponsor: sponsor(addresses, 'cafe-tres-filos'),
  }
  return [
    board('category', 'VIAJAR', [...take(5, 'vida/viajar'), sponsored]),
    board('viajar', 'Destinos nacionales', take(8, 'vida/viajar-nacionales')),
    {
      ...board('comercial', 'Planes de la semana', take(3, 'vida/viajar')),
      sponsor: sponsor(addresses, 'cafe-tres-filos'),
    },
    board('viajar', 'Destinos internacionales', take(8, 'vida/viajar-internacionales')),
    board('viajar-multimedia', 'Para ver con calma', take(3, 'vida')),
    board('viajar', 'Más noticias', take(8, 'vida')),
  ]
}
