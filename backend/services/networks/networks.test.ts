import { afterAll, beforeAll, expect, test } from 'vitest'
import { type RunningNewsroom, startNewsroom } from '../../server/startNewsroom'

let newsroom: RunningNewsroom
beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0 })
})
afterAll(() => newsroom.close())

test('every post and chart of an article is there, away from the app’s origin', async () => {
  const answer = await fetch(`${newsroom.origin}/servicios/feeds/articulo/3599999`)
  const { data } = (await answer.json()) as { data: { content: { type: string; content: unknown }[] } }
  const text = data.content.map(({ content }) => JSON.stringify(content)).join('\n')
  const outside = [...new Set(text.match(/http:\/\/127.0.0.1:\d+\/(?:redes|graficos)\/[\w./]+/g))]
  expect(outside.length).toBeGreaterThan(7)
  for (const address of outside) expect((await fetch(address)).status, address).toBe(200)

  const service = outside.find((address) => address.includes('/redes/twitter/'))?.replace('/widgets.js', '')
  const read = async (id: string) => (await fetch(`${service}/embed/${id}`)).text()
  expect(await read('900000000000001001')).toContain('ascensor')
  expect(await read('1')).toContain('ya no está disponible')
})
