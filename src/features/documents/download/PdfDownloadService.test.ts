import { expect, test, vi } from 'vitest'
import { isOutage } from '@/core/network/failures/ApiException'
import type { Delivery, DocumentFiles } from '@/platform/documentFiles/DocumentFiles'
import { PdfDownloadService } from './PdfDownloadService'
import { pdfCacheFileName, safeUrlForLog, toDriveDirectUrl } from './pdfAddresses'

const url = 'https://www.kovarelo.test/files/informe.pdf'
const minute = 60_000

/** A device whose server answers as it is told. */
function device(answer: () => Partial<Delivery> & { body: string }) {
  const texts = new Map<string, { text: string; savedAt: number }>()
  const clock = { now: 0, requests: 0 }
  const files: DocumentFiles = {
    async find(name) {
      const file = texts.get(name)
      return file && { address: name, bytes: file.text.length, savedAt: file.savedAt }
    },
    readStart: async (name, length) => texts.get(name)!.text.slice(0, length),
    async fetch(_, name, { onProgress }) {
      clock.requests++
      const { body, status = 200, contentType = 'application/pdf', expected } = answer()
      onProgress(body.length, expected)
      texts.set(name, { text: body, savedAt: clock.now })
      return { status, contentType, expected }
    },
    async rename(name, to) {
      texts.set(to, texts.get(name)!)
      texts.delete(name)
    },
    remove: async (name) => void texts.delete(name),
  }
  return { service: new PdfDownloadService(files, () => clock.now), texts, clock }
}

test('a document is fetched once for all who want it, and again when it has aged or when it is asked for', async () => {
  const { service, clock } = device(() => ({ body: `${' '.repeat(500)}%PDF-1.7` }))
  const [one, other] = await Promise.all([service.download(url), service.download(` ${url} `)])
  expect(one).toBe(other)
  clock.now = 30 * minute
  await service.download(url)
  expect(clock.requests).toBe(1)
  await service.download(url, { forceRefresh: true })
  clock.now += 31 * minute
  await service.download(url)
  expect(clock.requests).toBe(3)
  clock.now -= 31 * minute
  await service.download(url)
  expect(clock.requests).toBe(4)
})

test.each([
  [
    'a page of the web',
    { body: '<html>', contentType: 'text/html' },
    'damaged',
    /^Respuesta no válida para PDF/,
  ],
  ['a page that says it is one', { body: '<html>' }, 'damaged', /no tiene formato PDF válido/],
  ['a mark that comes too late', { body: `${' '.repeat(1030)}%PDF-` }, 'damaged', /PDF válido/],
  ['half of it', { body: '%PDF-1.7', expected: 2000 }, 'damaged', /esperado: 2000, recibido: 8/],
  ['nothing', { body: '' }, 'damaged', /está vacío/],
  ['404', { body: 'x', status: 404 }, 'missing', /Error HTTP 404/],
  ['403', { body: 'x', status: 403 }, 'missing', /Error HTTP 403/],
])('%s is no document, and leaves the good copy alone', async (_, bad, fault, message) => {
  let answer: Partial<Delivery> & { body: string } = { body: '%PDF-good' }
  const { service, texts } = device(() => answer)
  await service.download(url)
  answer = bad
  await expect(service.download(url, { forceRefresh: true })).rejects.toMatchObject({
    fault,
    message: expect.stringMatching(message),
  })
  expect([...texts.values()].map(({ text }) => text)).toEqual(['%PDF-good'])
})

test('a server that is down is waited for', async () => {
  const { service } = device(() => ({ body: 'x', status: 503 }))
  const failure = await service.download(url).catch((error) => error)
  expect([failure.fault, isOutage(failure.cause)]).toEqual(['unreachable', true])
})

test('what never ends is given up, though not for the time that the phone slept, and can be tried again', async () => {
  vi.useFakeTimers()
  const { service } = device(() => ({ body: '' }))
  const files = (service as unknown as { files: DocumentFiles }).files
  const drip = vi.spyOn(files, 'fetch').mockImplementation(
    (_address, _name, { onProgress, signal }) =>
      new Promise((_, reject) => {
        let received = 0
        const timer = setInterval(() => {
          received += 14
          onProgress(received, undefined)
        }, 500)
        signal.addEventListener('abort', () => {
          clearInterval(timer)
          reject(new Error('stopped'))
        })
      }),
  )
  const outcome = expect(service.download(url)).rejects.toMatchObject({ fault: 'endless' })
  await vi.advanceTimersByTimeAsync(1_000)
  vi.setSystemTime(Date.now() + 60_000)
  await vi.advanceTimersByTimeAsync(46_000)
  expect(drip.mock.lastCall?.[2].signal.aborted).toBe(false)
  await vi.advanceTimersByTimeAsync(45_000)
  await outcome
  vi.useRealTimers()
  drip.mockRestore()
  await expect(service.download(url)).rejects.toThrow('vacío')
})

test('the names of documents', () => {
  expect(pdfCacheFileName('')).toBe('cbf29ce484222325.pdf')
  expect(pdfCacheFileName(url)).toMatch(/^[\da-f]{1,16}\.pdf$/)
  expect(toDriveDirectUrl('https://drive.google.com/file/d/ABC/view?usp=sharing')).toBe(
    'https://drive.google.com/uc?export=view&id=ABC',
  )
  expect(toDriveDirectUrl(url)).toBeUndefined()
  expect(safeUrlForLog(`${url}?token=1#x`)).toBe(url)
  expect(safeUrlForLog('no es '.repeat(40))).toHaveLength(163)
})
