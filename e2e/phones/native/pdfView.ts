import { act, screen } from '@testing-library/react-native'

/** The document that the phone draws, as its own side sees it. */
export function pdfView() {
  const view = screen.container.queryAll(({ type }) => type === 'RNPDFPdfView').at(-1)
  if (!view) throw new Error('There is no document')
  const say = (message: string) => act(async () => view.props.onChange({ nativeEvent: { message } }))
  return {
    path: view.props.path as string,
    /** Whatever changes here has Android begin anew at the first page: `onAfterUpdateTransaction` in `PdfManager.java`. */
    looks: JSON.stringify(view.props),
    open: (pages: number) => say(`loadComplete|${pages}|612|792|[]`),
    turnTo: (page: number, pages: number) => say(`pageChanged|${page}|${pages}`),
    fail: (reason: string) => say(`error|${reason}`),
  }
}
