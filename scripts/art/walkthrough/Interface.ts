/*
 * Supplies the parts from which the walkthrough pictures are put together: text, icons, sheets,
 * phones and embedded illustrations, each returned as a string of SVG. Clips and gradients cannot
 * stand in such a string alone, so an Interface collects their definitions and the string only
 * refers to their ids. drawn closes a picture by writing these definitions and the content into
 * one SVG. It must therefore get the same Interface that made the content, after the last part has
 * been drawn.
 */
import { join } from 'node:path'
import sharp from 'sharp'
import type { Mood, SceneName } from '../../../backend/content/types'
import { drawPicture } from '../../../backend/pictures'
import { group, path, rect, round, stroke } from '../../../backend/pictures/kit/shapes'
import { logoOutline } from '../../../src/ui/brand/logoOutline'
import { firstIcons } from '../../../src/ui/icons/firstIcons'
import type { IconName } from '../../../src/ui/icons/IconName'
import { laterIcons } from '../../../src/ui/icons/laterIcons'
import { darkTheme, lightTheme, type ThemeRoles } from '../../../src/ui/theme/theme'
import { Typeface } from '../Typeface'

const fonts = join(__dirname, '..', '..', '..', 'assets', 'fonts')
/**
 * Built once when the module loads and shared by all instances. Its keys are the face names that
 * write and width accept.
 */
const faces = {
  headline: new Typeface(join(fonts, 'PublicoHeadline-ExtraBold.ttf')),
  text: new Typeface(join(fonts, 'IBMPlexSans-Regular.ttf')),
  label: new Typeface(join(fonts, 'IBMPlexSans-SemiBold.ttf')),
}
type Face = keyof typeof faces

/** Draws pieces of the app's own screens, in its colours and typefaces. Sizes are the app's points. */
export class Interface {
  readonly roles: ThemeRoles
  /**
   * Only ever added to, because its length numbers the next id. The blur filter is the first
   * entry, so a clip followed by a gradient become clip1 and shade2; removing an entry could make
   * two ids equal.
   */
  private readonly definitions: string[] = []

  constructor(readonly isDark: boolean) {
    this.roles = (isDark ? darkTheme : lightTheme).roles
    // The filter area reaches 30% beyond the shape on three sides and 40% below, since a blur is
    // cut off at the border of that area.
    this.definitions.push(
      '<filter id="soft" x="-30%" y="-30%" width="160%" height="170%"><feGaussianBlur stdDeviation="13"/></filter>',
    )
  }

  /**
   * Read it after the content is drawn: a clip or gradient made later would be missing from the
   * result.
   */
  get defs(): string {
    return this.definitions.join('')
  }

  /**
   * Text becomes the outlines of its letters, so whatever renders the SVG needs no fonts
   * installed.
   */
  write(text: string, x: number, y: number, size: number, color: string, face: Face = 'text'): string {
    return path(faces[face].outline(text, x, y, size), color)
  }

  /**
   * Takes no default face, unlike write. To centre or place text by this width, pass the size and
   * face that write gets.
   */
  width(text: string, size: number, face: Face): number {
    return faces[face].width(text, size)
  }

  icon(name: IconName, x: number, y: number, size: number, color: string, isFilled = false): string {
    // The icons are drawn on a grid of 24. The line width scales along: at size 30 the factor is
    // 1.25 and a line of 1.9 becomes about 2.4 points.
    const scale = size / 24
    return group(
      path(
        { ...firstIcons, ...laterIcons }[name],
        isFilled ? color : 'none',
        `stroke="${color}" stroke-width="1.9" stroke-linecap="round" stroke-linejoin="round"`,
      ),
      `translate(${round(x)} ${round(y)}) scale(${scale.toFixed(3)})`,
    )
  }

  logo(x: number, y: number, height: number, color: string): string {
    // The view box reads left, top, width, height; the width is skipped because the logo keeps its
    // proportions and only the height is asked for.
    const [left = 0, top = 0, , tall = 1] = logoOutline.viewBox.split(' ').map(Number)
    // Left and top are scaled and taken off again below, so that the corner of the view box lands
    // exactly on (x, y).
    const scale = height / tall
    return group(
      path(logoOutline.path, color),
      `translate(${round(x - left * scale)} ${round(y - top * scale)}) scale(${scale.toFixed(4)})`,
    )
  }

  /** A soft shadow under a thing that lies above the page. */
  shadow(x: number, y: number, width: number, height: number, corner: number, strength = 0.26): string {
    // Shadows need more strength on a dark ground: the default 0.26 becomes 44%. Strengths above
    // about 0.58 would pass 100% here.
    const opacity = this.isDark ? strength * 1.7 : strength
    return `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" rx="${corner}" fill="#001423" opacity="${round(opacity * 100)}%" filter="url(#soft)"/>`
  }

  /** A sheet that stands out of the phone, with its shadow. */
  sheet(
    x: number,
    y: number,
    width: number,
    height: number,
    corner: number,
    color = this.roles.raised,
  ): string {
    return (
      this.shadow(x + 2, y + 14, width - 4, height, corner) +
      rect(x, y, width, height, color, `rx="${corner}"`)
    )
  }

  clip(x: number, y: number, width: number, height: number, corner: number, content: string): string {
    // The id is taken from the length before the push, and nothing may come between the two, or
    // the numbers would no longer be unique.
    const id = `clip${this.definitions.length}`
    this.definitions.push(
      `<clipPath id="${id}">${rect(x, y, width, height, '#000', `rx="${corner}"`)}</clipPath>`,
    )
    // The clip is measured in the coordinates of the place where it is used, so it also fits
    // inside a moved or scaled group, as in phone.
    return `<g clip-path="url(#${id})">${content}</g>`
  }

