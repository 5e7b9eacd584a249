import type { Car, CarSystem } from './Car'

/** No car has a browser in it. The newsroom plays one, at `/_newsroom/car`, with the app in a frame that tells which. */
export async function listenForCars(serve: (car: Car) => void) {
  const system = /^car:(android_auto|carplay)$/.exec(window.name)?.[1] as CarSystem | undefined
  if (!system) return
  const { CarLine } = await import('./CarLine')
  const line = new CarLine(system, (text) => window.parent.postMessage(text, location.origin))
  addEventListener('message', ({ origin, source, data }) => {
    if (origin === location.origin && source === window.parent && typeof data === 'string') line.receive(data)
  })
  // The car has to hear of the player's buttons from the first one on.
  void line.call('ready').then(
    () => serve(line),
    () => {},
  )
}
