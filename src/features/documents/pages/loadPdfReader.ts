import type * as PdfReader from 'pdfjs-dist'

export type PdfLibrary = typeof PdfReader

/** The build puts it there, beside the app: only readers of documents fetch it. */
const folder = '/pdf/'

let loading: Promise<PdfLibrary> | undefined

export function loadPdfReader(): Promise<PdfLibrary> {
  loading ??= fetchReader().catch((error) => {
    loading = undefined
    throw error
  })
  return loading
}

/** Its second half too: the library never asks again for a worker that was lost on the way. */
async function fetchReader(): Promise<PdfLibrary> {
  const workerSrc = `${folder}pdf.worker.min.mjs`
  const [library, worker] = await Promise.all([fetchLibrary(), fetch(workerSrc)])
  if (!worker.ok) throw new TypeError('Failed to fetch the worker of documents')
  await worker.arrayBuffer()
  library.GlobalWorkerOptions.workerSrc = workerSrc
  return library
}

function fetchLibrary(): Promise<PdfLibrary> {
  return new Promise((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), {
      type: 'module',
      src: `${folder}pdf.min.mjs`,
    })
    script.onload = () => resolve((globalThis as unknown as { pdfjsLib: PdfLibrary }).pdfjsLib)
    script.onerror = () => {
      script.remove()
      reject(new TypeError('Failed to fetch the reader of documents'))
    }
    document.head.append(script)
  })
}

export async function openPdf(library: PdfLibrary, address: string) {
  const data = new Uint8Array(await (await fetch(address)).arrayBuffer())
  return library.getDocument({
    data,
    cMapUrl: `${folder}cmaps/`,
    standardFontDataUrl: `${folder}standard_fonts/`,
    wasmUrl: `${folder}wasm/`,
    iccUrl: `${folder}iccs/`,
  })
}
