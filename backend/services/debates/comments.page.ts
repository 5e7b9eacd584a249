import type { Comment } from '../../readers/Comment'
import { type Child, element } from './element'
import { styles } from './styles'

interface Config {
  /** Lets its owner write; empty for everybody else. */
  remote_auth?: string
  resource?: { id?: string; url?: string; title?: string }
}

interface Thread {
  reader?: string
  comments: Comment[]
}

const networks: [string, (url: string, text: string) => string][] = [
  ['WhatsApp', (url, text) => `https://wa.me/?text=${text}%20${url}`],
  ['Facebook', (url) => `https://www.facebook.com/sharer/sharer.php?u=${url}`],
  ['X', (url, text) => `https://twitter.com/intent/tweet?text=${text}&url=${url}`],
]

/** Fills the container that a page offers with the debate that the page's `logora_config` names. */
export default function showDebate({ service }: { service: string }): void {
  const box = document.getElementById('logora_comments')
  if (!box) return
  const { remote_auth: token, resource = {} } =
    (window as Window & { logora_config?: Config }).logora_config ?? {}
  const address = `${service}/hilos/${encodeURIComponent(resource.id ?? '')}`
  let thread: Thread = { comments: [] }
  let isNewestFirst = true
  /** What is being written stays when the list is drawn anew; by the comment that it answers. */
  const drafts = new Map<number | null, string>()
  let answering: number | null = null
  let sharing: number | null = null
  /** Asked once whether it is to go. */
  let removing: number | null = null
  let problem = ''

  async function ask(url: string, body?: object): Promise<Thread> {
    const answer = await fetch(url, {
      method: body ? 'POST' : 'GET',
      headers: {
        ...(token ? { Authorization: `Bearer ${token}` } : {}),
        ...(body ? { 'Content-Type': 'application/json' } : {}),
      },
      body: body && JSON.stringify(body),
    })
    const content = await answer.json()
    if (!answer.ok) throw new Error(content.error)
    return content
  }

  async function change(url: string, body: object = {}): Promise<boolean> {
    problem = ''
    try {
      const answer = await ask(url, body)
      thread = answer.comments ? answer : await ask(address)
    } catch (error) {
      problem =
        error instanceof TypeError ? 'No hay conexión. Tu texto sigue aquí.' : (error as Error).message
    }
    draw()
    return problem === ''
  }

  function form(answerTo: number | null): Child {
    const field = element('textarea', {
      rows: answerTo === null ? 3 : 2,
      maxLength: 2000,
      placeholder: answerTo === null ? '¿Qué piensas?' : 'Tu respuesta',
      ariaLabel: answerTo === null ? 'Tu comentario' : 'Tu respuesta',
      value: drafts.get(answerTo) ?? '',
    })
    const send = element(
      'button',
      { className: 'send', disabled: !field.value.trim() },
      answerTo === null ? 'Comentar' : 'Responder',
    )
    field.oninput = () => {
      drafts.set(answerTo, field.value)
      send.disabled = !field.value.trim()
    }
    const box = element('form', {}, field, send)
    box.onsubmit = async (event) => {
      event.preventDefault()
      send.disabled = true
      const text = field.value
      drafts.delete(answerTo)
      const wasAnswering = answering
      answering = null
      if (await change(address, { text, answerTo })) return
      drafts.set(answerTo, text)
      answering = wasAnswering
      draw()
    }
    return box
  }

  function card(comment: Comment): Child {
    const { id, author, text, at, likes, isMine, isLiked } = comment
    const profile = `${service}/espacio-de-debates/perfil-usuario/${encodeURIComponent(author)}`
    const liking = `Me gusta${likes ? ` · ${likes}` : ''}`
    const like = element(
      'button',
      { className: isLiked ? 'on' : '', ariaPressed: String(isLiked), disabled: !thread.reader },
      liking,
    )
    like.onclick = () => change(`${service}/comentarios/${id}/me-gusta`)
    const answer = element('button', {}, 'Responder')
    answer.onclick = () => {
      answering = answering === id ? null : id
      draw()
      box?.querySelector<HTMLElement>('.answers textarea')?.focus()
    }
    const isAsked = removing === id
    const remove = element('button', { className: isAsked ? 'sure' : '' }, isAsked ? '¿Borrar?' : 'Borrar')
    remove.onclick = () => {
      removing = isAsked ? null : id
      if (isAsked) change(`${service}/comentarios/${id}/borrar`)
      else draw()
    }
    const share = element('button', { ariaExpanded: String(sharing === id) }, 'Compartir')
    share.onclick = () => {
      sharing = sharing === id ? null : id
      draw()
    }
    const answers = thread.comments.filter(({ answerTo }) => answerTo === id).map(card)
    return element(
      'article',
      {},
      element(
        'header',
        {},
        element('i', { ariaHidden: 'true' }, author.slice(0, 1)),
        element('a', { href: profile, className: 'author' }, author),
        element('time', { dateTime: new Date(at).toISOString() }, ago(at)),
      ),
      element('p', {}, text),
      element(
        'div',
        { className: 'actions' },
        thread.reader || !signInAddress() ? like : element('a', { href: signInAddress() }, liking),
        thread.reader && comment.answerTo === null && answer,
        isMine && remove,
        share,
      ),
      sharing === id && waysToShare(text),
      (answers.length > 0 || answering === id) &&
        element('div', { className: 'answers' }, ...answers, answering === id && form(id)),
    )
  }

  function waysToShare(text: string): Child {
    const links = networks.map(([name, link]) =>
      element(
        'a',
        {
          href: link(encodeURIComponent(resource.url ?? ''), encodeURIComponent(`“${text.slice(0, 120)}”`)),
          target: '_blank',
          rel: 'noopener',
        },
        name,
      ),
    )
    return element('div', { className: 'actions share' }, ...links)
  }

  /** The newspaper signs its readers in itself, and sends them back here. */
  function signInAddress(): string {
    const { url } = resource
    return url ? new URL(`/login?logora_redirect=${encodeURIComponent(url)}`, url).href : ''
  }

  function signIn(): Child {
    const href = signInAddress()
    if (!href) return element('p', { className: 'quiet' }, 'Ingresa a tu cuenta para comentar.')
    return element(
      'p',
      { className: 'invitation' },
      element('span', {}, '¿Qué piensas tú?'),
      element('a', { className: 'send', href }, 'Ingresa para comentar'),
    )
  }

  function draw(): void {
    const { comments } = thread
    const first = comments
      .filter(({ answerTo }) => answerTo === null || !comments.some(({ id }) => id === answerTo))
      .sort((one, other) => (isNewestFirst ? other.at - one.at : other.likes - one.likes))
    const order = element('button', {}, isNewestFirst ? 'Orden: más recientes' : 'Orden: más votados')
    order.onclick = () => {
      isNewestFirst = !isNewestFirst
      draw()
    }
    const count = comments.length === 1 ? '1 comentario' : `${comments.length} comentarios`
    box?.replaceChildren(
      element('style', {}, styles),
      element(
        'div',
        { className: 'debate' },
        element('div', { className: 'head' }, element('h3', {}, count), order),
        problem && element('p', { className: 'problem', role: 'alert' }, problem),
        thread.reader ? form(null) : signIn(),
        ...first.map(card),
        element(
          'footer',
          {},
          element('a', { href: `${service}/es/blog-posts/moderacion` }, 'Carta de moderación'),
          element('a', { href: 'mailto:debates@kovarelo.example?subject=Sugerencia' }, 'Sugerir una mejora'),
          element('a', { href: `${service}/es/terminos`, target: '_blank' }, 'Términos de servicio'),
        ),
      ),
    )
  }

  function load(): void {
    ask(address).then(
      (found) => {
        thread = found
        draw()
      },
      () => {
        const again = element('button', { className: 'send' }, 'Reintentar')
        again.onclick = load
        box?.replaceChildren(
          element('style', {}, styles),
          element(
            'div',
            { className: 'debate' },
            element('p', {}, 'No pudimos traer los comentarios.'),
            again,
          ),
        )
      },
    )
  }
  load()
}

function ago(at: number): string {
  const minutes = Math.max(0, Math.round((Date.now() - at) / 60_000))
  if (minutes < 1) return 'ahora'
  if (minutes < 60) return `hace ${minutes} min`
  if (minutes < 24 * 60) return `hace ${Math.round(minutes / 60)} h`
  const days = Math.round(minutes / (24 * 60))
  return days === 1 ? 'ayer' : `hace ${days} días`
}
