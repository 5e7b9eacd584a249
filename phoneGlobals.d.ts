// What phones have besides the language itself, from the engine, React Native or Expo. Whoever misses something here looks
// first whether phones have it: `toSorted` and much of `Intl`, for example, they lack.

declare function atob(text: string): string
declare function btoa(text: string): string

declare class TextEncoder {
  encode(text?: string): Uint8Array
}
declare class TextDecoder {
  constructor(encoding?: string, options?: { fatal?: boolean; ignoreBOM?: boolean })
  decode(bytes?: ArrayBuffer | ArrayBufferView, options?: { stream?: boolean }): string
}

type BodyInit = BodyInit_
type RequestCache = string

interface Response {
  readonly body: { getReader(): { read(): Promise<{ done: boolean; value: Uint8Array }> } } | null
}

/** Only browsers have one: whoever asks has made sure of that. */
declare const location: { readonly origin: string }
