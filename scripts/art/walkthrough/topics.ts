/*
 * Shows the reader's topics as rows of chips on a sheet over the phone, with a finger on the lower
 * row. Each row is measured first and then placed, so that it stands centred on the sheet. The
 * news on the screen starts at 318, clear of the sheet, whose lower edge lies at about 289 in the
 * phone's own points.
 */
import { rect } from '../../../backend/pictures/kit/shapes'
import type { IconName } from '../../../src/ui/icons/IconName'
import { fingertip } from './fingertip'
import { drawn, type Interface } from './Interface'

interface Topic {
  name: string
  icon: IconName
  isChosen: boolean
}

/**
 * Each inner array is one row. Nothing wraps, so a row with its gaps has to fit the 524 points of
 * the sheet.
 */
const rows: readonly (readonly Topic[])[] = [
  [
    { name: 'Ciencia', icon: 'sparkles', isChosen: true },
    { name: 'Cine', icon: 'video', isChosen: false },
    { name: 'Viajes', icon: 'map', isChosen: true },
  ],
  [
    { name: 'Economía', icon: 'chart', isChosen: true },
    { name: 'Videojuegos', icon: 'games', isChosen: false },
  ],
]

/** The reader's own topics, and the news that they bring. */
export async function topics(ui: Interface): Promise<string> {
  const { roles } = ui
  const news = [
    ui.statusBar(),
    ui.write('Mis noticias', 20, 104, 30, roles.text, 'headline'),
    await ui.picture('whale', 'day', [20, 318, 350, 190]),
    ui.write('Ciencia', 20, 534, 13, roles.accent, 'label'),
    ui.write('El canto que cruza', 20, 564, 26, roles.text, 'headline'),
    ui.write('medio océano', 20, 594, 26, roles.text, 'headline'),
  ].join('')

  const size = 20
  const chip = ({ name, icon, isChosen }: Topic, x: number, y: number) => {
    // 46 points before the name hold the icon and 18 follow it. A chosen topic gets 26 more, which
    // puts the check 8 points after the name.
    const width = ui.width(name, size, 'label') + 64 + (isChosen ? 26 : 0)
    const color = isChosen ? roles.onAccent : roles.text
    const drawnChip = [
      isChosen ? ui.shadow(x + 4, y + 8, width - 8, 44, 24, 0.22) : '',
      rect(
        x,
        y,
        width,
        50,
        isChosen ? roles.accent : roles.raised,
        `rx="25" stroke="${isChosen ? roles.accent : roles.fieldOutline}" stroke-width="1.500"`,
      ),
      ui.icon(icon, x + 16, y + 14, 22, color),
      ui.write(name, x + 46, y + 32, size, color, 'label'),
      isChosen ? ui.icon('check', x + width - 36, y + 15, 20, color) : '',
    ].join('')
    return { drawnChip, width }
  }
  const [x, y, width, height] = [8, 130, 524, 146]
  const chips = rows.flatMap((row, i) => {
    const gap = 12
    // Only the width is used here and the drawing is thrown away. That leaves no trace because
    // chip adds no clip or gradient to the Interface.
    const widths = row.map((topic) => chip(topic, 0, 0).width)
    // The sum starts at minus one gap, since there is one gap fewer than chips. Widths of 100 and
    // 120 give 232, so the row would start at 8 + 146 = 154.
    let at = x + (width - widths.reduce((sum, each) => sum + each + gap, -gap)) / 2
    return row.map((topic, j) => {
      // The rows start at 146 and 210 and are 50 high, which leaves 16 above the first and below
      // the second.
      const placed = chip(topic, at, y + 16 + i * 64).drawnChip
      at += (widths[j] ?? 0) + gap
      return placed
    })
  })
  return drawn(
    ui,
    [
      ui.phone(90, 14, 0.87, news),
      ui.sheet(x, y, width, height, 22),
      ...chips,
      fingertip(ui, 250, 254, 0.66, -24, '#4f8586'),
    ].join(''),
  )
}