  /**
   * The direction is given in fractions of the painted shape, by default from top to bottom. The
   * returned reference goes wherever a colour is expected.
   */
  gradient(from: string, to: string, [x1, y1, x2, y2] = [0, 0, 0, 1]): string {
    const id = `shade${this.definitions.length}`
    this.definitions.push(
      `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`,
    )
    return `url(#${id})`
  }

  /** Lines of text too small to be read. */
  lines(x: number, y: number, widths: readonly number[], color: string, thickness = 7, gap = 16): string {
    // gap runs from the top of one line to the top of the next, so the defaults leave 9 points
    // free between them.
    return widths
      .map((width, i) => rect(x, y + i * gap, width, thickness, color, `rx="${thickness / 2}"`))
      .join('')
  }

  /** One of the paper's illustrations, as it stands over a story. */
  async picture(
    scene: SceneName,
    mood: Mood,
    [x, y, width, height]: readonly [number, number, number, number],
    corner = 6,
  ): Promise<string> {
    // Drawn at twice the size because drawn gives two pixels to a point: 350 by 190 becomes 700 by
    // 380. A square counts as sideways.
    const svg = drawPicture(
      { scene, mood, upright: height > width },
      Math.round(width * 2),
      Math.round(height * 2),
    )
    const drawn = await sharp(Buffer.from(svg)).jpeg({ quality: 90 }).toBuffer()
    const image = `<image x="${x}" y="${y}" width="${width}" height="${height}" href="data:image/jpeg;base64,${drawn.toString('base64')}"/>`
    // The clip is registered after the waiting, in one synchronous step, so ids stay unique even
    // if several pictures are being made at once.
    return this.clip(x, y, width, height, corner, image)
  }

  /** A phone whose screen, 390 points wide and `height` high, shows `screen`; (x, y) is its upper left corner. */
  phone(x: number, y: number, scale: number, screen: string, height = 844): string {
    const frame = this.isDark ? ['#6b6f73', '#1b1d1f'] : ['#4d6273', '#0c1f2f']
    const [edge = '', body = ''] = frame
    // The body is 12 wider than the screen on each side, hence 414 and height + 24. Buttons go
    // first, so the body covers their inner halves; the camera goes last, over whatever the screen
    // shows.
    return (
      this.shadow(x + 6, y + 20, 414 * scale - 12, (height + 24) * scale, 50 * scale, 0.32) +
      group(
        [
          rect(-2.5, 150, 5, 60, edge, 'rx="2"'),
          rect(411.5, 170, 5, 90, edge, 'rx="2"'),
          rect(0, 0, 414, height + 24, edge, 'rx="60"'),
          rect(2.5, 2.5, 409, height + 19, body, 'rx="58"'),
          group(
            this.clip(0, 0, 390, height, 48, rect(0, 0, 390, height, this.roles.background) + screen) +
              rect(140, 12, 110, 31, '#000000', 'rx="15.5"'),
            'translate(12 12)',
          ),
        ].join(''),
        `translate(${round(x)} ${round(y)}) scale(${scale})`,
      )
    )
  }

  /** Time and battery, left and right of the camera. */
  statusBar(color = this.roles.text): string {
    return (
      this.write('7:00', 52, 34, 16, color, 'label') +
      rect(318, 21, 26, 13, 'none', `rx="4" stroke="${color}" stroke-width="1.3" stroke-opacity="0.6"`) +
      rect(320, 23, 18, 9, color, 'rx="2"') +
      rect(345.5, 25, 2, 5, color, 'rx="1" opacity="0.6"') +
      stroke('M292 34v-4M297.500 34v-7M303 34v-10M308.500 34v-13', color, 3)
    )
  }

  /** The home's bar: menu, search, the paper's name, notices. */
  appBar(): string {
    // Includes the status bar, so a screen that calls this must not draw one itself.
    const { text } = this.roles
    return (
      this.statusBar() +
      this.icon('menu', 16, 68, 24, text) +
      this.icon('search', 60, 68, 24, text) +
      this.logo(120, 67, 26, text) +
      this.icon('bell', 350, 68, 24, text)
    )
  }
}

/**
 * A phone at (90, 14) with scale 0.87 is 360 points wide and so stands in the middle. The lower
 * edge cuts its screen at about y 661; what lies deeper is not seen.
 */
const canvas = { width: 540, height: 600 }

/** A picture without a ground of its own, two pixels a point. `fades` lets its foot go over into the page. */
export function drawn(ui: Interface, content: string, fades = false): string {
  // White in a mask shows and black hides: the content is whole down to 0.78 of the height, y 468,
  // and gone at 600.
  const fade =
    '<linearGradient id="foot" x1="0" y1="0" x2="0" y2="1"><stop offset="0.78" stop-color="#fff"/><stop offset="1" stop-color="#000"/></linearGradient>' +
    `<mask id="fading"><rect width="${canvas.width}" height="${canvas.height}" fill="url(#foot)"/></mask>`
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${canvas.width * 2}" height="${canvas.height * 2}" viewBox="0 0 ${canvas.width} ${canvas.height}"><defs>${ui.defs}${fades ? fade : ''}</defs>${fades ? `<g mask="url(#fading)">${content}</g>` : content}</svg>`
}
