const marks = ['comments', 'comment', 'conversation', 'conversacion', 'comentarios']

/** Whether this page was opened to see what readers say. */
export function asksForComments(): boolean {
  const wish = new URLSearchParams(location.search).get('kv_app_scroll') ?? location.hash.slice(1)
  return marks.includes(wish.toLowerCase())
}
