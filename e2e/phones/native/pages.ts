import { fireEvent } from '@testing-library/react-native'
import { Dimensions, PixelRatio, type ScrollViewProps } from 'react-native'

type Native = Parameters<typeof fireEvent>[0]
type Move = (this: { props: ScrollViewProps }, place: { x: number; animated: boolean }) => void
const { scrollTo } = jest.requireMock<{
  default: { prototype: { scrollTo: ReturnType<typeof jest.fn<Move>> } }
}>('react-native/Libraries/Components/ScrollView/ScrollView').default.prototype
afterEach(() => void scrollTo.mockReset())

/**
 * What Android does with pages side by side: see `ReactHorizontalScrollView.kt` and its manager. It counts in whole pixels, goes
 * no further than the pages that are laid out, and whatever it does the app hears of later.
 */
export class AndroidPages {
  x = 0
  private glide: { from: number; to: number } | undefined
  private untold: [event: string, x: number][] = []

  /** `find` is the view that holds them now, `last` the furthest place that it can be moved to. */
  constructor(
    private readonly find: () => Native,
    public last = Number.POSITIVE_INFINITY,
  ) {
    const pages = this
    scrollTo.mockImplementation(function (this: { props: ScrollViewProps }, { x, animated }) {
      if (this.props.onScroll === pages.find().props.onScroll) pages.scrollTo(Math.round(pixels(x)), animated)
    })
  }

  /** A glide ends another one and says so. A jump does not: the next frame of the glide undoes it. */
  scrollTo(to: number, animated: boolean) {
    if (!animated) {
      if (!this.glide) this.moveTo(to)
      return
    }
    if (this.glide) this.untold.push(['momentumScrollEnd', this.x])
    this.glide = to === this.x ? undefined : { from: this.x, to }
  }

  private moveTo(x: number) {
    const next = Math.max(0, Math.min(x, this.last))
    if (next !== this.x) this.untold.push(['scroll', next])
    this.x = next
  }

  /** Pages that glide have come so far. */
  glideOn(share = 1) {
    if (!this.glide) return
    const { from, to } = this.glide
    this.moveTo(Math.round(from + (to - from) * share))
    if (share < 1) return
    this.glide = undefined
    this.untold.push(['momentumScrollEnd', this.x])
  }

  /** The app hears of it. */
  async tell() {
    for (const [event, x] of this.untold.splice(0)) {
      const contentOffset = { x: Math.fround(x / PixelRatio.get()), y: 0 }
      await fireEvent(this.find(), event, { nativeEvent: { contentOffset } })
    }
  }

  async comeToRest() {
    while (this.glide || this.untold.length > 0) {
      this.glideOn()
      await this.tell()
    }
  }

  /** A finger leads them to this page: to the place that the app gave it, or so many intervals on. */
  async swipeTo(page: number) {
    const { snapToOffsets, snapToInterval = Dimensions.get('window').width } = this.find().props
    const place = snapToOffsets && Math.trunc(pixels(snapToOffsets[page]))
    this.untold.push(['scrollBeginDrag', this.x])
    this.moveTo(place ?? page * Math.trunc(pixels(snapToInterval)))
    this.untold.push(['momentumScrollEnd', this.x])
    await this.tell()
  }
}

const pixels = (points: number) => points * PixelRatio.get()
