import { CarPhone, type Maker } from './CarPhone'
import { button, icon, make, type Shape } from './make'

interface Item {
  id: number
  title: string
  section: string
  audioUrl: string
  imageUrl: string
  source: string
}

interface Playing extends Item {
  album: string
  category: string
  isPlaying: boolean
  isWaiting: boolean
  hasFailed: boolean
  currentTime: number
  duration: number
  hasNext: boolean
  hasPrevious: boolean
}

const makers: Record<Maker, string> = { android_auto: 'Android Auto', carplay: 'CarPlay' }
const versionKey = 'car.preferSummary'

/** Does what the phone's own system does between the app and the screen of a car, and draws that screen. */
export default function showCar(): void {
  let maker: Maker = location.hash === '#carplay' ? 'carplay' : 'android_auto'
  let phone: CarPhone
  let tab = 'home'
  let items: Item[] = []
  /** Android's side of the car forgets what it shows as soon as somebody else reads. */
  let known: Item[] = []
  let reader = ''
  let playing: Playing | undefined
  let toldAt = 0
  let states: Record<string, { showOfflinePlaceholder?: boolean; isLoading?: boolean }> = {}
  let lock = ''
  let isConnected = true
  let isOffline = false
  let isPocketed = true
  let isWaiting = true
  const prefersSummary = () => localStorage.getItem(versionKey) !== 'false'

  async function ask() {
    known = ((await phone.say('news')) ?? []) as Item[]
    items = known
    isWaiting = false
    draw()
  }

  /** Whatever a car knew of the app is gone with the phone. */
  function forget() {
    items = []
    known = []
    states = {}
    lock = ''
    reader = ''
    playing = undefined
    isWaiting = true
  }

  async function connect() {
    isConnected = true
    forget()
    draw()
    await phone.say('connected', { preferSummary: prefersSummary() })
    await ask()
  }

  /** What the app tells the car. */
  const hears: Record<string, (details: never) => void> = {
    ready: () => void connect(),
    refreshNews: () => void ask(),
    clearCachedNews() {
      known = []
      if (maker === 'carplay') items = []
    },
    setVehicleSnapshotContext({ ownerFingerprint }: { ownerFingerprint: string }) {
      if (ownerFingerprint !== reader) known = []
      reader = ownerFingerprint
    },
    setSourceLoadStates: (details: { states: typeof states }) => (states = details.states),
    setPlaylistLoginRequired: ({ required }: { required: boolean }) =>
      (lock = required ? 'Inicia sesión en la app y guarda las noticias que quieres escuchar' : ''),
    setSourceAccessStates: (details: { states: Record<string, { message: string }> }) =>
      (lock = details.states.playlist?.message ?? ''),
    syncSharedPlayerState(details: Playing) {
      playing = details
      toldAt = performance.now()
    },
    clearSharedPlayerState: () => (playing = undefined),
    playCompletionBeep: ring,
  }

  function open(next: Maker) {
    maker = next
    history.replaceState(null, '', maker === 'carplay' ? '#carplay' : '#')
    tab = 'home'
    forget()
    phone = new CarPhone(maker, (method, details) => {
      hears[method]?.(details)
      draw()
    })
    pocket.replaceChildren(phone.frame, dark)
    draw()
  }

  function play({ id, source, ...item }: Item) {
    const isKnown = maker === 'carplay' || known.some((each) => each.id === id && each.source === source)
    void phone.call('playAudio', { ...(isKnown && item), newsId: id, category: source })
  }

  async function changeVersion() {
    localStorage.setItem(versionKey, String(!prefersSummary()))
    draw()
    // The other maker's car is told to ask.
    const news = await phone.call('setPreferSummary', { preferSummary: prefersSummary() })
    if (Array.isArray(news)) items = news
    draw()
  }

  // What happens around the car

  const orders = {
    ...Object.fromEntries(
      (Object.keys(makers) as Maker[]).map((each) => [each, button(makers[each], () => open(each))]),
    ),
    tunnel: button('Túnel sin red', async () => {
      await phone.setNetwork(isOffline)
      isOffline = !isOffline
      draw()
    }),
    pocket: button('Teléfono en el bolsillo', () => {
      isPocketed = !isPocketed
      draw()
    }),
    cable: button('', () => {
      if (!isConnected) return void connect()
      isConnected = false
      void phone.say('disconnected')
      draw()
    }),
  } as Record<Maker | 'tunnel' | 'pocket' | 'cable', HTMLButtonElement>
  const dark = make(
    'div',
    { class: 'dark' },
    'El teléfono está guardado y nadie ha abierto la app. El carro la usa igual.',
  )
  const pocket = make('div', { class: 'phone' })

  // The screen of the car: made once, so that nothing moves under a finger

  const tabs = make('div', { role: 'tablist' })
  const list = make('div', { class: 'list' })
  const picture = make('img', { alt: '' })
  const title = make('h1')
  const section = make('p')
  const progress = make('progress')
  const time = make('small')
  const control = (shape: Shape, name: string, press: () => void) =>
    button(icon(shape), press, { 'aria-label': name })
  const previous = control('previous', 'Anterior', () => phone.press('previoustrack'))
  const next = control('next', 'Siguiente', () => phone.press('nexttrack'))
  const toggle = control('play', 'Escuchar', () => phone.press(playing?.isPlaying ? 'pause' : 'play'))
  toggle.className = 'toggle'
  const version = button('', () => void changeVersion(), { class: 'version' })
  const controls = make('div', { class: 'controls' }, previous, toggle, next)
  const player = make(
    'section',
    { class: 'player' },
    picture,
    title,
    section,
    progress,
    time,
    controls,
    version,
  )
  const screen = make('div', { class: 'screen' }, make('div', { class: 'browser' }, tabs, list), player)
  document.body.append(
    make('main', {}, make('nav', { class: 'orders' }, ...Object.values(orders)), screen),
    pocket,
  )

  function emptyText(): string {
    const state = states[tab] ?? { isLoading: true }
    if (!isConnected) return 'Conecta el teléfono para escuchar las noticias'
    if (tab === 'playlist' && lock) return lock
    if (isWaiting || state.isLoading) return 'Cargando las noticias…'
    if (state.showOfflinePlaceholder) return 'No pudimos cargar las noticias'
    return tab === 'playlist' ? 'Tu lista está vacía' : 'No hay noticias con audio'
  }

  function row(item: Item) {
    const texts = make('span', {}, make('b', {}, item.title), make('small', {}, item.section))
    const photo = make('img', { alt: '', src: item.imageUrl, loading: 'lazy' })
    const made = button(photo, () => play(item), { class: 'item', 'data-id': String(item.id) })
    made.append(texts)
    return made
  }

  let drawn = ''
  function drawList() {
    const names = {
      home: 'Portada',
      [maker === 'carplay' ? 'threeMin' : 'audios-3-min']: 'En 3 minutos',
      playlist: 'Mi lista',
    }
    const listed = isConnected ? items.filter(({ source }) => source === tab) : []
    const content = JSON.stringify([maker, tab, listed, listed.length === 0 && emptyText()])
    if (content !== drawn) {
      const choose = (source: string) => () => {
        tab = source
        if (maker === 'android_auto') {
          void phone.call('markAndroidAutoInteraction', { reason: source })
          void ask()
        }
        list.scrollTop = 0
        draw()
        tabs.querySelector<HTMLElement>('[aria-selected="true"]')?.focus()
      }
      tabs.replaceChildren(
        ...Object.entries(names).map(([source, name]) =>
          button(name, choose(source), { role: 'tab', 'aria-selected': String(tab === source) }),
        ),
      )
      list.replaceChildren(
        ...(listed.length > 0 ? listed.map(row) : [make('p', { class: 'empty' }, emptyText())]),
      )
      drawn = content
    }
    for (const each of list.querySelectorAll<HTMLElement>('.item'))
      each.setAttribute('aria-current', String(isConnected && each.dataset.id === String(playing?.id)))
  }

  /** The app tells the place now and then: the car counts on. */
  function placeOf({ currentTime, duration, isPlaying, isWaiting }: Playing): number {
    const since = isPlaying && !isWaiting ? (performance.now() - toldAt) / 1000 : 0
    return Math.min(currentTime + since, duration)
  }

  function drawPlayer() {
    const shown = isConnected ? playing : undefined
    const place = shown ? placeOf(shown) : 0
    player.classList.toggle('silent', !shown)
    if (picture.getAttribute('src') !== (shown?.imageUrl ?? '')) picture.src = shown?.imageUrl ?? ''
    picture.hidden = !shown?.imageUrl
    title.textContent = shown?.title ?? 'Kovarelo'
    section.textContent = shown?.album ?? 'Elige una noticia para escucharla'
    progress.max = shown?.duration || 1
    progress.value = place
    const texts = shown && [
      shown.hasFailed && 'No pudimos reproducir este audio',
      shown.isWaiting && 'Cargando…',
      `${clock(place)} / ${clock(shown.duration)}`,
    ]
    time.textContent = texts?.find(Boolean) || ''
    const isPlaying = shown?.isPlaying ?? false
    if (toggle.dataset.shape !== String(isPlaying)) toggle.replaceChildren(icon(isPlaying ? 'pause' : 'play'))
    toggle.dataset.shape = String(isPlaying)
    toggle.setAttribute('aria-label', isPlaying ? 'Pausar' : 'Escuchar')
    toggle.disabled = !isConnected
    previous.disabled = !shown?.hasPrevious
    next.disabled = !shown?.hasNext
    version.textContent = prefersSummary() ? 'Resúmenes' : 'Artículos completos'
    version.setAttribute('aria-pressed', String(prefersSummary()))
  }

  function draw() {
    drawList()
    drawPlayer()
    const pressed = { [maker]: true, tunnel: isOffline, pocket: isPocketed, cable: !isConnected }
    for (const [name, order] of Object.entries(orders))
      order.setAttribute('aria-pressed', String(pressed[name] ?? false))
    orders.cable.textContent = isConnected ? 'Sacar el teléfono' : 'Conectar el teléfono'
    dark.hidden = !isPocketed
  }

  open(maker)
  setInterval(drawPlayer, 500)
}

const clock = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`

/** One recording is over, and the next one comes. */
function ring() {
  const context = new AudioContext()
  const tone = context.createOscillator()
  const volume = context.createGain()
  volume.gain.value = 0.2
  tone.frequency.value = 880
  tone.connect(volume).connect(context.destination)
  tone.onended = () => void context.close()
  tone.start()
  tone.stop(context.currentTime + 0.15)
}
