import { asHex, hashedBlocks } from '@/core/diagnostics/reports/hashSha256Hex'

const turnLeft = (word: number, by: number) => (word << by) | (word >>> (32 - by))

/** Mixes three words, each twenty of the eighty rounds in its own way. */
const mixes = [
  (b: number, c: number, d: number) => ((b & c) | (~b & d)) + 0x5a827999,
  (b: number, c: number, d: number) => (b ^ c ^ d) + 0x6ed9eba1,
  (b: number, c: number, d: number) => ((b & c) | (b & d) | (c & d)) + 0x8f1bbcdc,
  (b: number, c: number, d: number) => (b ^ c ^ d) + 0xca62c1d6,
]

/** The digest of the text's UTF-8 bytes. It protects nothing any more: only for names that others know already. */
export function hashSha1Hex(text: string): string {
  const view = hashedBlocks(text)
  const state = Int32Array.of(0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476, 0xc3d2e1f0)
  const words = new Int32Array(80)
  for (let offset = 0; offset < view.byteLength; offset += 64) {
    for (let i = 0; i < 16; i++) words[i] = view.getInt32(offset + i * 4)
    for (let i = 16; i < 80; i++)
      words[i] = turnLeft(words[i - 3]! ^ words[i - 8]! ^ words[i - 14]! ^ words[i - 16]!, 1)
    let [a, b, c, d, e] = state as unknown as [number, number, number, number, number]
    for (const [i, word] of words.entries()) {
      const next = (turnLeft(a, 5) + mixes[Math.floor(i / 20)]!(b, c, d) + e + word) | 0
      ;[a, b, c, d, e] = [next, a, turnLeft(b, 30), c, d]
    }
    for (const [i, word] of [a, b, c, d, e].entries()) state[i] = state[i]! + word
  }
  return asHex(state)
}
