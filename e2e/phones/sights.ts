import { join } from 'node:path'
import { screen } from '@testing-library/react-native'
import type { Page } from 'playwright-core'
import { Dimensions, type LayoutChangeEvent, NativeModules, Platform } from 'react-native'
import { allIn, nodeRequire, type Place, windowOf } from './native/boxes'

const folder = process.env.SIGHTS
let paper: Page | undefined
afterAll(() => paper?.context().browser()?.close())

async function openPaper(): Promise<Page> {
  const { chromium }: typeof import('playwright-core') = nodeRequire('playwright-core')
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    // The app's letters lie in another folder.
    args: ['--allow-file-access-from-files'],
  })
  const page = await browser.newPage()
  await page.goto(`file://${join(__dirname, 'native/paper.html')}`)
  return page
}

/** Phones tell where a movement has ended: without that, whatever fades in stays unseen. */
const move = (_id: number, _node: number, { toValue }: { toValue: number }, end: (result: object) => void) =>
  void setTimeout(() => end({ finished: true, value: toValue }), 16)
if (folder) jest.mocked(NativeModules.NativeAnimatedModule.startAnimatingNode).mockImplementation(move)

/** Draws what the phone shows into the folder `SIGHTS`; without one it does nothing. */
export async function draw(name: string) {
  if (!folder) return
  // The app goes on by itself meanwhile.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
  paper ??= await openPaper()
  const { width, height } = Dimensions.get('window')
  await paper.setViewportSize({ width, height })
  // Views that hear how large they are may change, and more may load.
  for (let round = 0, last = ''; round < 10; round++) {
    const window = windowOf(screen.container)
    const content = JSON.stringify(window)
    if (content === last) break
    last = content
    const places: Place[] = await paper.evaluate(`draw(${content})`)
    for (const [index, { onLayout }] of allIn(window).entries()) {
      const { left: x, top: y, ...size } = places[index]!
      onLayout?.({ nativeEvent: { layout: { x, y, ...size } }, persist() {} } as unknown as LayoutChangeEvent)
    }
    await new Promise((resolve) => setTimeout(resolve, 300))
  }
  await paper.screenshot({ path: join(folder, `${name}-${Platform.OS}-${width}x${height}.png`) })
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true })
}
