/** Sends what the form says, and tells how many browsers it reached. */
export default function sendFromDesk() {
  const form = document.querySelector('form')
  const outcome = document.querySelector('[role="status"]')
  form?.addEventListener('submit', async (event) => {
    event.preventDefault()
    const given = [...new FormData(form)].filter(([, value]) => value !== '')
    const { article, ...order } = Object.fromEntries(given)
    const answer = await fetch('/_newsroom/notifications', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ ...order, ...(article && { article: Number(article) }) }),
    })
    const { readers, error } = await answer.json()
    if (outcome) outcome.textContent = answer.ok ? `Enviada a ${readers} navegadores.` : error
  })
}
