import type * as PdfReader from 'pdfjs-dist'

export type PdfLibrary = typeof PdfReader

/** The build puts it there, beside the app: only readers of documents fetch it. */
const folder = '/pdf/'

let loading: Promise<PdfLibrary> | undefined

export function loadPdfReader(): Promise<PdfLibrary> {
  loading ??= new Promise<PdfLibrary>((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), {
      type: 'module',
      src: `${folder}pdf.min.mjs`,
    })
    script.onload = () => {
      const { pdfjsLib } = globalThis as unknown as { pdfjsLib: PdfLibrary }
      pdfjsLib.GlobalWorkerOptions.workerSrc = `${folder}pdf.worker.min.mjs`
      resolve(pdfjsLib)
    }
    script.onerror = () => {
      script.remove()
      loading = undefined
      reject(new TypeError('Failed to fetch the reader of documents'))
    }
    document.head.append(script)
  })
  return loading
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
