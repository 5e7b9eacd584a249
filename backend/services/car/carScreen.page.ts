interface Item {
  id: number
  title: string
  section: string
  audioUrl: string
  imageUrl: string
  source: string
}

interface Playing extends Item {
  category: string
  isPlaying: boolean
  currentTime: number
  duration: number
}

const makers = {
  android_auto: { name: 'Android Auto', news: 'getNewsForAndroidAuto', bulletin: 'audios-3-min' },
  carplay: { name: 'CarPlay', news: 'getNewsForCarPlay', bulletin: 'threeMin' },
}
type Maker = keyof typeof makers

/** Does what the phone's own system does between the app and the screen of a car, and draws that screen. */
export default function showCar(): void {
  let maker: Maker = location.hash === '#carplay' ? 'carplay' : 'android_auto'
  let tab = 'home'
  let items: Item[] = []
  let playing: Playing | undefined
  let states: Record<string, { showOfflinePlaceholder?: boolean; isLoading?: boolean }> = {}
  let lock = ''
  let isOffline = false
  let isWaiting = true
  let count = 0
  const waiting = new Map<number, (answer: unknown) => void>()

  let phone = document.createElement('iframe')
  const screen = document.createElement('div')
  screen.className = 'car'
  document.body.append(screen, phone)

  function call(method: string, details?: object): Promise<unknown> {
    count += 1
    const id = count
    phone.contentWindow?.postMessage(JSON.stringify({ id, method, details }), location.origin)
    return new Promise((resolve) => waiting.set(id, resolve))
  }

  async function ask() {
    const answer = await call(makers[maker].news)
    items = answer as Item[]
    isWaiting = false
    draw()
  }

  /** What the app tells the car. */
  const hears: Record<string, (details: never) => void> = {
    ready() {
      void call(maker === 'carplay' ? 'onCarPlayConnected' : 'onAndroidAutoConnected', {})
      void ask()
    },
    refreshNews: () => void ask(),
    setSourceLoadStates: (details: { states: typeof states }) => (states = details.states),
    setPlaylistLoginRequired: ({ required }: { required: boolean }) =>
      (lock = required ? 'Ingresa en la app para escuchar tu lista' : ''),
    setSourceAccessStates: (details: { states: Record<string, { message: string }> }) =>
      (lock = details.states.playlist?.message ?? ''),
    syncSharedPlayerState: (details: Playing) => (playing = details),
    clearSharedPlayerState: () => (playing = undefined),
  }

  addEventListener('message', ({ source, data }) => {
    if (source !== phone.contentWindow || typeof data !== 'string') return
    const { id, method, details, answer } = JSON.parse(data)
    if (!method) {
      waiting.get(id)?.(answer)
      waiting.delete(id)
      return
    }
    hears[method]?.(details as never)
    phone.contentWindow?.postMessage(JSON.stringify({ id, answer: true }), location.origin)
    draw()
  })

  const play = ({ id, ...item }: Item) =>
    void call('playAudio', { ...item, newsId: id, category: item.source })

  function steer(command: 'play' | 'pause' | 'next') {
    if (maker === 'carplay') return void call('handleCarPlaySharedPlayerCommand', { command })
    if (command === 'pause') return void call('pauseAudio')
    const list = items.filter(({ source }) => source === playing?.category)
    const place = list.findIndex(({ id }) => id === playing?.id) + (command === 'next' ? 1 : 0)
    if (list[place]) play(list[place])
  }

  function connect(next: Maker) {
    maker = next
    tab = 'home'
    items = []
    playing = undefined
    isWaiting = true
    // A frame keeps the name that it was made with.
    const frame = document.createElement('iframe')
    Object.assign(frame, { title: 'El teléfono', name: `car:${maker}`, src: '/home' })
    phone.replaceWith(frame)
    phone = frame
    draw()
  }

  async function setOffline(next: boolean) {
    isOffline = next
    await fetch('/_newsroom/offline', { method: next ? 'PUT' : 'DELETE' })
    draw()
  }

  function button(text: string, press: () => void, attributes: Record<string, string> = {}) {
    const made = document.createElement('button')
    made.append(text)
    made.onclick = press
    for (const [name, value] of Object.entries(attributes)) made.setAttribute(name, value)
    return made
  }

  function box(className: string, ...children: (Node | string)[]) {
    const made = document.createElement('div')
    made.className = className
    made.append(...children)
    return made
  }

  function text(title: string, below: string) {
    const made = document.createElement('div')
    const [strong, small] = [document.createElement('b'), document.createElement('small')]
    strong.append(title)
    small.append(below)
    made.append(strong, small)
    return made
  }

  function row(item: Item) {
    const made = button('', () => play(item), { 'aria-current': String(item.id === playing?.id) })
    made.className = 'item'
    const picture = new Image()
    picture.src = item.imageUrl
    picture.alt = ''
    made.append(picture, text(item.title, item.section))
    return made
  }

  function emptyText(): string {
    const state = states[tab]
    if (tab === 'playlist' && lock) return lock
    if (isWaiting || state?.isLoading) return 'Cargando las noticias…'
    if (state?.showOfflinePlaceholder) return 'Sin conexión. Las noticias vuelven con la red.'
    return tab === 'playlist' ? 'Tu lista está vacía' : 'No hay noticias con audio'
  }

  function draw() {
    const { bulletin } = makers[maker]
    const names = { home: 'Portada', [bulletin]: 'En 3 minutos', playlist: 'Mi lista' }
    const place = screen.querySelector('.list')?.scrollTop ?? 0
    const tabs = box(
      '',
      ...Object.entries(names).map(([source, name]) =>
        button(
          name,
          () => {
            tab = source
            draw()
          },
          { role: 'tab', 'aria-selected': String(tab === source) },
        ),
      ),
    )
    tabs.setAttribute('role', 'tablist')
    const listed = items.filter(({ source }) => source === tab).map(row)
    const list = box('list', ...(listed.length > 0 ? listed : [box('empty', emptyText())]))
    const drawn = box('screen', tabs, list)
    if (playing) {
      const progress = document.createElement('progress')
      progress.max = playing.duration || 1
      progress.value = playing.currentTime
      const { isPlaying, title, section } = playing
      const what = text(title, section)
      what.append(progress)
      const toggle = button(isPlaying ? 'Pausar' : 'Escuchar', () => steer(isPlaying ? 'pause' : 'play'))
      drawn.append(
        box(
          'now',
          what,
          toggle,
          button('Siguiente', () => steer('next')),
        ),
      )
    }
    const orders = box(
      'orders',
      ...(Object.keys(makers) as Maker[]).map((each) =>
        button(makers[each].name, () => connect(each), { 'aria-pressed': String(each === maker) }),
      ),
      button('Sin red', () => void setOffline(!isOffline), { 'aria-pressed': String(isOffline) }),
    )
    screen.replaceChildren(orders, drawn)
    list.scrollTop = place
  }

  connect(maker)
}
